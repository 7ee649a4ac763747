namespace Emberway;

/// <summary>How the hero was revived.</summary>
public enum ReviveType
{
    FreeRevive = 0,
    AutoLife = 1,
    WatchedAd = 2,
    UsedItem = 3,
    PaidGem = 4,
    GaurdianAngel = 5,
    NotYet = 6,
}
