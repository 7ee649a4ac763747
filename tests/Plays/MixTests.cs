using Emberway.Engine;
using Emberway.Pilot;

namespace Emberway.Tests.Plays;

/// <summary>What a player hears, through the game's own mixer.</summary>
public sealed class MixTests
{
    const int Rate = 12_000;

    /// <summary>Mixes everything, and the music once more by itself.</summary>
    sealed class Ear : ISoundDevice
    {
        public readonly Mixer All = new(Rate);
        public readonly Mixer Music = new(Rate);

        public void Start(int voice, AudioClip clip, float volume, float pitch, bool loop)
        {
            All.Start(voice, clip, volume, pitch, loop);
            if (Resources.PathOf(clip)!.StartsWith("Audio/music"))
                Music.Start(voice, clip, volume, pitch, loop);
        }

        public void Change(int voice, float volume, float pitch, bool loop)
        {
            All.Change(voice, volume, pitch, loop);
            Music.Change(voice, volume, pitch, loop);
        }

        public void Stop(int voice)
        {
            All.Stop(voice);
            Music.Stop(voice);
        }
    }

    [Fact]
    public void Fights_are_heard_above_the_music_and_leave_the_mixer_room()
    {
        using var session = new Session(1);
        var ear = new Ear();
        SoundSource.Device = ear;
        var heard = new float[2 * (int)MathF.Round(Rate * Clock.StepLength)];
        var (all, music, steps, pressed, mostVoices) = (0.0, 0.0, 0, 0, 0);
        session.Stepped += () =>
        {
            ear.Music.Fill(heard);
            var power = heard.Sum(sample => sample * sample);
            ear.All.Fill(heard);
            if (Game.state != GameState.Playing)
                return;
            (all, music, steps) = (all + heard.Sum(sample => sample * sample), music + power, steps + 1);
            pressed += heard.Any(sample => Math.Abs(sample) > 0.95f) ? 1 : 0;
            mostVoices = Math.Max(mostVoices, ear.All.Playing);
        };

        // Long enough to meet the swarms of the third area.
        new Life(session, Skill.Novice).Play(TimeSpan.FromMinutes(9));

        Assert.InRange(music / all, 0.1, 0.55);
        Assert.True(pressed < steps / 500, $"{pressed} of {steps} steps were pressed flat, with up to {mostVoices} voices");
    }
}
