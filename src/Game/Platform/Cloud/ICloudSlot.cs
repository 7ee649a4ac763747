namespace Emberway;

/// <summary>The player's one place in the cloud. Its answer may take its time, or never come.</summary>
public interface ICloudSlot
{
    /// <summary>Whether it can be seen at a glance that nothing is there.</summary>
    bool IsEmpty { get; }

    /// <param name="answer">The copy, or none when there is none.</param>
    void Read(Action<CloudCopy?> answer);

    /// <param name="keepOld">The copy that is there is somebody's whole game: it may not get lost.</param>
    void Write(CloudCopy copy, bool keepOld);
}
