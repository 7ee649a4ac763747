namespace Emberway;

/// <summary>A piece of gear, and what can be done with it.</summary>
public sealed partial class PopupGearDetails : UIBase
{
    /// <summary>Found loot that isn't in the bag yet can be sold too.</summary>
    /// <param name="completeCallback">Called in any case.</param>
    public static void SellGear(GearInstance gear, Action? completeCallback)
    {
        PlayerManager.ModifyCurrency(gear.GetGoldSellCost(), CurrencyType.Gold);
        if (PlayerManager.GetGearById(gear.gearDefId) == gear)
        {
            PlayerManager.DeleteGearInstance(gear, "FrontIdle");
            ArmThemselves();
        }
        PlayerManager.SavePlayerData(false);
        Audio.PlaySound(SoundFXType.UiSpendGold);
        completeCallback?.Invoke();
    }

    /// <summary>Whoever carried what was sold takes the best that is left.</summary>
    static void ArmThemselves()
    {
        var best = PlayerManager.GetAllGear().Where(gear => gear.GearDef.type == GearType.Weapon).MaxBy(gear => gear.GearDef.atk + gear.GearDef.matk);
        foreach (var unarmed in PlayerManager.GetAllClassInstances().Where(inst => best is not null && inst.GetWeapon() is null))
            best!.Equip(unarmed, EquipSlotType.Weapon, 0);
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
