namespace Emberway;

/// <summary>Who has requested that the save be sent.</summary>
public enum PlayerSaveSource
{
    /// <summary>Support, by means of a gift.</summary>
    Us = 0,

    /// <summary>The player, who is writing to support.</summary>
    Support = 1,
}
