namespace Emberway;

public class IAPShopGearSlotTypeWeight
{
    public GearType gearType;
    public int weight;
}
