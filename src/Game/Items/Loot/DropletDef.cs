namespace Emberway;

public class DropletDef
{
    public LootItemTypes currentDropType;
    public bool canBeClicked = true;
    public bool fliesToPlayer = true;
    public bool rotates = true;
    public bool diesAfterBouncing = true;
    public bool doesntBounce;
    public bool customDeathTime;
    public bool deadFall;
    public bool ricochetBack;
    public float initialYHeight;
    public float initialYVelocity = 0.15f;
    public float speed = 0.75f;
    public float gotoPlayerSpeed = 4;
    public float gravity = -0.32f;
    public float coefficientOfRestitution = 0.5f;
    public float finishingBounceTime = 0.05f;
    public float shadowYOffset = -0.26f;
    public int goldValue;
    public int gemValue;
    public float trunkYOffset;
    public StatusEffectType statusToAdd = StatusEffectType.None;
    public int statusLevel;
    public Attrib attribToHeal = Attrib.None;
    public float attribHealAmount;
    public Palette? palleteSprite;
    public int palleteVariation;
    public WorldSortingLayers sortingLayer;
    public float sortingOrderOffset;
    public SoundFXType appearSound = SoundFXType.BattleDropletAppear;
    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? deathClip;
    public Palette? deathPaletteSprite;
    public int deathPaletteVariation;
    public bool deathAlphaFlicker;
    public List<OrvAnimationClip> idleClipVariations = [];

    public OrvAnimationClip? GetIdleClipVariation(string clipName) => idleClipVariations.Find(clip => clip.Name == clipName);
}
