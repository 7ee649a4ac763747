namespace Emberway;

/// <summary>Areas that are known by name. Any other area is its number.</summary>
public enum Areas
{
    NONE = -1,
    ForgottenCaves = 8,
    VellTown = 22,
}
