/*
 * Names the phases of an emberprint: dark, glowing while the hero is near, or printed.
 */
namespace Emberway;

public enum EmberprintState
{
    Disabled = 0,
    Active = 1,
    Printed = 2,
}
