/*
 * Measures loudness as the power of overlapping blocks after two filters that imitate hearing.
 * Weigh filters a copy of each channel through Shelf and Floor, Blocks yields one decibel value
 * per block, and the public methods reduce these to one number: Loudest takes the maximum, while
 * Overall averages after leaving out quiet blocks. Sound.Finish uses Loudest to set the level of
 * an effect.
 */
namespace Emberway.Forge;

/// <summary>The perceived loudness of a sound, in decibels below full scale: low tones count less, high ones more.</summary>
public static class Loudness
{
    const double Silent = -120;

    /// <summary>The loudness of the loudest moment, which matters most for an effect.</summary>
    public static double Loudest(float[] samples, int rate) => Blocks([samples], rate, 0.08).DefaultIfEmpty(Silent).Max();

    /// <summary>The loudness of a whole tune without its quiet passages.</summary>
    public static double Overall(float[][] channels, int rate)
    {
        var blocks = Blocks(channels, rate, 0.4).Where(block => block > -70).ToList();
        if (blocks.Count == 0)
            return Silent;
        // The first limit of -70 drops silence, which would otherwise pull this mean down; the
        // second drops passages more than 10 dB below it. The loudest block is never below the
        // mean, so at least one remains.
        var gate = Mean(blocks) - 10;
        return Mean(blocks.Where(block => block > gate));
    }

    /// <summary>
    /// Averages powers, not decibels: -10 and -20 give about -12.6, not -15.
    /// </summary>
    static double Mean(IEnumerable<double> blocks) => 10 * Math.Log10(blocks.Average(block => Math.Pow(10, block / 10)));

    static IEnumerable<double> Blocks(float[][] channels, int rate, double seconds)
    {
        var weighted = Array.ConvertAll(channels, channel => Weigh(channel, rate));
        // A sound shorter than a block is measured as one block of its own length. The first
        // channel sets the length for all, so the others mustn't be shorter.
        var length = Math.Min((int)(seconds * rate), weighted[0].Length);
        if (length == 0)
            yield break;
        // Blocks advance by a quarter of their length, so a short event falls well inside at least
        // one of them; the step of at least 1 keeps tiny blocks from looping forever.
        for (var start = 0; start + length <= weighted[0].Length; start += Math.Max(1, length / 4))
        {
            var power = 0.0;
            foreach (var channel in weighted)
                for (var i = start; i < start + length; i++)
                    power += channel[i] * (double)channel[i];
            // Channel powers are added, not averaged, so the same signal on two channels reads 3
            // dB higher than on one.
            yield return 10 * Math.Log10(power / length + 1e-12) - 0.691;
        }
    }

    static float[] Weigh(float[] samples, int rate)
    {
        // The filters write in place, so they get a copy and the caller's samples stay unchanged.
        var result = (float[])samples.Clone();
        Shelf(result, rate);
        Floor(result, rate);
        return result;
    }

    // Raises everything above 1500 Hz by 4 dB, as a listener's head does.
    static void Shelf(float[] samples, int rate)
    {
        var (sin, cos) = Math.SinCos(Math.Tau * 1500 / rate);
        // The highest tones are amplified by the square of this value, hence 40 where 20 is usual
        // for decibels.
        var gain = Math.Pow(10, 4 / 40.0);
        var slope = 2 * Math.Sqrt(gain) * sin / (2 * 0.7071);
        Pass(
            samples,
            gain * (gain + 1 + (gain - 1) * cos + slope),
            -2 * gain * (gain - 1 + (gain + 1) * cos),
            gain * (gain + 1 + (gain - 1) * cos - slope),
            gain + 1 - (gain - 1) * cos + slope,
            2 * (gain - 1 - (gain + 1) * cos),
            gain + 1 - (gain - 1) * cos - slope
        );
    }

    /// <summary>
    /// Removes what lies below about 38 Hz; a constant offset vanishes entirely because the first
    /// three factors add up to 0.
    /// </summary>
    static void Floor(float[] samples, int rate)
    {
        var (sin, cos) = Math.SinCos(Math.Tau * 38 / rate);
        Pass(samples, (1 + cos) / 2, -(1 + cos), (1 + cos) / 2, 1 + sin, -2 * cos, 1 - sin);
    }

    /// <summary>
    /// Runs a second-order filter over the samples, starting from silence; dividing by a0 lets
    /// callers pass factors that aren't normalised.
    /// </summary>
    static void Pass(float[] samples, double b0, double b1, double b2, double a0, double a1, double a2)
    {
        double x1 = 0,
            x2 = 0,
            y1 = 0,
            y2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var x = samples[i];
            var y = (b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2) / a0;
            (x2, x1, y2, y1) = (x1, x, y1, y);
            samples[i] = (float)y;
        }
    }
}
