namespace Emberway;

/// <summary>What the player is looking at.</summary>
public enum GameFocus
{
    MainMenu = 0,
    AdventureMode = 1,
    Credits = 2,
    TownNode = 3,
}
