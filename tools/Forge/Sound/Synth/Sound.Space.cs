namespace Emberway.Forge;

public sealed partial class Sound
{
    /// <summary>The walls around it: small is a chamber, large a hall.</summary>
    public Sound Room(double seconds, double share)
    {
        var (left, right) = new Hall(seconds, 0.35).Fill(For(Seconds + seconds).Samples);
        return For(Seconds + seconds).Change((i, x) => (float)(x + share * 0.7 * (left[i] + right[i])));
    }

    /// <summary>An endless tone: the last so many seconds, in which its waves must fit a whole number of times.</summary>
    public Sound Endless(double seconds) => new(samples[^Count(seconds)..]) { Loops = true };

    /// <summary>Ends where it began: the last seconds fade into the first.</summary>
    public Sound Looped(double seam)
    {
        var count = Count(seam);
        var loop = samples[..^count];
        for (var i = 0; i < count; i++)
        {
            // Both parts are unlike each other, so their powers add up, not their heights.
            var (fadeIn, fadeOut) = Math.SinCos(Math.PI / 2 * i / count);
            loop[i] = (float)(samples[i] * fadeIn + samples[loop.Length + i] * fadeOut);
        }

        return new Sound(loop) { Loops = true };
    }
}
