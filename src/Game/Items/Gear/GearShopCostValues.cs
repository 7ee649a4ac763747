namespace Emberway;

public partial class GearShopCostValues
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
}
