namespace Emberway.Engine;

/// <summary>Plays sound sources. Time and "is playing" are kept by the sources themselves, so that they also work without sound.</summary>
public interface ISoundDevice
{
    /// <summary>A voice plays one clip at a time; starting again replaces it.</summary>
    /// <param name="pitch">The playback speed: 2 is an octave higher and half as long.</param>
    void Start(int voice, AudioClip clip, float volume, float pitch, bool loop);

    void Change(int voice, float volume, float pitch, bool loop);

    void Stop(int voice);
}
