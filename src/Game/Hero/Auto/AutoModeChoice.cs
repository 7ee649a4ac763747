/*
 * Names what automatic play can do. Count sizes AutoModeDef's buffer, so it must stay above the
 * other values.
 */
namespace Emberway;

public enum AutoModeChoice
{
    None = 0,
    Attack = 1,
    Block = 2,
    AvoidProjectile = 3,
    AvoidObstacle = 4,
    AttackObstacle = 5,
    CastAbility = 6,
    UseTool = 7,
    UseItem = 8,
    StartSuper = 9,
    MoveTowardsPickup = 10,
    MoveTowardsSwitch = 11,
    AttackBreakable = 12,
    Count = 13,
}
