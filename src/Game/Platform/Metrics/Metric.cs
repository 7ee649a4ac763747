namespace Emberway;

/// <summary>One number or text that the game counts about itself.</summary>
public abstract class Metric
{
    /// <summary>Changed since it was last sent; kept with the value, so that nothing goes unsent over a restart.</summary>
    public bool dirty;
}
