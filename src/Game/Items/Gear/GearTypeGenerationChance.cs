namespace Emberway;

public partial class GearTypeGenerationChance
{
    public GearType gearType;
    public int chance;
}
