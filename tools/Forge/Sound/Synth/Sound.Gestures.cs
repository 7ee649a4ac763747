namespace Emberway.Forge;

/// <summary>Building blocks that many effects share.</summary>
public sealed partial class Sound
{
    /// <summary>The sound of something that cuts through the air: from low to high and back.</summary>
    /// <param name="peak">When it is loudest, as a part of its length; a sound that starts with the hit itself must be early.</param>
    public static Sound Whoosh(double low, double high, double seconds, double narrow = 1.4, int seed = 1, double peak = 0.4) =>
        SoftNoise(seconds, seed)
            .Band(Slide.Through((0, low), (seconds * (peak + 0.05), high), (seconds, low * 0.8)), narrow)
            .Swell(Slide.Through((0, 0.01), (seconds * peak, 1), (seconds * (peak + 0.2), 0.8), (seconds, 0.004)));

    /// <summary>A dull, heavy hit.</summary>
    public static Sound Thump(double pitch, double seconds) =>
        Tone(Wave.Sine, (pitch * 2.6, pitch, 0.035), seconds).Shape(0.001, 0.01, seconds) + Noise(0.03).Low(pitch * 12).Shape(0, 0.002, 0.03) * 0.6;

    /// <summary>A thump with a body above its lowest tones, which small speakers can't play.</summary>
    public static Sound Slam(double pitch, double seconds) =>
        Thump(pitch, seconds)
        + Struck(Material.Skin, pitch * 4.2, 0.35) * 0.7
        + SoftNoise(0.12, 2).Band((pitch * 14, pitch * 5, 0.1), 0.8).Shape(0.001, 0.02, 0.1) * 1.6;

    /// <summary>Notes one after another; each fades out by itself.</summary>
    public static Sound Notes(Material material, double step, string notes, double ring = 1)
    {
        var names = notes.Split(' ');
        var sum = Silence(0);
        for (var i = 0; i < names.Length; i++)
            sum += Struck(material, Pitch.Of(names[i]), ring).At(i * step);
        return sum;
    }

    /// <summary>Falling pieces, most of them at the beginning.</summary>
    public static Sound Debris(Material material, int count, double low, double high, double seconds, int seed = 1)
    {
        var dice = new Dice(seed);
        var sum = Silence(seconds);
        for (var i = 0; i < count; i++)
        {
            var when = Math.Pow(dice.Roll(), 1.8);
            var pitch = low * Math.Pow(high / low, dice.Roll());
            sum += (Struck(material, pitch, dice.Between(0.6, 1.2)) * (dice.Between(0.3, 1) * (1 - when * 0.7))).At(when * seconds);
        }

        return sum;
    }

    /// <summary>A voice: a buzzing pitch and breath, shaped by a mouth that moves from one vowel to another.</summary>
    public static Sound Voice(Slide pitch, Vowel from, Vowel to, double seconds, double size = 1, double breath = 0.15) =>
        (Tone(Wave.Saw, pitch, seconds) + Noise(seconds, 7) * breath).Low(5000).Mouth(from, to, seconds, size);
}
