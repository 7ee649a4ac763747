/*
 * Holds a base value, a growth and a multiplier as plain data, without computing anything.
 */
namespace Emberway;

public class AbilityAttributeDef
{
    public float baseValue;
    public float growth;
    public float attributeMultiplier;
}
