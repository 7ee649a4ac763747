namespace Emberway;

public class MonsterMasteryKill
{
    public MonsterRarity rarity;
    public int killsTier1;
    public int killsTier2;
    public int killsTier3;
}
