namespace Emberway.Pilot;

public enum RunEnd
{
    Finished,
    Fallen,

    /// <summary>The player quit the run.</summary>
    Left,
}
