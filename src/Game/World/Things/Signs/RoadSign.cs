namespace Emberway;

/// <summary>The base of signs and portals: a looping animation, and a question for which the hero stops once.</summary>
public abstract class RoadSign : WorldThing
{
    const float OffScreenMargin = 1;
    const float HaltingDistance = 1;
    const string ANIM_ACTIVE = "ANIM_ACTIVE";

    static readonly string[] animationKeys = [ANIM_ACTIVE];

    protected bool dead;
    bool stoppedPlayer;

    public override bool IsGone => dead;

    /// <summary>The distance at which the hero stops; 0 doesn't stop the hero.</summary>
    protected virtual float StoppingDistance => 0;

    protected void SetUp(bool known, Vector2 offset, Palette? palette, int variation, OrvAnimationClip? clip)
    {
        (dead, stoppedPlayer) = (!known, false);
        if (dead)
            return;
        Bind();
        Position += offset;
        ApplyAppearance(animationKeys, [clip], palette, variation);
        if (clip is not null)
            Renderer_OrvAnimator.PlayAnimationName(ANIM_ACTIVE);
        SortByHeight(0);
        CastShadow();
    }

    public override void Tick(float dt)
    {
        dead = IsBelowScreen(OffScreenMargin);
        if (dead || stoppedPlayer || StoppingDistance <= 0 || !Game.player.Exists() || Vector2.Distance(Position, Game.player.CenterPos) >= StoppingDistance)
            return;
        stoppedPlayer = true;
        Game.player.StopWalking(HaltingDistance, () => ScreenHUD.instance.OrNone()?.AskForWay(Ask));
    }

    /// <summary>Called when the hero stands in front of the sign.</summary>
    protected virtual void Ask() { }
}
