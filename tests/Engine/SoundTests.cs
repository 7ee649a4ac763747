using Emberway.Engine;

namespace Emberway.Tests.Engine;

public sealed class SoundTests : IDisposable
{
    readonly string file = Path.GetTempFileName();
    readonly SoundSource source = new SceneObject("Sound").Add<SoundSource>();

    public void Dispose()
    {
        EngineState.Reset();
        File.Delete(file);
    }

    AudioClip Clip(int samples, short value = 16384, int rate = 6000)
    {
        Waves.Write(file, [.. Enumerable.Repeat(value, samples)], rate);
        return new AudioClip("clip", file);
    }

    int StepsPlaying()
    {
        var steps = 0;
        for (; source.IsPlaying && steps < 1000; steps++)
            SoundSource.Advance(Clock.StepLength);
        return steps;
    }

    [Theory]
    [InlineData(0, 1, 30)]
    [InlineData(0.25f, 1, 45)]
    [InlineData(0, 2, 15)]
    [InlineData(0, 0.5f, 60)]
    public void A_sound_source_plays_for_delay_and_clip_length(float delay, float pitch, int steps)
    {
        source.Clip = Clip(3000);
        source.Pitch = pitch;
        source.PlayDelayed(delay);
        Assert.True(source.IsPlaying);
        Assert.InRange(StepsPlaying(), steps, steps + 1);
        Assert.Equal(0, source.Time);
    }

    [Fact]
    public void A_looping_sound_ends_only_when_stopped_disabled_or_given_another_clip()
    {
        Action[] ends = [source.Stop, () => source.Enabled = false, () => source.Clip = null, () => source.Object.SetActive(false)];
        foreach (var end in ends)
        {
            source.Object.SetActive(true);
            source.Enabled = true;
            source.Clip = Clip(300);
            source.Loop = true;
            source.Play();
            Assert.Equal(1000, StepsPlaying());
            end();
            Assert.False(source.IsPlaying);
        }
    }

    [Fact]
    public void A_sound_with_a_missing_file_does_not_play()
    {
        source.Clip = Clip(300);
        File.Delete(file);
        source.Play();
        Assert.Equal((false, AudioClipState.Failed), (source.IsPlaying, source.Clip!.State));
    }

    [Fact]
    public void Sound_output_follows_volume_pitch_and_clip_end()
    {
        var mixer = new Mixer(6000);
        SoundSource.Device = mixer;
        source.Clip = Clip(1000);
        source.Volume = 0.5f;
        source.Pitch = 2;
        source.Play();
        var heard = new float[2000];
        mixer.Fill(heard);
        Assert.All(heard[..1000], sample => Assert.Equal(0.25f, sample, 0.001f));
        Assert.All(heard[1000..], sample => Assert.Equal(0, sample));
        Assert.Equal(0, mixer.Playing);
    }

    [Fact]
    public void Sound_output_follows_the_volume_of_its_mixer_group()
    {
        var speakers = new Mixer(6000);
        SoundSource.Device = speakers;
        var volumes = new AudioMixer();
        source.Output = (volumes, "crowd");
        source.Clip = Clip(6000);
        source.Play();
        Assert.Equal((0.5f, 1), (Loudness(), volumes.GetVolumeLinear("crowd")));
        volumes.SetVolumeLinear("crowd", 0.5f);
        Assert.Equal(0.25f, Loudness(), 0.001f);
        Assert.Equal(0.5f, volumes.GetVolumeLinear("crowd"), 0.001f);
        volumes.SetVolumeLinear("crowd", 0);
        Assert.Equal(0, Loudness(), 0.001f);

        float Loudness()
        {
            var heard = new float[1000];
            speakers.Fill(heard);
            return heard[^1];
        }
    }

    [Fact]
    public void Long_sounds_are_streamed_from_their_file()
    {
        var mixer = new Mixer(6000);
        SoundSource.Device = mixer;
        source.Clip = Clip(2000, 16384, 100);
        source.Play();
        var heard = new float[2000];
        mixer.Fill(heard);
        Assert.All(heard, sample => Assert.Equal(0.5f, sample, 0.001f));
        source.Clip.Dispose();
        mixer.Fill(heard);
        Assert.All(heard, sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void A_stopped_sound_fades_without_a_click_and_many_sounds_do_not_clip()
    {
        var mixer = new Mixer(6000);
        SoundSource.Device = mixer;
        source.Clip = Clip(5000, 32767);
        source.Loop = true;
        source.Play();
        source.Stop();
        var heard = new float[2000];
        mixer.Fill(heard);
        Assert.All(heard.Skip(2).Zip(heard), pair => Assert.InRange(pair.Second - pair.First, 0, 0.01f));
        Assert.Equal((0, 0), (heard[^1], mixer.Playing));

        for (var i = 0; i < 24; i++)
            mixer.Start(i, source.Clip, 1, 1, true);
        mixer.Fill(heard);
        Assert.All(heard, sample => Assert.InRange(sample, 0.9f, 1));
    }
}
