/*
 * Names the kinds of footstep by fixed numbers, 0 being none.
 */
namespace Emberway;

public enum FootStepType
{
    None = 0,
    Dust = 1,
    Shadow = 2,
    Liquid = 3,
}
