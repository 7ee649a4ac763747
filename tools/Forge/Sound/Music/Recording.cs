namespace Emberway.Forge;

/// <summary>
/// Mixes the notes into a loop: what still sounds at the end, reverberation included, is mixed into the beginning, so that the loop is seamless.
/// </summary>
public sealed class Recording
{
    public const int Rate = 32000;

    /// <summary>At both sample rates, a hundredth of a second is a whole number of samples.</summary>
    const int Grain = Sound.Rate / 100;

    /// <summary>Frequencies above this are raised a little, which helps small speakers.</summary>
    const double Bright = 1900;

    /// <summary>The loudness of the music in decibels: lower than the effects, so that they can be heard in a crowded fight.</summary>
    const double Level = -22;
    const double Peak = 0.4;
    readonly List<Note> notes = [];
    readonly Dictionary<(Func<double, double, int, Sound>, int, double, int), float[]> played = [];
    readonly int length;
    readonly double samplesPerBeat;
    readonly double swing;
    readonly double hallSeconds;

    public Recording(List<Passage> passages, double beatsPerMinute, double swing, double hallSeconds)
    {
        (this.swing, this.hallSeconds) = (swing, hallSeconds);
        var beats = 0;
        foreach (var passage in passages)
        {
            notes.AddRange(passage.Notes.Select(note => note with { Beat = note.Beat + beats }));
            beats += passage.Beats;
        }

        length = (int)Math.Round(beats * 60 / beatsPerMinute * Sound.Rate / Grain) * Grain;
        samplesPerBeat = length / (double)beats;
    }

    public (float[] Left, float[] Right) Loop()
    {
        var (left, right) = Mix();
        return Master.Even(Resampler.Circle(left), Resampler.Circle(right), Rate, Level, Peak);
    }

    /// <summary>Plays the notes once instead of as a loop, for one channel; an empty last bar lets the last notes fade out.</summary>
    public Sound Once()
    {
        var (left, right) = Mix();
        return new Sound([.. left.Zip(right, (a, b) => (a + b) / 2)]);
    }

    (float[] Left, float[] Right) Mix()
    {
        var left = new float[length];
        var right = new float[length];
        var hall = new float[length];
        var dice = new Dice(1);
        foreach (var note in notes)
        {
            // Small random differences in time and strength make the notes sound played by hand.
            var start = (int)(Swung(note.Beat) * samplesPerBeat + dice.Swing() * 0.004 * Sound.Rate);
            var volume = note.Player.Volume * note.Strength * (1 + 0.06 * dice.Swing());
            var (towardsRight, towardsLeft) = Math.SinCos(Math.PI / 4 * (1 + note.Player.Side));
            if (note.Player.Wide)
            {
                Add(left, start, Voice(note, 1), volume);
                Add(right, start, Voice(note, 2), volume);
            }
            else
            {
                Add(left, start, Voice(note, 1), volume * towardsLeft);
                Add(right, start, Voice(note, 1), volume * towardsRight);
            }

            Add(hall, start, Voice(note, 1), volume * note.Player.Hall);
        }

        AddHall(left, right, hall);
        return (left, right);
    }

    double Swung(double beat)
    {
        var half = beat * 2;
        return swing == 0 || Math.Abs(half - Math.Round(half)) > 0.01 || (long)Math.Round(half) % 2 == 0 ? beat : beat + swing;
    }

    float[] Voice(Note note, int side)
    {
        var name = (note.Player.Voice, note.Key, note.Beats, side);
        if (!played.TryGetValue(name, out var samples))
        {
            var sound = note.Player.Voice(Pitch.Of(note.Key), note.Beats * samplesPerBeat / Sound.Rate, side);
            played.Add(name, samples = (sound + sound.High(Bright) * 0.7).Samples);
        }

        return samples;
    }

    void Add(float[] track, int start, float[] sound, double volume)
    {
        var place = (start % length + length) % length;
        foreach (var sample in sound)
        {
            track[place] += (float)(sample * volume);
            if (++place == length)
                place = 0;
        }
    }

    // The reverberation is fed with the end of the tune first, so that it already sounds when the loop begins.
    void AddHall(float[] left, float[] right, float[] dry)
    {
        var hall = new Hall(hallSeconds, 0.4);
        hall.Fill(dry[^Math.Min(length, (int)(hallSeconds * 1.5 * Sound.Rate))..]);
        var (wetLeft, wetRight) = hall.Fill(dry);
        for (var i = 0; i < length; i++)
        {
            left[i] += wetLeft[i];
            right[i] += wetRight[i];
        }
    }
}
