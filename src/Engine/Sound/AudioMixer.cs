namespace Emberway.Engine;

/// <summary>Volumes by name, in decibels, for the sources that are led through them.</summary>
public sealed class AudioMixer
{
    readonly Dictionary<string, float> volumes = [];

    /// <summary>False, and as loud as it was recorded, for a name that was never set.</summary>
    public bool GetFloat(string name, out float decibels) => volumes.TryGetValue(name, out decibels);

    /// <summary>What plays already follows.</summary>
    public void SetFloat(string name, float decibels)
    {
        volumes[name] = decibels;
        SoundSource.FollowMixer(this);
    }

    internal float Gain(string name) => GetFloat(name, out var decibels) ? MathF.Pow(10, decibels / 20) : 1;
}
