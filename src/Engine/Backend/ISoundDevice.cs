namespace Emberway.Engine;

/// <summary>Lets sound sources be heard. Time and "is playing" are the sources' own, so that silence works the same.</summary>
public interface ISoundDevice
{
    /// <summary>A voice plays one clip at a time; starting again replaces it.</summary>
    /// <param name="pitch">The speed of playing: 2 is an octave up and half as long.</param>
    void Start(int voice, AudioClip clip, float volume, float pitch, bool loop);

    void Change(int voice, float volume, float pitch, bool loop);

    void Stop(int voice);
}
