namespace Emberway;

/// <summary>The part of the game that the player is in.</summary>
public enum GameFocus
{
    MainMenu = 0,
    AdventureMode = 1,
    Credits = 2,
    TownNode = 3,
}
