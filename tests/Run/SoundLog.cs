using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>A sound device that notes the name of each recording when it begins.</summary>
public sealed class SoundLog : ISoundDevice
{
    public List<string> Begun { get; } = [];

    public void Start(int voice, AudioClip clip, float volume, float pitch, bool loop) => Begun.Add(Path.GetFileName(clip.Name));

    public void Change(int voice, float volume, float pitch, bool loop) { }

    public void Stop(int voice) { }
}
