namespace Emberway;

public static class AnimationCache
{
    /// <summary>The clip by path: "character/Run" is a clip in the folder Animations.</summary>
    public static OrvAnimationClip? GetClip(string name) => Cache.Get<OrvAnimationClip>("Animations/" + name);
}
