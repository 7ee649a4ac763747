namespace Emberway.Engine;

/// <summary>A sound by path and length. The length is known at once; the samples are the device's business.</summary>
public sealed class AudioClip(string name, string file, float length)
{
    public string Name { get; } = name;

    public string File { get; } = file;

    public float Length { get; } = length;

    /// <summary>What the device keeps for it.</summary>
    public object? Handle { get; set; }
}
