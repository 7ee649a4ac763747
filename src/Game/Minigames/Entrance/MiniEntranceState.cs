namespace Emberway;

public enum MiniEntranceState
{
    Idle = 0,
    InServerRequest = 1,
    Starting = 2,
    Leaving = 3,
}
