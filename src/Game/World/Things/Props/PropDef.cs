/*
 * Describes an actor's look and its named animations, and hands these to an animator or looks them
 * up by name.
 */
namespace Emberway;

/// <summary>An actor that has no role of its own in a cut scene.</summary>
public class PropDef
{
    public int id;
    public string inSceneName = "";
    public OrvAnimationKey[] animations = [];
    public ActorShadowType shadow = ActorShadowType.ShadowSmall;
    public float groundOffset;
    public Color timeLineColor = Color.FromBytes(206, 151, 100);
    public Palette? paletteSprite;
    public int paletteVariation;

    public void SetOrvAnimatorClips(OrvAnimator animator)
    {
        // Clips of an earlier definition are removed first, so the animator ends up with only this
        // one's.
        animator.ClearClips();
        foreach (var animation in animations)
            animator.AddClip(animation.name, animation.clip!);
    }

    /// <summary>
    /// The first entry with this name wins; the result is null if no entry matches or the entry has
    /// no clip.
    /// </summary>
    public OrvAnimationClip? GetAnimClipByName(string name) => Array.Find(animations, animation => animation.name == name)?.clip;

    public string[] GetAnimationNames() => [.. animations.Select(animation => animation.name)];
}
