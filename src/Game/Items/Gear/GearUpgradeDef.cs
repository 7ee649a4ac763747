namespace Emberway;

public class GearUpgradeDef
{
    public Rarity rarity;
    public int baseGold;
    public float growthGold;
}
