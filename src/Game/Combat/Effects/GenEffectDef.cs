using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>What a type of sprite effect shows, and how it moves and ends.</summary>
public class GenEffectDef
{
    public const string ANIM_START = "startAnim";
    public const string ANIM_IDLE = "idleAnim";
    public const string ANIM_END = "endAnim";

    public static readonly GenEffectType[] rockTypes = [GenEffectType.Rock1, GenEffectType.Rock2, GenEffectType.Rock3, GenEffectType.Rock4];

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

    [JsonIgnore]
    public string[] clipAnimationKeys = [];

    [JsonIgnore]
    public OrvAnimationClip?[] clipAnimations = [];

    public void Prepare()
    {
        clipAnimationKeys = [ANIM_START, ANIM_IDLE, ANIM_END];
        clipAnimations = [startClip, idleClip, endClip];
    }

    public bool HasDirectionalClips() => Enum.GetValues<GenEffectDirection>().Any(direction => GetDirectionalClip(direction) is not null);

    public OrvAnimationClip? GetDirectionalClip(GenEffectDirection direction) =>
        direction switch
        {
            GenEffectDirection.Right => directionalClips.right,
            GenEffectDirection.TopRight => directionalClips.topRight,
            GenEffectDirection.Top => directionalClips.top,
            GenEffectDirection.TopLeft => directionalClips.topLeft,
            GenEffectDirection.Left => directionalClips.left,
            GenEffectDirection.BottomLeft => directionalClips.bottomLeft,
            GenEffectDirection.Bottom => directionalClips.bottom,
            GenEffectDirection.BottomRight => directionalClips.bottomRight,
            _ => null,
        };
}
