/*
 * Pairs one primary display attribute with its base value.
 */
namespace Emberway;

public class AccessoryBaseStats
{
    public GearPrimaryDisplayAttrib attribute;
    public float baseValue;
}
