namespace Emberway;

public class SoundFXDef
{
    AudioClip?[] loadedClips = [];

    public SoundFXType type;
    public List<string> clipPaths = [];
    public float volume = 1;
    public float pitch = 1;
    public float pitchVariance;

    /// <summary>Seconds after the last start during which further requests are dropped.</summary>
    public float minimumTimeSinceLastPlay;

    public bool disable;

    public bool HasClips() => clipPaths is { Count: > 0 };

    /// <summary>A random clip of the sound, loaded; null when it can't be read.</summary>
    public AudioClip? GetClip()
    {
        if (!HasClips())
            return null;
        if (loadedClips.Length != clipPaths.Count)
            loadedClips = new AudioClip?[clipPaths.Count];
        var index = clipPaths.RandomIndex();
        var clip = loadedClips[index] ??= Game.LoadRes<AudioClip>(clipPaths[index]);
        clip?.Load();
        return clip?.State == AudioClipState.Loaded ? clip : null;
    }

    public override string ToString() => $"{type} (Clips: {(HasClips() ? clipPaths[0] : "NA")})";
}
