/*
 * Says what follows an act; CutScene.Faults reports Goto and SuspendScene when gotoAct doesn't
 * exist.
 */
namespace Emberway;

public enum ActEndAction
{
    Continue = 0,
    Goto = 1,
    EndScene = 2,
    SuspendScene = 3,
}
