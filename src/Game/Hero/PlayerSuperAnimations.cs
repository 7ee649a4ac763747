/*
 * Numbers the super form's attacks, with 0 for none.
 */
namespace Emberway;

public enum PlayerSuperAnimations
{
    None = 0,
    WarriorAttack = 1,
    WarriorAttack2 = 2,
}
