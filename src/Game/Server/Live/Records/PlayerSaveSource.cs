namespace Emberway;

/// <summary>Who wanted the save sent.</summary>
public enum PlayerSaveSource
{
    /// <summary>A support gift.</summary>
    Us = 0,

    /// <summary>The player, who is writing a letter.</summary>
    Support = 1,
}
