namespace Emberway;

public enum TipState
{
    NotSeen = 0,
    Seen = 1,
}
