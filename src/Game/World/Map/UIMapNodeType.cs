namespace Emberway;

public enum UIMapNodeType
{
    Area = 0,
    Trunk = 1,
    Emberprint = 2,
    QueenTent = 3,
    VellTown = 4,
    Outpost = 5,
}
