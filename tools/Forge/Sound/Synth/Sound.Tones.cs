namespace Emberway.Forge;

public sealed partial class Sound
{
    /// <summary>A steady wave; its corners are rounded to avoid aliasing.</summary>
    public static Sound Tone(Wave wave, Slide pitch, double seconds)
    {
        var result = new float[Count(seconds)];
        double phase = 0,
            step = 0;
        for (var i = 0; i < result.Length; i++)
        {
            if (i % Block == 0)
                step = pitch.At(i / (double)Rate) / Rate;
            result[i] = (float)Point(wave, phase, step);
            phase += step;
            phase -= Math.Floor(phase);
        }

        return new Sound(result);
    }

    /// <summary>Frequency modulation of one wave by another: glass, bells and machines, from mild to harsh as the depth grows.</summary>
    public static Sound Bent(Slide pitch, double ratio, Slide depth, double seconds)
    {
        var result = new float[Count(seconds)];
        double phase = 0,
            other = 0,
            step = 0,
            bend = 0;
        for (var i = 0; i < result.Length; i++)
        {
            if (i % Block == 0)
            {
                step = pitch.At(i / (double)Rate) / Rate;
                bend = depth.At(i / (double)Rate);
            }

            result[i] = (float)Math.Sin(Math.Tau * phase + bend * Math.Sin(Math.Tau * other));
            phase += step;
            other += step * ratio;
        }

        return new Sound(result);
    }

    /// <summary>A solid object that is struck and rings.</summary>
    public static Sound Struck(Material material, double pitch, double ring = 1)
    {
        var longest = material.Partials.Max(partial => partial.Ring) * ring;
        var result = new float[Count(longest)];
        foreach (var (ratio, level, fade) in material.Partials)
        {
            var frequency = pitch * ratio;
            if (frequency > Rate * 0.45)
                continue;

            // A rotating and shrinking vector, which is far cheaper than a sine and a power for each sample.
            var shrink = Math.Pow(0.001, 1 / (fade * ring * Rate));
            var (sin, cos) = Math.SinCos(Math.Tau * frequency / Rate);
            (sin, cos) = (sin * shrink, cos * shrink);
            double x = level,
                y = 0;
            var length = Math.Min(result.Length, Count(fade * ring * 1.2));
            for (var i = 0; i < length; i++)
            {
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
                result[i] += (float)y;
            }
        }

        return new Sound(result);
    }

    public static Sound Noise(double seconds, int seed = 1)
    {
        var dice = new Dice(seed);
        return Silence(seconds).Change((_, _) => (float)dice.Swing());
    }

    /// <summary>Noise with the same power in every octave, like rain and breath.</summary>
    public static Sound SoftNoise(double seconds, int seed = 1)
    {
        double a = 0,
            b = 0,
            c = 0;
        return Noise(seconds, seed)
            .Change(
                (_, x) =>
                {
                    a = 0.99765 * a + x * 0.0990460;
                    b = 0.96300 * b + x * 0.2965164;
                    c = 0.57000 * c + x * 1.0526913;
                    return (float)((a + b + c + x * 0.1848) * 0.25);
                }
            );
    }

    /// <summary>Single clicks at random times: embers, gravel, splinters.</summary>
    public static Sound Crackle(Slide perSecond, double seconds, int seed = 1)
    {
        var dice = new Dice(seed);
        return Silence(seconds).Change((i, _) => dice.Roll() * Rate < perSecond.At(i / (double)Rate) ? (float)(dice.Swing() * dice.Roll() * 2) : 0);
    }

    static double Point(Wave wave, double phase, double step) =>
        wave switch
        {
            Wave.Sine => Math.Sin(Math.Tau * phase),
            Wave.Triangle => 1 - 4 * Math.Abs(phase - 0.5),
            Wave.Saw => 2 * phase - 1 - Corner(phase, step),
            Wave.Square => Gate(phase, step, 0.5),
            _ => Gate(phase, step, 0.25),
        };

    static double Gate(double phase, double step, double width) => (phase < width ? 1 : -1) + Corner(phase, step) - Corner((phase + 1 - width) % 1, step);

    static double Corner(double phase, double step)
    {
        if (phase < step)
        {
            var t = phase / step;
            return t + t - t * t - 1;
        }

        if (phase > 1 - step)
        {
            var t = (phase - 1) / step;
            return t * t + t + t + 1;
        }

        return 0;
    }
}
