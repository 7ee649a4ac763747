namespace Emberway;

public enum FileState
{
    Missing,
    Good,

    /// <summary>The file was damaged and was replaced by the last good copy.</summary>
    Restored,

    /// <summary>Neither the file nor any copy could be read. The file was moved aside.</summary>
    Damaged,
}
