namespace Emberway;

/// <summary>A save in the cloud: the exact bytes of the save file, and the time played.</summary>
public sealed record CloudCopy(byte[] Data, TimeSpan PlayedTime)
{
    public string Description => $"Saved Game Playtime: {PlayedTime:c}";
}
