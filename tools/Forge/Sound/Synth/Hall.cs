/*
 * Produces only the reverberation, without the dry sound, which the caller mixes in. Each sample
 * passes through Blur, which smears it, and then enters eight delay lines whose outputs are
 * damped, weakened and mixed back into all of them. Lines, filters and time persist between calls
 * to Fill, so a second call continues the tail of the first; Recording relies on this to let a
 * loop begin with its own ending.
 */
namespace Emberway.Forge;

/// <summary>Reverberation: eight delay lines that feed each other, heard from two sides.</summary>
public sealed class Hall
{
    /// <summary>
    /// Prime lengths keep the echoes of different lines from falling together in a regular beat.
    /// </summary>
    static readonly int[] Lengths = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
    static readonly int[] Spread = [142, 107, 379, 277];
    readonly float[][] lines = Array.ConvertAll(Lengths, length => new float[length]);
    readonly float[][] spreaders = Array.ConvertAll(Spread, length => new float[length]);
    readonly double[] feed;
    readonly double[] dull = new double[8];
    readonly double damp;
    int time;

    /// <param name="seconds">The time until the reverberation has faded out.</param>
    /// <param name="damp">How much of the high frequencies the walls absorb, from 0 to 1.</param>
    public Hall(double seconds, double damp)
    {
        this.damp = damp;
        // A sound that circles for the given seconds is multiplied by 0.001 in all, which is -60
        // dB, whatever the length of its line.
        feed = Array.ConvertAll(Lengths, length => Math.Pow(0.001, length / (seconds * Sound.Rate)));
    }

    public (float[] Left, float[] Right) Fill(float[] sound)
    {
        var left = new float[sound.Length];
        var right = new float[sound.Length];
        Span<double> heard = stackalloc double[8];
        for (var i = 0; i < sound.Length; i++, time++)
        {
            var input = Blur(sound[i]);
            var sum = 0.0;
            for (var n = 0; n < 8; n++)
            {
                // The slot read here was written Lengths[n] samples ago and is overwritten below,
                // so reading must come first.
                dull[n] += (1 - damp) * (lines[n][time % Lengths[n]] - dull[n]);
                heard[n] = dull[n] * feed[n];
                sum += heard[n];
            }

            // A quarter of the sum, for eight lines, keeps the energy: a lone 1 returns as 0.75 in
            // its own line and -0.25 in seven others, whose squares add up to 1.
            sum /= 4;
            for (var n = 0; n < 8; n++)
                lines[n][time % Lengths[n]] = (float)(input + heard[n] - sum);
            left[i] = (float)(0.35 * (heard[0] - heard[2] + heard[4] - heard[6]));
            right[i] = (float)(0.35 * (heard[1] - heard[3] + heard[5] - heard[7]));
        }

        return (left, right);
    }

    /// <summary>
    /// Four all-pass filters in a row: they spread a click over time but leave the balance of
    /// frequencies as it is.
    /// </summary>
    double Blur(double x)
    {
        for (var n = 0; n < 4; n++)
        {
            var place = time % Spread[n];
            var old = spreaders[n][place];
            var y = old - 0.6 * x;
            spreaders[n][place] = (float)(x + 0.6 * y);
            x = y;
        }

        return x;
    }
}
