namespace Emberway;

public partial class GearUpgradeDef
{
    public Rarity rarity;
    public int baseGold;
    public float growthGold;
}
