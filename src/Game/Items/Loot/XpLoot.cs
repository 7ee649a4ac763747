namespace Emberway;

/// <summary>An amount of experience in a list of loot.</summary>
public sealed class XpLoot : ILootDrop
{
    public int amount;

    public LootDropType GetLootDropType() => LootDropType.Xp;

    public void Initialize() { }

    public string GetLootDropName() => Game.TEXT("ui_common_xp_bonus").Replace("{AMOUNT}", amount.ToCommaString());

    public UILabelColorType GetLootDropNameColorType() => UILabelColorType.Green;

    public UILabelStrokeType GetLootDropNameStrokeType() => UILabelStrokeType.DarkGreen;

    public string GetLootDropIconSpriteName() => "icon_loot_xp";

    public Sprite? ExtractSpriteInst() => null;

    public Rarity GetLootDropRarity() => Rarity.Basic;

    public string GetLootDropBigIconSpriteName() => "";
}
