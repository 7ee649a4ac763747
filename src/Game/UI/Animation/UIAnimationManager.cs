namespace Emberway;

/// <summary>Everything that <see cref="OrvUIAnim"/> plays, ticked in one walk.</summary>
public static class UIAnimationManager
{
    public static readonly List<UIAnimation> currentAnimations = [];

    /// <summary>None when the type has no row. The first frame shows at once.</summary>
    public static UIAnimation? RegisterAnimation(UIAnimationType type, OrvUIAnim animComponent)
    {
        if (!Game.Def.uiAnimations.animationDefs.TryGetValue(type, out var def))
            return null;
        var animation = new UIAnimation(def, animComponent);
        currentAnimations.Add(animation);
        return animation;
    }

    /// <summary>What ends may take itself out of the list and put another one in.</summary>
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
