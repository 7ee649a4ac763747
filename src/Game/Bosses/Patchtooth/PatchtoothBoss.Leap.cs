/*
 * Carries the boss through a targeted leap: crouch, flight, landing, rest. JumpPlayerSpotCR waits
 * for FlyCR, which moves the body and its shadow frame by frame through Fly, and then Land deals
 * the damage. StandOnGround undoes what the flight changed, both at the landing and when something
 * else cuts it short.
 */
namespace Emberway;

/// <summary>He crouches, leaps into the air, and comes down where the hero stood.</summary>
public sealed partial class PatchtoothBoss
{
    const float LandingRadius = 1;
    const int OverEverybody = 1000;

    static readonly Vector2 dustDepth = new(0, 1);

    /// <summary>On the ground while he is in the air.</summary>
    Living<GenEffect> shadow;

    public void JumpPlayerSpot() => StartCR(JumpPlayerSpotCR(currentState));

    IEnumerator JumpPlayerSpotCR(BossState? state)
    {
        PlayAnimationFromStart(JUMP_START);
        Audio.PlaySound(SoundFXType.BossPatchToothCharge);
        yield return Seconds(data.targetedButtSlamDelay);
        // The goal is read once, after the crouch, so a hero who moves during the flight can get
        // clear.
        yield return FlyCR(monster.Position.Vec2(), PlayerGoToPos().Vec2() + data.buttSlamOffset);
        Land();
        yield return Seconds(data.targetedButtSlamIdle);
        // By now another state may have begun, and this routine must not end that one.
        if (currentState == state)
            EndCurrentState();
    }

    IEnumerator FlyCR(Vector2 from, Vector2 to)
    {
        SetColours(InTheAir);
        PlayAnimationFromStart(JUMP_LOOP);
        monster.ShowShadow(false);
        shadow = Game.CreateGenEffect(from, GenEffectType.LargeShadow);
        var goingDown = false;
        for (var time = 0f; time < data.targetedButtSlamDuration;)
        {
            if (Game.NotPaused())
            {
                time += Game.dt;
                // The last frame may overshoot, and the clamp then gives part 1: 1.02 of 1 second
                // still counts as 1.
                var part = Math.Clamp(time / data.targetedButtSlamDuration, 0, 1);
                Fly(Vector2.Lerp(from, to, Along(data.gotoCryPosCurve, part)), Along(data.cryScaleCurve, part));
                if (!goingDown && part >= data.downwardsPercent)
                {
                    goingDown = true;
                    PlayAnimationFromStart(JUMP_END);
                }
            }
            yield return null;
        }
    }

    /// <summary>
    /// Without a curve, or with an empty one, progress is linear: part 0.25 gives 0.25.
    /// </summary>
    static float Along(Curve? curve, float part) => curve is { Length: > 0 } ? curve.Evaluate(part) : part;

    void Fly(Vector2 place, float height)
    {
        monster.Position = new Vector3(place, 0);
        monster.spriteRenderer.SortingOrder += OverEverybody;
        SetSize(1 + height * data.maxAirScale);
        if (shadow.Value is not { } below)
            return;
        below.Transform.Position = new Vector3(place + data.shadowOffset, 0);
        // Body and shadow change in opposite ways: at height 0.5 and maxAirScale 1.2 the body has
        // scale 1.6 and the shadow 0.4.
        below.Transform.LocalScale = new Vector3(new Vector2(1 - height * data.maxAirScale), 1);
    }

    void SetSize(float size) => monster.Transform.LocalScale = new Vector3(size, size, 1);

    void Land()
    {
        StandOnGround();
        CameraController.LargeScreenShake();
        var body = monster.BodyPos;
        Game.CreateLargeDustParticles(3, body.Vec2(), body.Vec2() + dustDepth, 0.5f);
        Game.CreateRandomPebble(body, 3);
        Game.DamagePlayersInRadius(monster.Position.Vec2(), LandingRadius, monster, GetDamageData(false));
    }

    /// <summary>Whatever has cut his leap short, nothing of it stays.</summary>
    void StandOnGround()
    {
        SetColours(Calm);
        SetSize(1);
        monster.ShowShadow(true);
        GenEffect.IfNotNullKill(ref shadow);
    }
}
