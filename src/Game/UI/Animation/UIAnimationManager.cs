namespace Emberway;

/// <summary>Ticks all animations that <see cref="OrvUIAnim"/> plays, in one loop.</summary>
public static class UIAnimationManager
{
    public static readonly List<UIAnimation> currentAnimations = [];

    /// <summary>Returns null when the type has no entry. The first frame is shown at once.</summary>
    public static UIAnimation? RegisterAnimation(UIAnimationType type, OrvUIAnim animComponent)
    {
        if (!Game.Def.uiAnimations.animationDefs.TryGetValue(type, out var def))
            return null;
        var animation = new UIAnimation(def, animComponent);
        currentAnimations.Add(animation);
        return animation;
    }

    /// <summary>An animation that ends may remove itself from the list and add another one.</summary>
    public static void Tick(float deltaTime)
    {
        for (var i = 0; i < currentAnimations.Count; )
        {
            var animation = currentAnimations[i];
            if (animation.state != UIAnimation.State.Dead)
                animation.Tick(deltaTime);
            if (i >= currentAnimations.Count || currentAnimations[i] != animation)
                continue;
            if (animation.IsSeen)
            {
                animation.Show();
                i++;
            }
            else
            {
                currentAnimations.RemoveAt(i);
            }
        }
    }

    public static void RemoveAniamtion(UIAnimation animation) => currentAnimations.Remove(animation);

    public static void ClearAnimations() => currentAnimations.Clear();

    [StaticReset]
    internal static void ResetStatics() => currentAnimations.Clear();
}
