namespace Emberway;

/// <summary>Gear and chests dropped by monsters.</summary>
public sealed partial class LocalGateway
{
    static CheckForRandomRarityItemDropResponse Drop(CheckForRandomRarityItemDropRequest request)
    {
        if (LootFinder.FindItem(request.rarity) is not { } item)
            return new();
        PlayerManager.AddItems(item.CloneIt(), setNewFlag: true, tryToEquip: false, refreshEquipCount: true);
        PlayerManager.SavePlayerData(toCloud: false);
        return new() { success = true, item = item };
    }

    /// <summary>The gear is added to the inventory at once if there is room; otherwise the hero carries it until the end of the run.</summary>
    static CheckForGearDropResponse Drop(CheckForGearDropRequest request)
    {
        if (LootFinder.FindGear(request.rarity) is not { } gear)
            return new() { errorData = Missing(request.rarity) };
        if (PlayerManager.HasEnoughRoomForNewGear(1))
        {
            gear.savedToInventory = gear.DO_NOT_USE_isNew = true;
            PlayerManager.AddGearInstance(gear);
            PlayerManager.SavePlayerData(toCloud: false);
        }
        return new() { success = true, gear = gear };
    }

    static GearGenerationError Missing(Rarity rarity) =>
        new()
        {
            error = true,
            rarity = rarity,
            level = PlayerManager.PlayerLevel,
        };

    /// <summary>Dropped chests aren't safe until the run is over.</summary>
    static CheckForChestDropResponse Drop(CheckForChestDropRequest request)
    {
        var rarity = request.rarity != Rarity.None ? request.rarity : RollRarity();
        return LootFinder.FindChest(rarity, request.areaId, request.fromLevelUp) is { } chest ? new() { success = true, chest = chest } : new();
    }

    static Rarity RollRarity() =>
        LootTableData.GetGearRarityForLootItemType(
            Game.lootTableData.GenerateLootTableForMonsterTierAndPlayerLevel(MonsterTier.Normal, PlayerManager.PlayerLevel)?.TableRoll()?.type
                ?? LootItemTypes.gearCommon
        );
}
