namespace Emberway;

public partial class GenEffectDef
{
    public GenEffectType type;
    public Vector2 positionOffset;
    public Vector2 scale;
    public float colliderRadius;
    public float deathTime;
    public bool fadesIn;
    public float fadeInTime;
    public Curve? fadesInCurve;
    public Curve? fadesOutCurve;
    public bool fadesOut;
    public float fadeTime;
    public bool autoDisposeWhenFinished;
    public StatusEffectType statusEffect = StatusEffectType.None;
    public SoundFXType onStartSound;
    public SoundFXType onDeathSound;
    public Palette? palette;
    public int paletteVariation;
    public WorldSortingLayers sortingLayer;
    public int sortOrderOffset;
    public OrvAnimationClip? startClip;
    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? endClip;
    public GenEffectDirectionalClips directionalClips = new();
    public bool useRandomClips;
    public Palette? randomClipPalette;
    public int randomClipVariant;
    public GenEffectRandomClips randomClips = new();
    public bool tweenPosition;
    public float tweenPosSpeed;
    public bool randomizeSpeed;
    public Vector2 tweenPosFrom = new(0);
    public Vector2 tweenPosTo = new(0);
    public GenEffectShadow shadowData = new();
    public ParticleTrail trailData = new();
    public bool useAnimPaletteShow;
    public int startAnimVariation;
    public int endAnimVariation = 13;
    public float animPaletteFrameTime = 0.1f;
}
