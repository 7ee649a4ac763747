namespace Emberway.Pilot;

public enum KillMoment
{
    /// <summary>The very step on which the player gets or spends something.</summary>
    Change,

    Any,

    /// <summary>While the save is being written.</summary>
    Writing,
}
