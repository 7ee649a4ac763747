/*
 * Describes how struck and plucked things sound, as lists of partials that Sound's building blocks
 * combine with a pitch. Most materials are written out by hand, while String computes the two
 * plucked ones from a few numbers. In each list the ring gets shorter as the ratio rises, so a
 * note grows duller while it fades. Levels are relative to each other and needn't add up to 1:
 * those of Wood make 2.05. Records compare arrays by reference, so two materials with equal
 * numbers still count as different.
 */
namespace Emberway.Forge;

/// <summary>The material of a struck object: its partials by pitch ratio, level and seconds until they have faded.</summary>
public sealed record Material(params (double Ratio, double Level, double Ring)[] Partials)
{
    public static readonly Material Wood = new((1, 1, 0.16), (2.57, 0.5, 0.1), (4.3, 0.35, 0.07), (6.8, 0.2, 0.05));
    public static readonly Material Bone = new((1, 1, 0.1), (1.87, 0.7, 0.08), (3.42, 0.6, 0.06), (5.2, 0.45, 0.04), (7.7, 0.3, 0.03));
    public static readonly Material Stone = new((1, 1, 0.09), (1.71, 0.8, 0.08), (2.93, 0.7, 0.06), (4.13, 0.6, 0.05), (6.3, 0.5, 0.03));
    public static readonly Material Clay = new((1, 1, 0.2), (1.52, 0.7, 0.17), (2.76, 0.7, 0.13), (4.1, 0.5, 0.1), (5.9, 0.4, 0.07));
    /// <summary>
    /// The strongest partial is the third, not the lowest, and the ratios are far from whole
    /// numbers, which blurs the sense of one clear pitch.
    /// </summary>
    public static readonly Material Metal = new(
        (1, 0.6, 1),
        (1.51, 0.7, 0.85),
        (2.42, 0.8, 0.7),
        (3.16, 0.6, 0.6),
        (4.27, 0.5, 0.45),
        (5.43, 0.45, 0.35),
        (6.79, 0.3, 0.25)
    );
    public static readonly Material Glass = new((1, 1, 0.6), (2.32, 0.6, 0.45), (4.25, 0.5, 0.3), (6.63, 0.35, 0.2), (9.38, 0.3, 0.12));
    /// <summary>
    /// The first partial lies an octave below the named pitch and rings longest, but the second, at
    /// the pitch itself, is the loudest.
    /// </summary>
    public static readonly Material Bell = new(
        (0.5, 0.35, 2),
        (1, 1, 1.7),
        (1.19, 0.4, 1.3),
        (1.5, 0.3, 1.1),
        (2, 0.6, 1),
        (2.74, 0.3, 0.7),
        (4.07, 0.15, 0.4)
    );
    public static readonly Material Skin = new((1, 1, 0.5), (1.59, 0.6, 0.3), (2.14, 0.4, 0.22), (2.65, 0.3, 0.16), (2.92, 0.2, 0.12));

    // Tuned bars and strings, for music.
    public static readonly Material Celesta = new((1, 1, 1.6), (2, 0.12, 0.9), (4, 0.28, 0.5), (9.1, 0.06, 0.12));
    public static readonly Material Marimba = new((1, 1, 0.7), (3.93, 0.3, 0.16), (9.24, 0.12, 0.06));
    public static readonly Material Harp = String(16, 2.2, 1.15, 0.21);
    public static readonly Material Lute = String(22, 1.5, 0.85, 0.13);

    /// <summary>A plucked string: a softer pluck gives fewer high partials, and the place of the pluck silences some.</summary>
    static Material String(int count, double ring, double softness, double place)
    {
        var partials = new (double, double, double)[count];
        // Stiffness stretches the upper partials: the 16th of Harp lies at about 16.24. Plucking
        // at 0.21 of the length nearly silences the fifth, because 5 * 0.21 is close to 1 and the
        // sine close to 0. The second gets a level of about 0.44 and rings for about 1.3 seconds.
        for (var n = 1; n <= count; n++)
            partials[n - 1] = (n * Math.Sqrt(1 + 0.00012 * n * n), Math.Abs(Math.Sin(Math.PI * n * place)) / Math.Pow(n, softness), ring / Math.Pow(n, 0.75));
        return new Material(partials);
    }
}
