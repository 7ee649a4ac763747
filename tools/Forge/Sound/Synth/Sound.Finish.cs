namespace Emberway.Forge;

public sealed partial class Sound
{
    const double Level = -13;
    const double Peak = 0.9;

    /// <summary>Brings an effect to the common loudness, so that only the game's tables decide which effects are louder.</summary>
    public Sound Finish()
    {
        var clean = Loops ? FromQuietest() : High(25).Trim();
        var loud = clean * Math.Pow(10, (Level - Loudness.Loudest(clean.Samples, Rate)) / 20);
        return loud.Change((_, x) => (float)Bow(x));
    }

    /// <summary>Lets a loop begin at its quietest moment: it begins without a click, and just before the next event in it.</summary>
    Sound FromQuietest()
    {
        var span = Count(0.002);
        var power = Samples.Take(span).Sum(x => x * (double)x);
        var (least, start) = (power, 0);
        for (var i = 1; i < Samples.Length; i++)
        {
            var (left, entered) = (Samples[i - 1], Samples[(i + span - 1) % Samples.Length]);
            power += entered * (double)entered - left * (double)left;
            // Of several silent moments the last one counts.
            if (power <= least + 1e-7)
                (least, start) = (Math.Min(power, least), i);
        }

        var quiet = Enumerable.Range(start + span / 4, span / 2).MinBy(i => Math.Abs(Samples[i % Samples.Length])) % Samples.Length;
        return new Sound([.. Samples[quiet..], .. Samples[..quiet]]);
    }

    // Linear up to half the peak, then curved so that the peak is never exceeded.
    static double Bow(double x)
    {
        const double knee = Peak / 2;
        var high = Math.Abs(x);
        return high <= knee ? x : Math.Sign(x) * (knee + (Peak - knee) * Math.Tanh((high - knee) / (Peak - knee)));
    }

    Sound Trim()
    {
        var floor = Samples.Max(Math.Abs) * 0.0015;
        var end = Array.FindLastIndex(Samples, x => Math.Abs(x) > floor) + 1;
        var fade = Math.Min(end, Count(0.008));
        return new Sound(Samples[..end]).Change((i, x) => x * Math.Min(1, (end - 1 - i) / (float)fade));
    }
}
