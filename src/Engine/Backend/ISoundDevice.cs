namespace Emberway.Engine;

/// <summary>Plays what sound sources tell it. Time, length and "is playing" are the sources' own, so silence works the same.</summary>
public interface ISoundDevice
{
    /// <summary>A voice plays one clip at a time; starting again replaces it.</summary>
    void Start(int voice, AudioClip clip, float volume, float pitch, bool loop, float from);

    void Change(int voice, float volume, float pitch);

    void Stop(int voice);

    /// <summary>Called once a drawn frame.</summary>
    void Update();
}
