namespace Emberway;

/// <summary>The decorative chest beside the stage, which reacts to taps.</summary>
public sealed class DecorChest
{
    const string IDLE = "chest_decor_idle";
    const string TAP = "chest_decor_tap";

    Living<GenEffect> visual;

    public DecorChest(GenEffectType propType) => InitFromProp(propType);

    /// <summary>Does nothing on a stage without such a chest.</summary>
    public void InitFromProp(GenEffectType propType)
    {
        visual = Game.GetPropOfType(propType);
        if (visual.Value is not { } prop)
            return;
        prop.AddRandomClips();
        prop.Animator.PlayAnimationName(IDLE, true);
    }

    public bool IsTapped(ChooseChestVisualDefs visualDefs) =>
        visual.Value is { } prop && Game.ClickingWithinRadius((prop.Transform.Position + visualDefs.decorChestPosition).Vec2(), visualDefs.decorChestRadius);

    public void PlayTapAnimation()
    {
        if (visual.Value?.Animator is not { } animator)
            return;
        animator.onFinished = () =>
        {
            animator.onFinished = null;
            animator.PlayAnimationName(IDLE);
        };
        animator.PlayAnimationName(TAP, true);
    }
}
