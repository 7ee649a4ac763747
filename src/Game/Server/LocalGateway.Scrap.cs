namespace Emberway;

/// <summary>Scrapping gear at the smith.</summary>
public sealed partial class LocalGateway
{
    /// <summary>
    /// Scraps a piece of gear, except the last weapon. Scrap above the stack's limit is lost, and the response contains only the amount that was
    /// added.
    /// </summary>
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
