/*
 * Says whom a trigger action aims at, or that it aims at a place on the screen.
 */
namespace Emberway;

public enum ActionTargetType
{
    Self = 0,
    RandomMonsters = 1,
    ClosestMonsters = 2,
    RandomPlayers = 3,
    ClosestPlayers = 4,
    RelativeScreenPosition = 5,
}
