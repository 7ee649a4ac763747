namespace Emberway.Pilot;

public enum KillMoment
{
    /// <summary>At the very step in which the player gets or spends something.</summary>
    Change,

    Any,

    /// <summary>While the save file is being written.</summary>
    Writing,
}
