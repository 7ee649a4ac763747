using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A piece of gear that the player owns. Its strength comes from the definition; rarity, level and price belong to the instance.</summary>
public partial class GearInstance : ILootDrop
{
    public const int MAX_LEGENDARY_SET_SIZE = 5;

    public long id = -1;
    public int gearDefId;
    public Rarity rarity;
    public int level;
    public int upgradeLevel;
    public int randomRoll;
    public int createdAtUnixTime;
    public bool savedToInventory;
    public bool fromLevelUp;

    [JsonIgnore]
    public bool activeServerRequest;

    /// <summary>In normal use. Saves contain the name, so a new one would lose the badges of new gear.</summary>
    public bool DO_NOT_USE_isNew;

    [JsonIgnore]
    public bool inMerchantShop;

    public LootDropType GetLootDropType() => LootDropType.Gear;

    public string GetLootDropName() => GearDef.Name;

    public string GetLootDropMiniLootName() => $"{GearDef.Name} - {Game.TEXT("ui_common_level").Replace("{LEVEL}", level.ToString())}";

    public UILabelColorType GetLootDropNameColorType() => rarity.GetRarityColorType();

    public UILabelStrokeType GetLootDropNameStrokeType() => rarity.GetRarityStrokeType();

    public string GetLootDropIconSpriteName() => GearDef.LootIconSpriteName;

    public Rarity GetLootDropRarity() => rarity;

    public string GetLootDropBigIconSpriteName() => GetIconSpriteName();
}
