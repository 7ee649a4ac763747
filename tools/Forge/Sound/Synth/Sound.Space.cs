namespace Emberway.Forge;

public sealed partial class Sound
{
    /// <summary>Adds the reverberation of a room; a short one sounds like a chamber, a long one like a hall.</summary>
    public Sound Room(double seconds, double share)
    {
        var (left, right) = new Hall(seconds, 0.35).Fill(For(Seconds + seconds).Samples);
        return For(Seconds + seconds).Change((i, x) => (float)(x + share * 0.7 * (left[i] + right[i])));
    }

    /// <summary>A tone that can loop: its last seconds, which must hold a whole number of waves.</summary>
    public Sound Endless(double seconds) => new(samples[^Count(seconds)..]) { Loops = true };

    /// <summary>Makes a seamless loop: the last seconds fade into the first.</summary>
    public Sound Looped(double seam)
    {
        var count = Count(seam);
        var loop = samples[..^count];
        for (var i = 0; i < count; i++)
        {
            // The two parts differ, so their powers add up, not their amplitudes: the fades keep the power constant.
            var (fadeIn, fadeOut) = Math.SinCos(Math.PI / 2 * i / count);
            loop[i] = (float)(samples[i] * fadeIn + samples[loop.Length + i] * fadeOut);
        }

        return new Sound(loop) { Loops = true };
    }
}
