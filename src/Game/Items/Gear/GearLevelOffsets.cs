/*
 * Pairs a level offset with the chance that belongs to it.
 */
namespace Emberway;

public class GearLevelOffsets
{
    public int levelOffset;
    public int chance;
}
