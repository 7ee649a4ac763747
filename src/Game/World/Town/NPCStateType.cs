namespace Emberway;

/// <summary>Where a resident of the town currently is.</summary>
public enum NPCStateType
{
    /// <summary>The character has no house.</summary>
    NonResident = -1,

    /// <summary>The resident is still on the road.</summary>
    Closed = 0,
    InTown = 1,
}
