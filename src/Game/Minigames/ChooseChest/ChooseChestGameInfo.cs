namespace Emberway;

/// <summary>The counters of a game of chests. The HUD gets them every step.</summary>
public struct ChooseChestGameInfo
{
    /// <summary>By the rules: it changes with the tap, not with what the tap shows.</summary>
    public int health;
    public int score;

    /// <summary>From 1.</summary>
    public int round;
    public int bestScore;

    /// <summary>In this round; also the cushion on which the next coin will lie.</summary>
    public int coinsCollected;
    public ChooseChestState state;

    /// <summary>A round gives one bonus heart at most.</summary>
    public bool spawnedHeart;

    /// <summary>Chests that were tapped and haven't shown all yet.</summary>
    public int numChestsOpening;

    /// <summary>No bomb so far in this round.</summary>
    public bool perfectRound;

    /// <summary>The hearts that are seen full: they follow <see cref="health"/> when the chest has shown its content.</summary>
    public int uiDisplayHealth;
}
