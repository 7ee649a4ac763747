using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>
/// A kind of fish. Its behaviour is set by eight drives: each starts at a random value within its range and rises at its rate, and the fish changes
/// its behaviour when one is full. Rates are per second.
/// </summary>
public class FishDef
{
    public int id;
    public int itemDefId;
    public FishSize apperanceSize;

    /// <summary>How fast the fish uses up the strength of the line, per second.</summary>
    public float strength = 1;

    /// <summary>Seconds of reeling until the fish is exhausted.</summary>
    public float hp = 1;

    public float aggressionRate = 0.1f;
    public float pacifismRate = 0.1f;
    public float restlessnessRate = 0.1f;
    public float lethargyRate = 0.1f;
    public float curosityRate = 0.5f;
    public float hungerRate = 0.6f;
    public float submergeRate = 0.1f;
    public float surfaceRate = 0.1f;
    public float baseAggressionMin;
    public float baseAggressionMax = 1;
    public float basePacifismMin;
    public float basePacifismMax = 1;
    public float baseRestlessnessMin;
    public float baseRestlessnessMax = 1;
    public float baseLethargyMin;
    public float baseLethargyMax = 1;
    public float baseCuriosityMin;
    public float baseCuriosityMax = 1;
    public float baseHungerMin;
    public float baseHungerMax = 1;
    public float baseSubmergeMin;
    public float baseSubmergeMax = 1;
    public float baseSurfaceMin;
    public float baseSurfaceMax = 1;

    /// <summary>The amounts of reeling that this fish likes: none, little, medium, much and constant.</summary>
    public bool noActivity = true;
    public bool lowActivity = true;
    public bool midActivity = true;
    public bool highActivity = true;
    public bool constantActivity = true;
    public float wrongActivityPenalty = 0.33f;

    /// <summary>Seconds that a hooked fish pulls without being reeled in before it breaks free.</summary>
    public float hookedIgnoredTolerance = 1.5f;
    public float curosityDepletionRate = 0.1f;
    public float strengthToEscapeDistance = 0.15f;
    public int weightCurveIndex;
    public int lengthCurveIndex;
    public float weightLow = 0.5f;
    public float weightHigh = 10;
    public float lengthLow = 5;
    public float lengthHigh = 30;
    public List<LurePreference> lurePreferences = [];

    ItemDef? _itemDef;

    /// <summary>The fish as an item in the bag, with its rarity and icon.</summary>
    [JsonIgnore]
    public ItemDef? ItemDef => _itemDef ??= DefManager.GetItemDef(itemDefId);

    [JsonIgnore]
    public Rarity Rarity => ItemDef?.rarity ?? Rarity.None;

    [JsonIgnore]
    public string IconName => $"fish_{id}";

    [JsonIgnore]
    public float RarityMultiplier =>
        Rarity switch
        {
            Rarity.Basic => DefManager.fishingDefFile.basicRarityMultiplier,
            Rarity.Magical => DefManager.fishingDefFile.magicalRarityMultiplier,
            Rarity.Rare => DefManager.fishingDefFile.rareRarityMultiplier,
            Rarity.Mythic => DefManager.fishingDefFile.mythicalRarityMultiplier,
            Rarity.Legendary => DefManager.fishingDefFile.legendaryRarityMultiplier,
            _ => 1,
        };
}
