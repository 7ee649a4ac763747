namespace Emberway;

public enum FishSize
{
    Large = 0,
    Medium = 1,
    Small = 2,
    Tiny = 3,
}
