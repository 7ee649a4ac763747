using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A monster's clips by name, its abilities, and its death animation.</summary>
public sealed class MonsterAnimations : OrvData
{
    public const string APPEAR = "appear";
    public const string IDLE = "idle";
    public const string IDLE_DAMAGED = "idledamaged";
    public const string WALK = "walk";
    public const string WALK_DAMAGED = "walkdamaged";
    public const string MELEEATTACK = "meleeattack";
    public const string MELEEATTACK2 = "meleeattack2";
    public const string MELEEATTACK_DAMAGED = "meleeattackdamaged";
    public const string MELEEATTACK2_DAMAGED = "meleeattack2damaged";
    public const string RANGEATTACK = "rangeattack";
    public const string RANGEATTACK_DAMAGED = "rangeattackdamaged";
    public const string BLOCK = "block";
    public const string SHIELD_BREAK = "shieldbreak";
    public const string ABILITY_0 = "ability_0";
    public const string ABILITY_1 = "ability_1";
    public const string SPECIAL_START = "specialStart";
    public const string SPECIAL_CYCLE = "specialCycle";
    public const string SPECIAL_END = "specialEnd";
    public const string DEATH = "death";
    public const string DEATH_FALLBACK = "deathFallback";
    public const string SURPRISE = "surprise";
    public const string HAPPY = "happy";
    public const string FUN_IDLE = "fun_idle";
    public const string WAKE = "wake";

    public static readonly string[] clipNames =
    [
        APPEAR,
        IDLE,
        IDLE_DAMAGED,
        WALK,
        WALK_DAMAGED,
        MELEEATTACK,
        MELEEATTACK2,
        MELEEATTACK_DAMAGED,
        MELEEATTACK2_DAMAGED,
        RANGEATTACK,
        RANGEATTACK_DAMAGED,
        BLOCK,
        SHIELD_BREAK,
        ABILITY_0,
        ABILITY_1,
        SPECIAL_START,
        SPECIAL_CYCLE,
        SPECIAL_END,
        DEATH,
        DEATH_FALLBACK,
        SURPRISE,
        HAPPY,
        FUN_IDLE,
        WAKE,
    ];

    public OrvAnimationClip? appear;
    public OrvAnimationClip? idle;
    public OrvAnimationClip? idledamaged;
    public OrvAnimationClip? walk;
    public OrvAnimationClip? walkdamaged;
    public OrvAnimationClip? meleeattack;
    public OrvAnimationClip? meleeattack2;
    public OrvAnimationClip? meleeattackdamaged;
    public OrvAnimationClip? meleeattack2damaged;
    public OrvAnimationClip? rangeattack;
    public OrvAnimationClip? rangeattackdamaged;
    public OrvAnimationClip? block;
    public OrvAnimationClip? shieldbreak;
    public OrvAnimationClip? specialStart;
    public OrvAnimationClip? specialCycle;
    public OrvAnimationClip? specialEnd;
    public OrvAnimationClip? death;
    public OrvAnimationClip? deathFallback;
    public OrvAnimationClip? surprise;
    public OrvAnimationClip? happy;
    public OrvAnimationClip? fun_idle;
    public OrvAnimationClip? wake;

    public MonsterShieldStats blockStats = new();
    public MonsterAbilityData ability_0 = new();
    public MonsterAbilityData ability_1 = new();
    public Palette? deathPalette;
    public int deathPalletteVariation;

    /// <summary>The chance, in percent, that the "death" clip is played instead of the fallback.</summary>
    public float deathClipWeight = 30;

    public Palette? fallbackDeathPalette;
    public int fallbackDeathPalletteVariation;

    OrvAnimationClip?[] _animationClips = [];

    [JsonIgnore]
    public bool hasBlock;

    [JsonIgnore]
    public bool hasDeath;

    [JsonIgnore]
    public bool hasDeathFallback;

    [JsonIgnore]
    public bool hasAbility;

    [JsonIgnore]
    public int abilityCount;

    /// <summary>The weights for choosing between two abilities.</summary>
    [JsonIgnore]
    public int[] abilityWeights = [];

    [JsonIgnore]
    public string[] abilityChoices = [];

    public void Init()
    {
        (hasBlock, hasDeath, hasDeathFallback) = (block is not null, death is not null, deathFallback is not null);
        (string Name, int Weight)[] abilities =
        [
            .. new[] { (ABILITY_0, ability_0), (ABILITY_1, ability_1) }
                .Where(slot => slot.Item2.animation is not null)
                .Select(slot => (slot.Item1, slot.Item2.weight)),
        ];
        abilityCount = abilities.Length;
        hasAbility = abilityCount > 0;
        if (abilityCount < 2)
            return;
        abilityWeights = [.. abilities.Select(ability => ability.Weight)];
        abilityChoices = [.. abilities.Select(ability => ability.Name)];
    }

    /// <summary>Stores the clips in the order of <see cref="clipNames"/>.</summary>
    void CacheClipArray()
    {
        if (_animationClips.Length == 0)
        {
            _animationClips =
            [
                appear,
                idle,
                idledamaged,
                walk,
                walkdamaged,
                meleeattack,
                meleeattack2,
                meleeattackdamaged,
                meleeattack2damaged,
                rangeattack,
                rangeattackdamaged,
                block,
                shieldbreak,
                ability_0.animation,
                ability_1.animation,
                specialStart,
                specialCycle,
                specialEnd,
                death,
                deathFallback,
                surprise,
                happy,
                fun_idle,
                wake,
            ];
        }
    }

    public void SetMonsterAnimationClips(OrvAnimator animator)
    {
        animator.ClearClips();
        CacheClipArray();
        animator.AddClipsIfNotNull(clipNames, _animationClips);
    }
}
