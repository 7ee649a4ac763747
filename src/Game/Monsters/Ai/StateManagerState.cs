namespace Emberway;

public enum StateManagerState
{
    /// <summary>Choosing, deciding and doing.</summary>
    None = 0,
    StartTransition = 1,
    EndTransition = 2,
}
