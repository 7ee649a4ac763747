namespace Emberway;

/// <summary>Selling and raising a piece, wherever it is shown.</summary>
public sealed partial class PopupGearDetails
{
    /// <summary>Found loot that isn't in the bag yet can be sold too; the last weapon can't.</summary>
    /// <param name="completeCallback">Called in any case.</param>
    public static void SellGear(GearInstance gear, Action? completeCallback)
    {
        var isOwned = PlayerManager.GetGearById(gear.gearDefId) == gear;
        if (!isOwned || !PlayerManager.IsLastWeapon(gear))
        {
            PlayerManager.ModifyCurrency(gear.GetGoldSellCost(), CurrencyType.Gold);
            MetricManager.SubmitGearSell(gear);
            PlayerManager.ForgetUnclaimed(gear);
            if (isOwned)
                PlayerManager.GiveUpGear(gear, "FrontIdle");
            PlayerManager.SavePlayerData(false);
            Audio.PlaySound(SoundFXType.UiSpendGold);
        }
        completeCallback?.Invoke();
    }

    /// <summary>Asks, and throws the piece away for nothing.</summary>
    /// <param name="cancelledCallback">Also when it can't be spared.</param>
    public static void ShowDeleteGearPopup(GearInstance gear, Action? deletedCallback, Action? cancelledCallback) => UI.ShowConfirmation(new ConfirmRequest
    {
        title = Game.TEXT("ui_gear_details_delete_gear_title"),
        body = Game.TEXT(PlayerManager.IsGearCurrentlyEquipped(gear) ? "ui_gear_details_gear_currently_equipped_body" : "ui_gear_details_delete_gear_body"),
        noCallBack = cancelledCallback,
        confirmCallBack = () => ServerManager.SendRequest(
            new DeleteGearRequest { function = "PlayerService.DeleteGear", gearId = gear.id, gearDefId = gear.gearDefId },
            json => (ServerManager.GetResponseOfType(json, out DeleteGearResponse reply) && reply.success ? deletedCallback : cancelledCallback)?.Invoke(),
            _ => cancelledCallback?.Invoke()),
    });

    /// <summary>Pays for one more level, if that is still possible.</summary>
    /// <param name="completeCallback">Called in any case.</param>
    public static void UpgradeGearLevel(GearInstance gear, Action? completeCallback)
    {
        var cost = gear.GetUpgradeGoldCost();
        if (gear.CanUpgrade() && PlayerManager.Gold >= cost)
        {
            PlayerManager.ModifyCurrency(-cost, CurrencyType.Gold);
            gear.level++;
            gear.upgradeLevel++;
            gear.RefreshAttribs();
            Game.player.OrNone()?.RefreshAttributes();
            PlayerManager.SavePlayerData(false);
        }
        completeCallback?.Invoke();
    }
}
