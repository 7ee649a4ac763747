namespace Emberway;

/// <summary>Whatever the hero can bring home: how it is called, coloured and drawn where loot is shown.</summary>
public interface ILootDrop
{
    LootDropType GetLootDropType();

    void Initialize();

    string GetLootDropName();

    /// <summary>For narrow lists; with its level or amount.</summary>
    string GetLootDropMiniLootName() => GetLootDropName();

    UILabelColorType GetLootDropNameColorType();

    UILabelStrokeType GetLootDropNameStrokeType();

    Color GetLootDropNameColor() => UI.Style.GetLabelColor(GetLootDropNameColorType())?.color ?? Color.White;

    Color GetLootDropNameEffectColor() => UI.Style.GetLabelStrokeColor(GetLootDropNameStrokeType())?.color ?? Color.Black;

    string GetLootDropIconSpriteName();

    /// <summary>Its look for a droplet; none for mere amounts.</summary>
    Sprite? ExtractSpriteInst() => GetLootDropBigIconAtlas()?.Find(GetLootDropBigIconSpriteName());

    Rarity GetLootDropRarity();

    SpriteSet? GetLootDropBigIconAtlas() => Game.Def.uiAtlas;

    string GetLootDropBigIconSpriteName();
}
