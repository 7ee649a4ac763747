namespace Emberway;

/// <summary>Jumps: after some hits, and with the minecart.</summary>
public sealed partial class Player
{
    const float OnGroundHeight = 0.2f;

    public bool airborne;

    /// <summary>The body's height above the ground, where the shadow stays.</summary>
    public float jumpHeight;
    float currentJumpHeightMax;
    float currentJumpAirTimeMax;
    float currentJumpAirTime;
    Routine? hop;

    public bool OnGround => jumpHeight <= OnGroundHeight;

    /// <param name="jumpAmount">From 0 for the lowest jump to 1 for the highest.</param>
    public void Jump(float jumpAmount)
    {
        var amount = Math.Clamp(jumpAmount, 0, 1);
        currentJumpHeightMax = float.Lerp(Game.Def.jumpAirHeightMin, Game.Def.jumpAirHeightMax, amount);
        currentJumpAirTimeMax = float.Lerp(Game.Def.jumpAirTimeMin, Game.Def.jumpAirTimeMax, amount);
        currentJumpAirTime = 0;
        airborne = true;
    }

    void TickJump(float dt)
    {
        if (!airborne)
            return;
        currentJumpAirTime += dt;
        airborne = currentJumpAirTime < currentJumpAirTimeMax;
        jumpHeight = airborne ? Game.Def.jumpingAnimationCurvePlayer.Evaluate(currentJumpAirTime / currentJumpAirTimeMax) * currentJumpHeightMax : 0;
        UpdateJumpHeight();
    }

    /// <summary>Replaces a jump that is still in progress.</summary>
    public void Hop(float hopHeight, float hopTime, Curve? alternateCurve = null)
    {
        Game.StopCR(ref hop);
        hop = Routines.Start(HopCR(hopHeight, hopTime, alternateCurve ?? Game.Def.curves.playerHop), Object);
    }

    IEnumerator HopCR(float hopHeight, float hopTime, Curve curve)
    {
        for (var elapsed = 0f; elapsed < hopTime; )
        {
            elapsed += Game.dt;
            jumpHeight = curve.Evaluate(Math.Clamp(elapsed / hopTime, 0, 1)) * hopHeight;
            UpdateJumpHeight();
            yield return Wait.Until(Game.NotPaused);
        }
        jumpHeight = 0;
        UpdateJumpHeight();
    }

    /// <summary>All that the hero wears and holds rises with the body.</summary>
    void UpdateJumpHeight()
    {
        Body_T.LocalPosition = Body_T.LocalPosition.SetY(jumpHeight);
        Armor_T.LocalPosition = Armor_T.LocalPosition.SetY(jumpHeight);
        Helmet_T.LocalPosition = Helmet_T.LocalPosition.SetY(jumpHeight);
        Weapon_T.LocalPosition = Weapon_T.LocalPosition.SetY(jumpHeight);
    }
}
