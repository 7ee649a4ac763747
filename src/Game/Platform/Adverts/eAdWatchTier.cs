namespace Emberway;

/// <summary>How often the player has chosen to watch adverts recently.</summary>
public enum eAdWatchTier
{
    Tier3_Watcher = 2,
    Tier4_NewPlayer = 3,
    Tier5_Dud = 4,
}
