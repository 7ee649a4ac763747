namespace Emberway;

public partial class GearLevelOffsets
{
    public int levelOffset;
    public int chance;
}
