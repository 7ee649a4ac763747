namespace Emberway;

/// <summary>Where somebody who has a house in the town is.</summary>
public enum NPCStateType
{
    /// <summary>There is no such house.</summary>
    NonResident = -1,

    /// <summary>Still on the road.</summary>
    Closed = 0,
    InTown = 1,
}
