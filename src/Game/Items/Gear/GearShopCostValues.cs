namespace Emberway;

public class GearShopCostValues
{
    public float gearCostRandMod = 10;
    public float gearLvGrowth = 15;
    public float gearBasicMult = 1;
    public float gearMagicalMult = 2;
    public float gearRareMult = 3;
    public float gearMythicMult = 6;
    public float gearLegendaryMult = 10;
    public float sellRate = 20;
    public int goldPerGem = 50;

    public float GetRarityMult(Rarity rarity) =>
        rarity switch
        {
            Rarity.Basic => gearBasicMult,
            Rarity.Magical => gearMagicalMult,
            Rarity.Rare => gearRareMult,
            Rarity.Mythic => gearMythicMult,
            Rarity.Legendary => gearLegendaryMult,
            _ => 1,
        };
}
