namespace Emberway;

public enum StateManagerState
{
    /// <summary>None: the manager chooses states and decisions as usual.</summary>
    None = 0,
    StartTransition = 1,
    EndTransition = 2,
}
