/*
 * Numbers the four animation levels a combo phase can ask for, from 0.
 */
namespace Emberway;

public enum ComboAttackAnim
{
    LvlOne = 0,
    LvlTwo = 1,
    LvlThree = 2,
    LvlFour = 3,
}
