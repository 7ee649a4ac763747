/*
 * Keys the definitions in TriggerDefs; the tool needed comes from the definition's enabler.
 */
namespace Emberway;

public enum TriggerStyle
{
    BasicTrigger = 0,
    MegaHammerTrigger = 1,
    BoomerangTrigger = 2,
    BoomerangMonsterTrigger = 3,
}
