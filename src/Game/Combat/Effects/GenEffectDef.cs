using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>What a type of sprite effect shows, and how it moves and ends. Distances are in world units, times in seconds.</summary>
public class GenEffectDef
{
    public const string ANIM_START = "startAnim";
    public const string ANIM_IDLE = "idleAnim";
    public const string ANIM_END = "endAnim";

    public static readonly GenEffectType[] rockTypes = [GenEffectType.Rock1, GenEffectType.Rock2, GenEffectType.Rock3, GenEffectType.Rock4];

    public GenEffectType type;

    /// <summary>The distance from the transform that the effect follows; an effect that follows nothing ignores it.</summary>
    public Vector2 positionOffset;

    /// <summary>(0, 0) is the normal size.</summary>
    public Vector2 scale;

    /// <summary>The distance at which an actor gets the status effect, and at which a piece of orbiting armour stops hits.</summary>
    public float colliderRadius;

    /// <summary>The time after which the effect ends by itself; 0 for never.</summary>
    public float deathTime;

    public bool fadesIn;
    public float fadeInTime;
    public Curve? fadesInCurve;
    public Curve? fadesOutCurve;

    /// <summary>An effect with an end clip plays that and doesn't fade out.</summary>
    public bool fadesOut;

    public float fadeTime;

    /// <summary>Ends the effect when its idle clip has been played once.</summary>
    public bool autoDisposeWhenFinished;

    /// <summary>Given to the hero on contact, or at once to all monsters in reach if the hero has created the effect. The effect ends with it.</summary>
    public StatusEffectType statusEffect = StatusEffectType.None;

    public SoundFXType onStartSound;
    public SoundFXType onDeathSound;
    public Palette? palette;

    /// <summary>The palette row, unless the effect is created with another.</summary>
    public int paletteVariation;

    public WorldSortingLayers sortingLayer;

    /// <summary>Added to the height for the drawing order: above 0 the effect is drawn further back.</summary>
    public int sortOrderOffset;

    public OrvAnimationClip? startClip;
    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? endClip;

    /// <summary>Replace the idle clip when the effect is given a direction.</summary>
    public GenEffectDirectionalClips directionalClips = new();

    /// <summary>Each effect gets one of the random clips as its idle clip.</summary>
    public bool useRandomClips;

    /// <summary>The palette and its row for random clips that are played by their index; without it they keep the effect's palette.</summary>
    public Palette? randomClipPalette;
    public int randomClipVariant;

    public GenEffectRandomClips randomClips = new();

    /// <summary>Moves the sprite to and fro between the two positions.</summary>
    public bool tweenPosition;

    /// <summary>The part of the way that the sprite covers in a second.</summary>
    public float tweenPosSpeed;

    /// <summary>Each effect gets a speed between half and all of tweenPosSpeed.</summary>
    public bool randomizeSpeed;

    /// <summary>The sprite's offset from the effect, even if tweenPosition is off.</summary>
    public Vector2 tweenPosFrom = new(0);

    public Vector2 tweenPosTo = new(0);
    public GenEffectShadow shadowData = new();
    public ParticleTrail trailData = new();

    /// <summary>Goes once through the palette rows from the start to the end variation, and ignores paletteVariation.</summary>
    public bool useAnimPaletteShow;

    public int startAnimVariation;
    public int endAnimVariation = 13;

    /// <summary>The time for each row.</summary>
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
