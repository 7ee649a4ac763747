/*
 * Measures what a player would hear while the scripted player goes through several modes. An Ear
 * takes the place of the sound device and passes the game's sound commands to two mixers, one for
 * everything and one for the music. After each step of the session both mixers produce the samples
 * of that step, whose squares are summed up, and the test finally compares the sums. The mixers,
 * the buffer and the step length must agree on one rate, or sound and game would drift apart.
 */
using Emberway.Engine;
using Emberway.Pilot;

namespace Emberway.Tests.Plays;

/// <summary>The sound that a player hears, mixed by the game's own mixer.</summary>
public sealed class MixTests
{
    const int Rate = 12_000;

    /// <summary>Mixes all sounds, and the music separately as well.</summary>
    sealed class Ear : ISoundDevice
    {
        public readonly Mixer All = new(Rate);
        public readonly Mixer Music = new(Rate);

        public void Start(int voice, AudioClip clip, float volume, float pitch, bool loop)
        {
            All.Start(voice, clip, volume, pitch, loop);
            // The path of the clip decides what is music. Effects never start in the second mixer.
            if (Resources.PathOf(clip)!.StartsWith("Audio/music", StringComparison.Ordinal))
                Music.Start(voice, clip, volume, pitch, loop);
        }

        public void Change(int voice, float volume, float pitch, bool loop)
        {
            All.Change(voice, volume, pitch, loop);
            // Changes and stops are passed on for effects as well, so the music mixer also gets
            // numbers of voices that it never started.
            Music.Change(voice, volume, pitch, loop);
        }

        public void Stop(int voice)
        {
            All.Stop(voice);
            Music.Stop(voice);
        }
    }

    static readonly Dictionary<string, Action<Session>> modes = new()
    {
        // Long enough to reach the crowds of monsters in the third area.
        ["a new player's fights"] = session => new Life(session, Skill.Novice).Play(TimeSpan.FromMinutes(9)),
        ["a dungeon"] = session =>
        {
            Guest.Become(CharacterClass.Mage, 20);
            PlayerManager.DiscoverDungeon(DungeonId.ForestTemple, null);
            SideModes.LaunchDungeon(DungeonId.ForestTemple);
            session.Expect("The dungeon", () => Eyes.IsOnRoad, 20);
            new Fighter(session, Skill.Decent).Run();
        },
        ["archery"] = session => PlayMinigame(session, 0),
        ["the chests"] = session => PlayMinigame(session, 1),
        ["the mine"] = session => PlayMinigame(session, 2),
        ["a pond"] = session => Pond.Play(session, nook: 0, casts: 8, careful: true, KeyItemTypes.WoodenRod),
        ["a raid"] = session =>
        {
            Guest.Become(CharacterClass.Warrior, 14);
            // The loop has no body because only the climb itself matters, and it goes on as its
            // floors are enumerated.
            foreach (var _ in new Fairgoer(session).Climb(Skill.Decent, 3)) { }
        },
    };

    public static TheoryData<string> Modes => [.. modes.Keys];

    static void PlayMinigame(Session session, int id)
    {
        // The hero has to be on a road before he enters a minigame.
        new Walker(session).SetOut(new Road(1));
        SideModes.EnterMinigame(id);
        session.Expect("The game", () => Game.currentMinigame is not null, 30);
        new Fighter(session, Skill.Decent).Run(90);
    }

    [Theory]
    [MemberData(nameof(Modes))]
    public void Sound_effects_are_louder_than_the_music_without_overloading_the_mixer(string mode)
    {
        using var session = new Session(1);
        // A new player's fights begin with the fresh session itself. The comparison relies on that
        // entry being the first in the dictionary.
        if (mode != modes.Keys.First())
            new Walker(session).GoHome();
        var ear = new Ear();
        SoundSource.Device = ear;
        // Two channels for each moment of a step. A step of 0.02 s, for example, would need 240
        // pairs, which are 480 numbers.
        var heard = new float[2 * (int)MathF.Round(Rate * Clock.StepLength)];
        var (all, music, steps, pressed, mostVoices) = (0.0, 0.0, 0, 0, 0);
        session.Stepped += () =>
        {
            // The music goes into the shared buffer first, and its power is taken before the full
            // mix overwrites it. Both mixers are filled even when the game isn't playing, so that
            // their sounds move on with the time; only the counting is skipped.
            ear.Music.Fill(heard);
            var power = heard.Sum(sample => sample * sample);
            ear.All.Fill(heard);
            if (Game.state != GameState.Playing)
                return;
            (all, music, steps) = (all + heard.Sum(sample => sample * sample), music + power, steps + 1);
            // A step counts once, however many of its samples come close to the limit of 1.
            pressed += heard.Any(sample => Math.Abs(sample) > 0.95f) ? 1 : 0;
            mostVoices = Math.Max(mostVoices, ear.All.Playing);
        };

        modes[mode](session);

        // These are shares of power: music and effects of equal strength give about 0.5. If
        // nothing was heard, 0 / 0 is NaN, which is outside the range and fails too.
        Assert.InRange(music / all, 0.1, 0.55);
        // The division is between integers: 10,000 steps allow at most 19 pressed ones, and a play
        // of fewer than 500 steps fails in any case.
        Assert.True(pressed < steps / 500, $"{pressed} of {steps} steps were pressed flat, with up to {mostVoices} voices");
    }
}
