namespace Emberway.Engine;

/// <summary>Used when there is no sound. Sources keep their own time, so the game behaves the same.</summary>
public sealed class SilentSound : ISoundDevice
{
    public void Start(int voice, AudioClip clip, float volume, float pitch, bool loop) { }

    public void Change(int voice, float volume, float pitch, bool loop) { }

    public void Stop(int voice) { }
}
