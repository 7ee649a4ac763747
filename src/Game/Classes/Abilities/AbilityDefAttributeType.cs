/*
 * Names one of three attributes, or None, which is the default value.
 */
namespace Emberway;

public enum AbilityDefAttributeType
{
    None = 0,
    STR = 1,
    INT = 2,
    DEX = 3,
}
