namespace Emberway;

/// <summary>The player's single save slot in the cloud. It may answer late or never.</summary>
public interface ICloudSlot
{
    /// <summary>True when it is known without a request that the slot is empty.</summary>
    bool IsEmpty { get; }

    /// <param name="answer">Receives the copy, or null when there is none.</param>
    void Read(Action<CloudCopy?> answer);

    /// <param name="keepOld">True when the existing copy is a longer game: it must be kept as well.</param>
    void Write(CloudCopy copy, bool keepOld);
}
