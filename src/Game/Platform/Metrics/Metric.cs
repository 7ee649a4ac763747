namespace Emberway;

/// <summary>A number or text in the game's metrics.</summary>
public abstract class Metric
{
    /// <summary>
    /// True when the value has changed since it was last sent. Saved with the value, so that changes are still sent after a restart.
    /// </summary>
    public bool dirty;

    /// <summary>The value as it is sent.</summary>
    public abstract string Text { get; }

    /// <summary>Resets the value. This doesn't count as a change.</summary>
    public abstract void Clear();
}
