/*
 * Selects which problem PopupGemsAdOrLeave offers to solve: an empty pond or a broken rod.
 */
namespace Emberway;

public enum GemsAdOrLeaveRequestType
{
    RestockNook = 0,
    RepairRod = 1,
}
