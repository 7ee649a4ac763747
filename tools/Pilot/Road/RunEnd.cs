namespace Emberway.Pilot;

public enum RunEnd
{
    Finished,
    Fallen,

    /// <summary>By the player's own wish.</summary>
    Left,
}
