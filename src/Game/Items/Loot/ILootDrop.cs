namespace Emberway;

/// <summary>Anything that the hero can find in a run, with its name, colour and icon for lists of loot.</summary>
public interface ILootDrop
{
    LootDropType GetLootDropType();

    void Initialize();

    string GetLootDropName();

    /// <summary>A short name for narrow lists, with the level or amount.</summary>
    string GetLootDropMiniLootName() => GetLootDropName();

    UILabelColorType GetLootDropNameColorType();

    UILabelStrokeType GetLootDropNameStrokeType();

    Color GetLootDropNameColor() => UI.Style.GetLabelColor(GetLootDropNameColorType())?.color ?? Color.White;

    Color GetLootDropNameEffectColor() => UI.Style.GetLabelStrokeColor(GetLootDropNameStrokeType())?.color ?? Color.Black;

    string GetLootDropIconSpriteName();

    /// <summary>The sprite for a droplet; null for plain amounts.</summary>
    Sprite? ExtractSpriteInst() => GetLootDropBigIconAtlas()?.Find(GetLootDropBigIconSpriteName());

    Rarity GetLootDropRarity();

    SpriteSet? GetLootDropBigIconAtlas() => Game.Def.uiAtlas;

    string GetLootDropBigIconSpriteName();
}
