/*
 * Values for the stackingType of a status effect definition, with explicit numbers.
 */
namespace Emberway;

public enum StatusEffectStackingType
{
    ResetDurationChooseHighestLevel = 0,
    Stacking = 1,
    Count = 2,
}
