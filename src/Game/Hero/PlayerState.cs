/*
 * Numbers the states that the hero can be in.
 */
namespace Emberway;

public enum PlayerState
{
    Alive = 0,
    Dying = 1,
    Dead = 2,
    DeadWait = 3,
    SwitchingLanes = 4,
    RidingMinecart = 5,
    TutorialDying = 6,
}
