namespace Emberway;

/// <summary>One number or text that the game counts about itself.</summary>
public abstract class Metric
{
    /// <summary>Changed since it was last sent; kept with the value, so that nothing goes unsent over a restart.</summary>
    public bool dirty;

    /// <summary>The value as it is sent.</summary>
    public abstract string Text { get; }

    /// <summary>Back to nothing, which is no change that anybody has to hear of.</summary>
    public abstract void Clear();
}
