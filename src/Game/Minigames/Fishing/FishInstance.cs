using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>
/// One fish of a pond. Its two random rolls are made when the pond is stocked and never change; weight, length and strength are computed from them.
/// </summary>
public sealed class FishInstance : ILootDrop
{
    /// <summary>A unique id.</summary>
    public int id;

    public int defId;

    /// <summary>From 0 to 1: the position on the curves of weight and length.</summary>
    public float randomRoll;

    /// <summary>From 0 to 1: how well fed the fish is.</summary>
    public float secondaryRoll;

    public int nookId;
    public int caughtTimestamp;
    public bool caught;
    public int score;

    /// <summary>The weight; 0 or less until it has been computed.</summary>
    public float endWeight = -1;

    /// <summary>The length; 0 or less until it has been computed.</summary>
    public float endLength = -1;

    /// <summary>True when the fish was a new record for its kind when it was landed.</summary>
    [JsonIgnore]
    public bool newBest;

    /// <summary>The gold paid for the fish because the bag was full.</summary>
    [JsonIgnore]
    public int soldFor;

    FishDef? _def;

    [JsonIgnore]
    public FishDef Def => _def ??= DefManager.GetFishDefById(defId) ?? throw new InvalidOperationException($"There is no fish {defId}");

    /// <summary>The selling price when the bag has no room for this kind of fish; otherwise 0.</summary>
    /// <param name="others">The number of fish of this kind that will go into the bag before this one.</param>
    public int PriceWithoutRoom(int others = 0) =>
        PlayerManager.HasRoomForItems(Def.ItemDef!, others + 1) ? 0 : new ItemInst { itemDefId = Def.itemDefId, count = 1 }.GetMerchantSellCost();

    [JsonIgnore]
    public string LocalizedName => Game.TEXT($"ui_fish_name_{defId}");

    [JsonIgnore]
    public float SizeModifier => 1 + DefManager.fishingDefFile.fishSizeModifier * (secondaryRoll - 0.5f);

    [JsonIgnore]
    public float Weight => endWeight > 0 ? endWeight : endWeight = float.Lerp(Def.weightLow, Def.weightHigh, BaseSizeWeightCurved) * SizeModifier;

    [JsonIgnore]
    public float Length => endLength > 0 ? endLength : endLength = float.Lerp(Def.lengthLow, Def.lengthHigh, Along(LengthCurve)) * SizeModifier;

    [JsonIgnore]
    public Curve? WeightCurve => Game.Def.fishingBehavior.GetFishCurveById(Def.weightCurveIndex)?.curve;

    [JsonIgnore]
    public Curve? LengthCurve => Game.Def.fishingBehavior.GetFishCurveById(Def.lengthCurveIndex)?.curve;

    /// <summary>From 0 to 1: the weight among fish of this kind, before <see cref="SizeModifier"/>.</summary>
    [JsonIgnore]
    public float BaseSizeWeightCurved => Along(WeightCurve);

    float Along(Curve? curve) => curve is { Length: > 0 } ? curve.Evaluate(randomRoll) : randomRoll;

    public int CalculateScore() => score = (int)MathF.Ceiling((Weight + Length) * Def.RarityMultiplier);

    /// <summary>The score of the largest possible fish of this kind.</summary>
    public int CalculateMaxScore() =>
        (int)MathF.Ceiling((Def.weightHigh + Def.lengthHigh) * (1 + DefManager.fishingDefFile.fishSizeModifier / 2) * Def.RarityMultiplier);

    public LootDropType GetLootDropType() => LootDropType.Fish;

    public void Initialize() { }

    public string GetLootDropName() => LocalizedName;

    public string GetLootDropMiniLootName() => "";

    public UILabelColorType GetLootDropNameColorType() => UILabelColorType.White;

    public UILabelStrokeType GetLootDropNameStrokeType() => UILabelStrokeType.White;

    public string GetLootDropIconSpriteName() => "";

    public Rarity GetLootDropRarity() => Def.Rarity;

    public string GetLootDropBigIconSpriteName() => Def.ItemDef?.IconSpriteName ?? "";
}
