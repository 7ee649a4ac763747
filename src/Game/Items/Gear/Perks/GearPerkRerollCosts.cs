namespace Emberway;

public class GearPerkRerollCosts
{
    public int basicGemCost;
    public int magicalGemCost;
    public int rareGemCost;
    public int mythicGemCost;
    public int legendaryGemCost;
}
