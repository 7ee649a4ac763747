namespace Emberway;

/// <summary>How willing the player has been to watch adverts lately.</summary>
public enum eAdWatchTier
{
    Tier3_Watcher = 2,
    Tier4_NewPlayer = 3,
    Tier5_Dud = 4,
}
