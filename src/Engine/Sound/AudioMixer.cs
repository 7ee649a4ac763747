namespace Emberway.Engine;

/// <summary>Named volumes in decibels for the sound sources that use them.</summary>
public sealed class AudioMixer
{
    readonly Dictionary<string, float> volumes = [];

    /// <summary>Returns false, with 0 decibels, for a name that was never set.</summary>
    public bool GetFloat(string name, out float decibels) => volumes.TryGetValue(name, out decibels);

    /// <summary>Also affects sounds that are already playing.</summary>
    public void SetFloat(string name, float decibels)
    {
        volumes[name] = decibels;
        SoundSource.FollowMixer(this);
    }

    internal float Gain(string name) => GetFloat(name, out var decibels) ? MathF.Pow(10, decibels / 20) : 1;
}
