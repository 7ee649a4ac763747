namespace Emberway;

/// <summary>Areas that code refers to by name. All others are only known by their number.</summary>
public enum Areas
{
    NONE = -1,
    ForgottenCaves = 8,
    VellTown = 22,
}
