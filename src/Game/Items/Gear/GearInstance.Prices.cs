namespace Emberway;

/// <summary>The prices of a piece of gear. Shop offers set their own.</summary>
public partial class GearInstance
{
    static GlobalGearValues Values => DefManager.GetGlobalGearValues();

    public MerchantItemType GetMerchantType() => MerchantItemType.Gear;

    public int GetMerchantDefId() => gearDefId;

    public virtual int GetMerchantBuyCost() => BuyCost;

    /// <summary>The definition's price plus a part for level and rarity, which varies a little with the piece's random roll.</summary>
    int BuyCost
    {
        get
        {
            var tuning = Values.costValues;
            var growth = tuning.gearLvGrowth * (level - 1) * tuning.GetRarityMult(rarity);
            return (int)(growth * (tuning.gearCostRandMod / 100 * (randomRoll / 100f)) + (growth + GearDef.goldCost));
        }
    }

    public virtual bool CostsGemsForMerchant() => false;

    public virtual int GetMerchantGemBuyCost() => (int)MathF.Ceiling(GetMerchantBuyCost() / (float)Values.costValues.goldPerGem);

    public int GetMerchantSellCost() => MerchantPrices.SellCost(GetMerchantBuyCost());

    public int GetGoldSellCost() => MerchantPrices.PaidFor(BuyCost);

    public int GetUpgradeGoldCost() => Math.Max(1, (int)MathF.Floor(Values.gearUpgradeCostMult * GetMerchantBuyCost()));

    public int GetPerkRerollGemCost() => 0;

    /// <summary>Pieces without attack and defence can't be upgraded.</summary>
    int MostUpgrades => Growth > 0 && GearDef.atk + GearDef.matk + GearDef.def + GearDef.mdef > 0 ? Values.maxGearUpgradeCount : 0;

    public bool CanUpgrade() => level < Values.gearUpgradeDefs.maxLevel && upgradeLevel < MostUpgrades;

    public void SetFromMerchantShop() => inMerchantShop = true;

    public bool InMerchantShop() => inMerchantShop;
}
