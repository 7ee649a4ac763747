namespace Emberway;

public enum OutpostId
{
    Outpost0 = 0,
    Outpost1 = 1,
    Outpost2 = 2,
    Outpost3 = 3,
    Outpost4 = 4,
    Outpost5 = 5,
    Outpost6 = 6,
    Outpost7 = 7,
}
