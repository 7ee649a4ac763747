/*
 * Turns every 441 samples of a loop into 320 and treats the array as a ring, so the result joins
 * up without a click. Circle copies each end of the loop past the other, then takes each output as
 * a weighted sum of 63 neighbours. The weights come from Filters, built once with one row for each
 * of the 320 fractions at which an output can fall between two inputs.
 */
namespace Emberway.Forge;

/// <summary>Converts a loop from the effects' sample rate to that of the music.</summary>
public static class Resampler
{
    const int Up = 320;
    const int Down = 441;
    const int Reach = 32;
    static readonly float[][] Filters = [.. Enumerable.Range(0, Up).Select(Filter)];

    public static float[] Circle(float[] samples)
    {
        var result = new float[(int)((long)samples.Length * Up / Down)];
        var wide = new float[samples.Length + 2 * Reach];
        for (var i = 0; i < wide.Length; i++)
            wide[i] = samples[(i - Reach + samples.Length) % samples.Length];
        for (var i = 0; i < result.Length; i++)
        {
            var place = (long)i * Down;
            var filter = Filters[place % Up];
            // Weight 31, the middle one, meets wide index place / Up + 32, which is input sample
            // place / Up.
            var window = wide.AsSpan((int)(place / Up) + 1, filter.Length);
            var sum = 0f;
            for (var n = 0; n < filter.Length; n++)
                sum += filter[n] * window[n];
            result[i] = sum;
        }

        return result;
    }

    static float[] Filter(int phase)
    {
        const double edge = 0.96 * Up / Down;
        var filter = new double[2 * Reach - 1];
        for (var n = 0; n < filter.Length; n++)
        {
            var x = n - (Reach - 1) - phase / (double)Up;
            var wave = x == 0 ? edge : Math.Sin(Math.PI * edge * x) / (Math.PI * x);
            filter[n] = wave * (0.5 + 0.5 * Math.Cos(Math.PI * x / Reach));
        }

        // Dividing by the sum keeps a constant signal at its level in every phase; unequal sums
        // would add a ripple.
        var sum = filter.Sum();
        return Array.ConvertAll(filter, x => (float)(x / sum));
    }
}
