namespace Emberway;

/// <summary>The counters of the chest minigame, which are passed to the HUD every step.</summary>
public struct ChooseChestGameInfo
{
    /// <summary>The actual health. It changes with the tap, before the chest shows its content.</summary>
    public int health;
    public int score;

    /// <summary>Starts at 1.</summary>
    public int round;
    public int bestScore;

    /// <summary>The number of coins found in this round; also the index of the tray for the next coin.</summary>
    public int coinsCollected;
    public ChooseChestState state;

    /// <summary>A bonus heart has appeared; there is at most one per round.</summary>
    public bool spawnedHeart;

    /// <summary>The number of tapped chests that are still opening.</summary>
    public int numChestsOpening;

    /// <summary>True while no bomb has been found in this round.</summary>
    public bool perfectRound;

    /// <summary>The number of full hearts on the screen. It follows <see cref="health"/> when the chest has shown its content.</summary>
    public int uiDisplayHealth;
}
