namespace Emberway;

public enum ChestState
{
    Locked = 0,
    Unlocking = 1,
    Unlocked = 2,
}
