namespace Emberway;

public class GearTypeGenerationChance
{
    public GearType gearType;
    public int chance;
}
