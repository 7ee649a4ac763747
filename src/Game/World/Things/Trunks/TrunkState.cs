namespace Emberway;

public enum TrunkState
{
    Idle = 0,
    Opening = 1,
    CanRecieveItems = 2,
    Closed = 3,
}
