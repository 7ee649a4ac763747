using Emberway.Engine;

namespace Emberway.Tests.Forge;

public sealed class RecordingTests : IDisposable
{
    public RecordingTests()
    {
        EngineAssets.Register();
        EngineAssets.AddGameFolders();
    }

    public void Dispose()
    {
        Launcher.Stop();
    }

    static IEnumerable<AudioClip> Clips(string folder)
    {
        foreach (var clip in Resources.LoadAll<AudioClip>(folder))
        {
            clip.Load();
            yield return clip;
            clip.Dispose();
        }
    }

    /// <summary>How abruptly the waveform changes direction at a sample: a click changes far more than the samples around it.</summary>
    static int Turn(ReadOnlySpan<short> samples, int channels, int frame)
    {
        var frames = samples.Length / channels;
        int At(ReadOnlySpan<short> all, int place) => all[(place + frames) % frames * channels];
        return Math.Abs(At(samples, frame - 1) - 2 * At(samples, frame) + At(samples, frame + 1));
    }

    [Fact]
    public void Music_and_sound_loops_repeat_without_a_click()
    {
        foreach (var clip in Clips("Audio/music").Concat(Clips("Audio/fx").Where(clip => clip.Name.EndsWith("_loop", StringComparison.Ordinal))))
        {
            var channels = clip.Wave.Channels;
            var joint = Math.Max(Turn(clip.Samples, channels, -1), Turn(clip.Samples, channels, 0));
            var usual = new List<int>();
            for (var frame = 1; frame < clip.Wave.Frames - 1; frame += 7)
                usual.Add(Turn(clip.Samples, channels, frame));
            usual.Sort();
            Assert.True(joint <= usual[usual.Count * 999 / 1000] + 40, $"{clip.Name} clicks where it begins again");
        }
    }

    [Fact]
    public void Recordings_are_neither_clipped_nor_silent()
    {
        foreach (var clip in Clips("Audio/music").Concat(Clips("Audio/fx")))
        {
            var highest = 0;
            foreach (var sample in clip.Samples)
                highest = Math.Max(highest, Math.Abs((int)sample));
            Assert.True(highest is > 3000 and < 31000, $"{clip.Name} rises to {highest}");
        }
    }

    [Fact]
    public void Every_sound_sequence_and_track_has_its_files()
    {
        var data = Game.Def.audioData;
        var unheard = Enum.GetValues<SoundFXType>()
            .Where(type => type is not (SoundFXType.None or SoundFXType.REMOVED_FishingCastingLoop) && !data.soundFx.ContainsKey(type))
            .Select(type => $"{type}")
            .Concat(
                data.soundFXData.SelectMany(sound => sound.clipPaths)
                    .Concat(data.musicData.Select(track => track.clipPath))
                    .Distinct()
                    .Where(path => Resources.Load<AudioClip>(path) is null)
            )
            .Concat(data.soundFXData.Where(sound => sound.clipPaths.Count == 0).Select(sound => $"{sound.type}"))
            .Concat(
                Enum.GetValues<MusicType>()
                    .Where(type => type is not (MusicType.NONE or MusicType.COUNT) && !data.music.ContainsKey(type))
                    .Select(type => $"{type}")
            )
            .Concat(
                Enum.GetValues<SoundSequenceType>()
                    .Where(type => type is not (SoundSequenceType.None or SoundSequenceType.Count) && !data.sequence.ContainsKey(type))
                    .Select(type => $"{type}")
            )
            .Concat(
                data.soundSequenceData.SelectMany(sequence => sequence.soundList)
                    .Where(sound => !data.soundFx.ContainsKey(sound.sound))
                    .Select(sound => $"{sound.sound}")
            );
        Assert.Empty(unheard);
    }
}
