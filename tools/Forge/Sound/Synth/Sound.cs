namespace Emberway.Forge;

/// <summary>A short sound with one channel. Every operation returns a new sound, so that layers can be combined.</summary>
public sealed partial class Sound(float[] samples)
{
    public const int Rate = 44100;

    /// <summary>The number of samples after which slides are evaluated again.</summary>
    const int Block = 16;

    public float[] Samples => samples;

    /// <summary>True when the end continues seamlessly at the beginning.</summary>
    public bool Loops { get; private init; }

    public double Seconds => samples.Length / (double)Rate;

    public static Sound Silence(double seconds) => new(new float[Count(seconds)]);

    public static Sound operator +(Sound a, Sound b)
    {
        var (longer, shorter) = a.Samples.Length >= b.Samples.Length ? (a, b) : (b, a);
        var sum = (float[])longer.Samples.Clone();
        for (var i = 0; i < shorter.Samples.Length; i++)
            sum[i] += shorter.Samples[i];
        return new Sound(sum);
    }

    public static Sound operator *(Sound sound, double volume) => sound.Change((_, x) => (float)(x * volume));

    /// <summary>Delays the sound.</summary>
    public Sound At(double seconds) => new([.. new float[Count(seconds)], .. samples]);

    public Sound For(double seconds)
    {
        var cut = new float[Count(seconds)];
        samples.AsSpan(0, Math.Min(cut.Length, samples.Length)).CopyTo(cut);
        return new Sound(cut);
    }

    public Sound Backwards() => new([.. samples.Reverse()]);

    static int Count(double seconds) => (int)Math.Round(seconds * Rate);

    Sound Change(Func<int, float, float> change)
    {
        var result = new float[samples.Length];
        for (var i = 0; i < result.Length; i++)
            result[i] = change(i, samples[i]);
        return new Sound(result);
    }
}
