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
            PlayerManager.ForgetUnclaimed(gear);
            if (isOwned)
                PlayerManager.GiveUpGear(gear, "FrontIdle");
            PlayerManager.SavePlayerData(false);
            Audio.PlaySound(SoundFXType.UiSpendGold);
        }
        completeCallback?.Invoke();
    }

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
            PlayerManager.SavePlayerData(false);
        }
        completeCallback?.Invoke();
    }
}
