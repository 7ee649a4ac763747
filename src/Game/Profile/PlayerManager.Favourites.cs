/*
 * Tallies how often items, abilities and weapons are used, by definition id, and looks up the
 * definition of the most used one, or null when the tally has none.
 */
namespace Emberway;

public static partial class PlayerManager
{
    static FavouriteData _favouriteData = new();

    public static ItemDef? GetFavouriteItem() => _favouriteData.GetMostUsedDataForType(UsageType.Items) is { } usage ? DefManager.GetItemDef(usage.defId) : null;

    public static Ability_Def? GetFavouriteAbility() => _favouriteData.GetMostUsedDataForType(UsageType.Abilities) is { } usage ? DefManager.GetAbilityDef(usage.defId) : null;

    public static GearDef? GetFavouriteWeapon() => _favouriteData.GetMostUsedDataForType(UsageType.Weapons) is { } usage ? DefManager.GetGearDef(usage.defId) : null;

    public static void IncreaseUsageCount(UsageType type, int defId, int count) => _favouriteData.AddUsage(type, defId, count);

    /// <summary>Counts change with every kill, so they are written along with the profile.</summary>
    static void SaveFavourites()
    {
        if (!_favouriteData.isDirty)
            return;
        Game.SaveDataFile(Game.GetFavouriteDataFilename(), _favouriteData, false, false, false);
        // Cleared only once the write has returned, so a save that throws leaves the counts marked
        // for the next one.
        _favouriteData.isDirty = false;
    }
}
