using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>Decides about finds that had no room in the bags: he buys a row for them when he can, sells them when he can't, and leaves the rest.</summary>
public sealed class Porter(Session session)
{
    readonly Walker walker = new(session);

    /// <summary>One decision.</summary>
    public void Decide()
    {
        if (HasRoom() && Eyes.Button("Take") is { } take)
            walker.Tap(take);
        else if (RowOnOffer() is { } row)
            Buy(row);
        else
            Confirm(Eyes.Button("InvSell", "Done"));
    }

    /// <summary>For all of them at once.</summary>
    static bool HasRoom() => PlayerManager.HasEnoughRoomForNewGear(PlayerManager.UnclaimedLoot.Count);

    static CmpInventoryRow? RowOnOffer() =>
        DefManager.GetGearInventoryRowDef(PlayerManager.NumGearInventoryRows) is { currencyType: CurrencyType.Gold } offer && offer.cost <= PlayerManager.Gold
            ? Eyes.All<CmpInventoryRow>().Find(row => row.inventoryType == InvSlotsType.Gear && row.rowIndex == PlayerManager.NumGearInventoryRows) : null;

    void Buy(CmpInventoryRow row)
    {
        walker.Tap(row, "UpgradeButton");
        session.Expect("A new row", () => PlayerManager.NumGearInventoryRows > row.rowIndex);
    }

    void Confirm(SceneObject? button)
    {
        if (button is null)
            return;
        walker.Tap(button);
        if (Eyes.View is PopupConfirm)
            walker.Tap("Yes");
    }
}
