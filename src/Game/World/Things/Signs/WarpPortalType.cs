/*
 * Keys the portal definitions in WarpPortalDefs; there is one kind.
 */
namespace Emberway;

public enum WarpPortalType
{
    BasicPortal = 0,
}
