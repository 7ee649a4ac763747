/*
 * Presents a piece of gear as a loot drop: texts and icons come from the definition, colours from
 * the instance's rarity.
 */
namespace Emberway;

public partial class GearInstance : ILootDrop
{
    public LootDropType GetLootDropType() => LootDropType.Gear;

    public string GetLootDropName() => GearDef.Name;

    public string GetLootDropMiniLootName() => $"{GearDef.Name} - {Game.TEXT("ui_common_level").Replace("{LEVEL}", level.ToString())}";

    public UILabelColorType GetLootDropNameColorType() => rarity.GetRarityColorType();

    public UILabelStrokeType GetLootDropNameStrokeType() => rarity.GetRarityStrokeType();

    /// <summary>
    /// This icon is shared by kind of gear, while the big one belongs to the single definition.
    /// </summary>
    public string GetLootDropIconSpriteName() => GearDef.LootIconSpriteName;

    public Rarity GetLootDropRarity() => rarity;

    public string GetLootDropBigIconSpriteName() => GetIconSpriteName();
}
