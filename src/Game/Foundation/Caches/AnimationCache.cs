namespace Emberway;

public static class AnimationCache
{
    /// <summary>"character/Run" is that clip of the folder Animations.</summary>
    public static OrvAnimationClip? GetClip(string name) => Cache.Get<OrvAnimationClip>("Animations/" + name);
}
