namespace Emberway;

/// <summary>The whole content of the save file.</summary>
public sealed class PlatformSaveData
{
    public const int CURRENT_SAVEDATA_VERSION = 1;

    public string guid = "";
    public bool autoLogIn;
    public int version = CURRENT_SAVEDATA_VERSION;
    public bool finishedTutorial;
    public PlayerData playerData = new();

    /// <summary>Grows with each save. It tells which of two copies is newer, which the clock can't: the player may set it back.</summary>
    public long saveNumber;

    /// <summary>
    /// The number of the save that lay in the file when this one was written, or 0 when that isn't known. If another one lies there now, the player has
    /// put it there.
    /// </summary>
    public long follows;
}
