namespace Emberway.Forge;

public sealed partial class Sound
{
    /// <summary>Sets the volume over time: rising, constant, fading; the fall is the time until nothing is heard.</summary>
    public Sound Shape(double rise, double stay, double fall)
    {
        var last = Math.Min(0.004, Seconds / 4);
        return Change(
            (i, x) =>
            {
                var time = i / (double)Rate;
                var level =
                    time < rise ? time / rise
                    : time < rise + stay ? 1
                    : Math.Exp(-6.9 * (time - rise - stay) / fall);
                return (float)(x * level * Math.Min(1, (Seconds - time) / last));
            }
        );
    }

    public Sound Swell(Slide volume) => Slid(volume, (x, level) => x * level);

    public Sound Tremble(double rate, double depth) => Change((i, x) => (float)(x * (1 - depth * (0.5 + 0.5 * Math.Sin(Math.Tau * rate * i / Rate)))));

    /// <summary>Adds distortion: warm at low amounts, rough at high ones. The result is never above 1.</summary>
    public Sound Drive(double amount)
    {
        var top = Math.Tanh(amount);
        return Change((_, x) => (float)(Math.Tanh(x * amount) / top));
    }

    public Sound Low(Slide edge, double peak = 0.7) => Filter(edge, peak, (low, _, _) => low);

    public Sound High(Slide edge, double peak = 0.7) => Filter(edge, peak, (_, _, high) => high);

    /// <summary>Keeps only the frequencies around the middle; the narrower the band, the more it sounds like a tone.</summary>
    public Sound Band(Slide middle, double narrow = 1) => Filter(middle, narrow, (_, band, _) => band);

    /// <summary>Shapes the sound as a mouth does: three resonances that move from one vowel to the other.</summary>
    public Sound Mouth(Vowel from, Vowel to, double seconds, double size = 1) =>
        Band((from.First * size, to.First * size, seconds), 6)
        + Band((from.Second * size, to.Second * size, seconds), 8) * 0.6
        + Band((from.Third * size, to.Third * size, seconds), 9) * 0.3;

    Sound Slid(Slide slide, Func<double, double, double> change)
    {
        var value = 0.0;
        return Change(
            (i, x) =>
            {
                if (i % Block == 0)
                    value = slide.At(i / (double)Rate);
                return (float)change(x, value);
            }
        );
    }

    Sound Filter(Slide edge, double peak, Func<double, double, double, double> pick)
    {
        double first = 0,
            second = 0,
            g = 0,
            a = 0;
        var damp = 1 / peak;
        return Change(
            (i, x) =>
            {
                if (i % Block == 0)
                {
                    g = Math.Tan(Math.PI * Math.Min(edge.At(i / (double)Rate), Rate * 0.45) / Rate);
                    a = 1 / (1 + g * (g + damp));
                }

                var rest = x - second;
                var band = a * (first + g * rest);
                var low = second + g * band;
                first = 2 * band - first;
                second = 2 * low - second;
                return (float)pick(low, band * damp, x - damp * band - low);
            }
        );
    }
}
