namespace Emberway;

/// <summary>A save as it lies in the cloud: the very text of the save file, and how long had been played.</summary>
public sealed record CloudCopy(byte[] Data, TimeSpan PlayedTime)
{
    public string Description => $"Saved Game Playtime: {PlayedTime:c}";
}
