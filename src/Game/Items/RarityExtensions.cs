namespace Emberway;

/// <summary>The names, colours and sounds of the rarities.</summary>
public static class RarityExtensions
{
    public static string LocalizedName(this Rarity rarity) => Game.TEXT($"ui_common_rarity_{Lower(rarity)}");

    public static string LocalizedName(this GearSubtype subtype) => Game.TEXT($"gear_subtype_{subtype.ToString().ToLowerInvariant()}");

    public static string GetRarityFrameName(this Rarity rarity) => $"slot_bundle{(int)rarity}";

    public static string GetRarityIcon(this Rarity rarity) => rarity == Rarity.None ? "" : $"icon_rarity_{Lower(rarity)}";

    public static UILabelColorType GetRarityColorType(this Rarity rarity) =>
        IsReal(rarity) ? UILabelColorType.RarityBasic + (int)rarity : UILabelColorType.None;

    public static UILabelStrokeType GetRarityStrokeType(this Rarity rarity) =>
        IsReal(rarity) ? UILabelStrokeType.RarityBasic + (int)rarity : UILabelStrokeType.None;

    public static Color GetRarityColor(this Rarity rarity) => UI.Style.GetLabelColor(rarity.GetRarityColorType())?.color ?? Color.White;

    public static Color GetRarityStrokeColor(this Rarity rarity) => UI.Style.GetLabelStrokeColor(rarity.GetRarityStrokeType())?.color ?? Color.Black;

    public static SoundFXType GetRarityEquipSound(this Rarity rarity) =>
        rarity switch
        {
            Rarity.Basic => SoundFXType.UiEquipGearBasic,
            Rarity.Magical => SoundFXType.UiEquipGearMagical,
            Rarity.Rare => SoundFXType.UiEquipGearRare,
            Rarity.Mythic => SoundFXType.UiEquipGearMythic,
            Rarity.Legendary => SoundFXType.UiEquipGearLegendary,
            _ => SoundFXType.None,
        };

    public static OrvAnimationClip? GetChestDropletClip(this Rarity rarity) =>
        rarity switch
        {
            Rarity.Magical => Droplets.magicChestDroplet,
            Rarity.Rare => Droplets.rareChestDroplet,
            Rarity.Mythic => Droplets.mythicChestDroplet,
            Rarity.Legendary => Droplets.legendaryChestDroplet,
            _ => Droplets.basicChestDroplet,
        };

    public static OrvAnimationClip? GetChestDropletBounceClip(this Rarity rarity) =>
        rarity switch
        {
            Rarity.Magical => Droplets.magicChestDropletBounce,
            Rarity.Rare => Droplets.rareChestDropletBounce,
            Rarity.Mythic => Droplets.mythicChestDropletBounce,
            Rarity.Legendary => Droplets.legendaryChestDropletBounce,
            _ => Droplets.basicChestDropletBounce,
        };

    static DropletDefs Droplets => Game.Def.dropletDefs;

    static bool IsReal(Rarity rarity) => rarity is >= Rarity.Basic and <= Rarity.Legendary;

    static string Lower(Rarity rarity) => rarity.ToString().ToLowerInvariant();
}
