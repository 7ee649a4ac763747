namespace Emberway;

public class GearPerkTierUnlockValues
{
    public GearPerkUnlockTypes unlockingType;
    public float BasicValue;
    public float MagicValue;
    public float RareValue;
    public float MythicValue;
    public float LegendaryValue;
}
