namespace Emberway;

/// <summary>The effects of one type of ground under the hero's feet.</summary>
public class FootstepEffect
{
    public Palette? paletteSprite;
    public OrvAnimationClip? playClip;
    public float spawnDist = 0.3f;
    public Vector2 offsetPos;
    public SoundFXType soundFX = SoundFXType.Footstep;
    public GenEffectType onEnterBG = GenEffectType.WaterSplashBG;
    public GenEffectType onEnterFG = GenEffectType.WaterSplashFG;
    public float onEnterYOffset;
    public OrvAnimationClip? idle;
    public OrvAnimationClip? running;

    /// <summary>The hero wades: the ground is drawn over the feet, and the shadow is hidden.</summary>
    public bool CoversFeet => onEnterBG != GenEffectType.None && onEnterFG != GenEffectType.None && idle is not null && running is not null;

    public void AddClips(OrvAnimator? animatorFG)
    {
        if (!animatorFG.Exists())
            return;
        animatorFG.ClearClips();
        AddClip(animatorFG, idle);
        AddClip(animatorFG, running);
    }

    internal static void AddClip(OrvAnimator animator, OrvAnimationClip? clip)
    {
        if (clip is not null)
            animator.AddClip(clip.Name, clip);
    }
}
