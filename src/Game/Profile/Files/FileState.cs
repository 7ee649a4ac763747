namespace Emberway;

public enum FileState
{
    Missing,
    Good,

    /// <summary>The file was damaged; the last good copy took its place.</summary>
    Restored,

    /// <summary>Neither the file nor a copy of it could be read. It was set aside.</summary>
    Damaged,
}
