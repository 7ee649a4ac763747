/*
 * Reads a 16-bit WAV file and paints one pixel column per slice of time. For each column, Draw has
 * Powers take the spectrum around the start of the slice, DrawPitches turns it into 32 coloured
 * rows, and the loudest sample of the slice gives the height of the waveform in the 12 rows below.
 * Columns after the end of the sound stay black.
 */
using System.Numerics;

namespace Emberway.Forge;

/// <summary>Draws a sound as a picture: time runs to the right, pitch upwards, brightness is loudness; the waveform is below.</summary>
public static class Spectrogram
{
    const int Height = 44;
    const int Waves = 12;
    const int Window = 2048;
    const double Lowest = 50;
    const double Highest = 14000;

    public static Picture Draw(byte[] file, int width, double seconds)
    {
        // These offsets hold only for a plain 44-byte header with the samples right behind it.
        var channels = BitConverter.ToInt16(file, 22);
        var rate = BitConverter.ToInt32(file, 24);
        // Only the first channel is drawn: the step of channels * 2 bytes skips the others.
        var samples = new double[(file.Length - 44) / 2 / channels];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = BitConverter.ToInt16(file, 44 + i * channels * 2) / 32768.0;

        var picture = new Picture(width, Height);
        picture.Paint((_, _) => 0x000000);
        for (var x = 0; x < width; x++)
        {
            var (start, end) = ((int)(x * seconds * rate / width), (int)((x + 1) * seconds * rate / width));
            if (start >= samples.Length)
                break;
            DrawPitches(picture, x, Powers(samples, start), rate);
            // The height is cut to whole pixels, so a peak below one sixth leaves just the centre
            // line.
            var high = (int)(samples[start..Math.Min(end, samples.Length)].Max(Math.Abs) * Waves / 2);
            for (var y = -high; y <= high; y++)
                picture[x, Height - Waves / 2 + y] = 0x78dc8c;
        }

        return picture;
    }

    static void DrawPitches(Picture picture, int x, double[] powers, int rate)
    {
        const int rows = Height - Waves;
        for (var y = 0; y < rows; y++)
        {
            var first = (int)(Lowest * Math.Pow(Highest / Lowest, 1 - (y + 1.0) / rows) * Window / rate);
            // Rows cover equal pitch ratios, so low rows can be narrower than one frequency bin.
            // At 32000 Hz the bottom row yields 3 for both ends, and last becomes 4 so that one
            // bin is left to read.
            var last = Math.Max(first + 1, (int)(Lowest * Math.Pow(Highest / Lowest, 1 - (double)y / rows) * Window / rate));
            // Maps -70 dB to 0 and -5 dB to 1. The tiny addend keeps the logarithm finite in
            // silence.
            var glow = Math.Clamp((10 * Math.Log10(powers[first..Math.Min(last, powers.Length)].DefaultIfEmpty().Max() + 1e-12) + 70) / 65, 0, 1);
            picture[x, y] = Part(glow * 1.6) << 16 | Part(glow * 2 - 0.7) << 8 | Part(glow < 0.5 ? glow : 1 - glow);
        }
    }

    static uint Part(double value) => (uint)(255 * Math.Clamp(value, 0, 1));

    static double[] Powers(double[] samples, int middle)
    {
        var wave = new Complex[Window];
        for (var i = 0; i < Window; i++)
        {
            var place = middle - Window / 2 + i;
            // Places outside the sound stay zero, so the first and last columns need no special
            // case.
            if (place >= 0 && place < samples.Length)
                wave[i] = samples[place] * (0.5 - 0.5 * Math.Cos(Math.Tau * i / Window));
        }

        // The window halves the average and a sine splits between two mirrored bins, so the factor
        // 4 / Window gives a full-scale sine a power of about 1. The upper half only mirrors the
        // lower and is dropped.
        return [.. Transform(wave).Take(Window / 2).Select(x => Math.Pow(x.Magnitude * 4 / Window, 2))];
    }

    /// <summary>
    /// Recursive Fourier transform that splits into even and odd places; the length must be a power
    /// of two, as Window is.
    /// </summary>
    static Complex[] Transform(Complex[] wave)
    {
        if (wave.Length == 1)
            return wave;
        var even = Transform([.. wave.Where((_, i) => i % 2 == 0)]);
        var odd = Transform([.. wave.Where((_, i) => i % 2 == 1)]);
        var result = new Complex[wave.Length];
        for (var i = 0; i < even.Length; i++)
        {
            var turned = odd[i] * Complex.FromPolarCoordinates(1, -Math.Tau * i / wave.Length);
            (result[i], result[i + even.Length]) = (even[i] + turned, even[i] - turned);
        }

        return result;
    }
}
