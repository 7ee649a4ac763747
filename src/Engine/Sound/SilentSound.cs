namespace Emberway.Engine;

/// <summary>Where no sound can be heard. Sources keep their own time, so nobody notices the difference.</summary>
public sealed class SilentSound : ISoundDevice
{
    public void Start(int voice, AudioClip clip, float volume, float pitch, bool loop) { }

    public void Change(int voice, float volume, float pitch, bool loop) { }

    public void Stop(int voice) { }
}
