namespace Emberway;

/// <summary>The smith, who takes gear apart.</summary>
public sealed partial class LocalGateway
{
    /// <summary>What a full stack can't hold is lost, and the answer tells what was not. The last weapon can't be scrapped.</summary>
    static ScrapGearResponse Scrap(ScrapGearRequest request)
    {
        if (
            PlayerManager.GetAllGear().Find(gear => gear.id == request.gearId) is not { } piece
            || PlayerManager.IsLastWeapon(piece)
            || DefManager.GetGlobalGearValues().GetScrapDefForRarity(piece.rarity) is not { } scrap
        )
            return new();
        var found = new ItemInst { itemDefId = scrap.itemDefId, count = Within(scrap.minAmount, scrap.maxAmount) };
        PlayerManager.SaveAsOne(() =>
        {
            PlayerManager.GiveUpGear(piece, "FrontIdle");
            var before = PlayerManager.GetItemInstance(found.itemDefId)?.count ?? 0;
            PlayerManager.AddItems(found.CloneIt(), setNewFlag: true, tryToEquip: false, refreshEquipCount: true);
            found.count = PlayerManager.GetItemInstance(found.itemDefId)!.count - before;
        });
        MetricManager.Submit(MetricType.NOT_USED_11);
        return new() { success = true, scrap = found };
    }
}
