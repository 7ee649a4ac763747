namespace Emberway;

public partial class FootstepEffect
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
}
