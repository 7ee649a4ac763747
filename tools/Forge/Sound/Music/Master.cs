namespace Emberway.Forge;

/// <summary>Makes all tunes equally loud and limits their peaks, also across the point where the loop repeats.</summary>
public static class Master
{
    const int Block = 64;
    const int Reach = 24;

    public static (float[] Left, float[] Right) Even(float[] left, float[] right, int rate, double level, double peak)
    {
        // Limiting the peaks reduces the loudness a little, so the loudness is measured and corrected again.
        for (var turn = 0; turn < 3; turn++)
        {
            var gain = Math.Pow(10, (level - Loudness.Overall([left, right], rate)) / 20);
            var hold = Hold(left, right, gain, peak);
            for (var i = 0; i < left.Length; i++)
            {
                var place = i / (double)Block;
                var block = (int)place;
                var share = gain * (hold[block] + (hold[(block + 1) % hold.Length] - hold[block]) * (place - block));
                left[i] *= (float)share;
                right[i] *= (float)share;
            }
        }

        return (left, right);
    }

    static double[] Hold(float[] left, float[] right, double gain, double peak)
    {
        var need = new double[(left.Length + Block - 1) / Block];
        for (var block = 0; block < need.Length; block++)
        {
            var highest = 0f;
            for (var i = block * Block; i < Math.Min(left.Length, (block + 1) * Block); i++)
                highest = Math.Max(highest, Math.Max(Math.Abs(left[i]), Math.Abs(right[i])));
            need[block] = Math.Min(1, peak / Math.Max(highest * gain, 1e-9));
        }

        // Takes the lowest gain around each block, then averages over a shorter range: the gain changes smoothly and is never too high.
        var lowest = Around(need, Reach + 1, Math.Min);
        return Array.ConvertAll(Around(lowest, Reach, (a, b) => a + b), sum => sum / (2 * Reach + 1));
    }

    static double[] Around(double[] values, int reach, Func<double, double, double> join)
    {
        var result = new double[values.Length];
        for (var i = 0; i < values.Length; i++)
        {
            var place = (i - reach + values.Length) % values.Length;
            var joined = values[place];
            for (var n = 0; n < 2 * reach; n++)
            {
                place = place + 1 == values.Length ? 0 : place + 1;
                joined = join(joined, values[place]);
            }

            result[i] = joined;
        }

        return result;
    }
}
