/*
 * Draws the frames in which a chest opens, plus the still icon of the relic chest. ChestClips
 * names one sprite for each look and frame, and Opening builds the frame from shared pieces: Trunk
 * is in every frame, with Lid on it up to frame 2 and Open in its place after that. Trunk, Lid and
 * Open use the same coordinates and also serve Reliquary, so a change of size in one must be
 * matched in the others and shows in both animations.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Closed chests, and chests that open in front of the player.</summary>
public sealed partial class UI
{
    const int OpeningSize = 64;
    /// <summary>
    /// Opening looks up its squeeze and light by frame number, so both lists need at least this
    /// many entries; a higher count alone would make the lookup throw.
    /// </summary>
    const int OpeningFrames = 6;
    const float OpeningScale = 2.4f;

    /// <summary>
    /// The name becomes part of the sprite name, and Strange puts a question mark on the shut
    /// chest.
    /// </summary>
    static readonly (string Name, Ramp Body, Ramp Bands, Ramp Jewel, bool Strange)[] openings =
    [
        ("basic", Wood, Steel, Steel, false),
        ("magical", Navy, Steel, Steel, false),
        ("rare", Red, Gold, Steel, false),
        ("mythic", Purple, Gold, Red, false),
        ("legendary", Black, Fire, Fire, false),
        ("free", Green, Gold, Yellow, false),
        ("generic", Wood, Gold, Red, false),
        ("raid", Stone, Red, Yellow, false),
        ("mystery", Blue, Steel, Yellow, true),
        ("super_mystery", Red, Gold, Yellow, true),
    ];

    void ChestClips()
    {
        Sprite("relic_chest", () => Wares.Icon(s => Wares.Chest(s, Purple, Gold, Red), 0, 0, 14));
        foreach (var look in openings)
        {
            for (var f = 0; f < OpeningFrames; f++)
            {
                // A for loop has a single f that its lambdas share, so a lambda run after the loop
                // would see 6. The copy fixes the number for this frame; look needs none, since
                // foreach makes a new one each time.
                var frame = f;
                Sprite($"chest_open_{look.Name}_{f}", () => Opening(frame, look.Body, look.Bands, look.Jewel, look.Strange));
            }
        }
    }

    /// <summary>The chest ducks, its lid flies up, light shines out and fades, and the open chest remains.</summary>
    static Picture Opening(int frame, Ramp body, Ramp bands, Ramp jewel, bool strange)
    {
        // A positive squeeze lowers the chest: frame 1 puts it at y -0.33, and frame 2 throws it
        // up to -0.25 before it settles at -0.3.
        var squeeze = ((ReadOnlySpan<float>)[0, 0.03f, -0.05f, -0.02f, 0.01f, 0])[frame];
        var light = ((ReadOnlySpan<float>)[0, 0, 0.45f, 1, 0.6f, 0])[frame];
        var figure = new Solids(0, 20);
        var s = figure.At(V(0, -0.3f - squeeze, 0), null, OpeningScale);
        // The test on light skips the rays altogether in dark frames. At full light the middle ray
        // ends at y 0.46 and the outermost at x 0.315, y 0.34, so they spread as a fan. Negative
        // odd numbers give a remainder of -1, not 0, so the glow is the same on both sides.
        for (var i = -3; i <= 3 && light > 0; i++)
            s.Part()
                .Blade(
                    V(0.05f * i, 0.04f, -0.02f),
                    V((0.05f + 0.055f * light) * i, 0.04f + (0.42f - 0.04f * Math.Abs(i)) * light, -0.02f),
                    V(0, 0, 1),
                    0.02f,
                    0.03f * light,
                    Yellow
                )
                .Glow(i % 2 == 0 ? 5 : 4);
        Trunk(s, body, bands, jewel);
        if (frame < 2)
            Lid(s, body, bands);
        else if (frame == 2)
            Lid(s.At(V(0, 0.1f, -0.05f), Turn(-25)), body, bands);
        else
            Open(s, body, bands);
        if (strange && frame < 2)
            Question(s.At(V(0, 0.12f, 0.3f)));
        return Camera.Draw(figure, OpeningSize, OpeningSize, OpeningSize / 2, OpeningSize / 2);
    }

    static void Trunk(Solids s, Ramp body, Ramp bands, Ramp jewel)
    {
        // The body ends at y 0.01, which is also the height of the axis of Lid's drum. The lower
        // half of that drum is therefore sunk in the trunk.
        s.Part().Box(V(0, -0.09f, 0), V(0.25f, 0.1f, 0.15f), body, 0.01f);
        s.Part().Box(V(0, -0.17f, 0), V(0.26f, 0.022f, 0.16f), bands, 0.01f);
        foreach (var x in (ReadOnlySpan<float>)[-0.19f, 0.19f])
            s.Part().Box(V(x, -0.09f, 0), V(0.03f, 0.1f, 0.165f), bands, 0.01f);
        s.Part().Box(V(0, -0.02f, 0.17f), V(0.045f, 0.05f, 0.015f), bands, 0.01f);
        s.Part().Ball(V(0, -0.025f, 0.19f), 0.022f, jewel).Glow(4);
    }

    static void Lid(Solids s, Ramp body, Ramp bands)
    {
        s.Part().Drum(V(-0.25f, 0.01f, 0), V(0.25f, 0.01f, 0), 0.145f, 0.145f, body);
        s.Part().Box(V(0, 0.02f, 0), V(0.255f, 0.016f, 0.158f), bands, 0.005f);
        foreach (var x in (ReadOnlySpan<float>)[-0.19f, 0.19f])
            s.Part().Drum(V(x - 0.03f, 0.01f, 0), V(x + 0.03f, 0.01f, 0), 0.16f, 0.16f, bands);
    }

    /// <summary>The dark inside of the lid, and the chest's content.</summary>
    static void Open(Solids s, Ramp body, Ramp bands)
    {
        s.Part().Box(V(0, 0.14f, -0.16f), V(0.25f, 0.1f, 0.02f), bands, 0.03f);
        s.Part().Box(V(0, 0.13f, -0.13f), V(0.2f, 0.07f, 0.01f), body, 0.02f).Glow(1);
        // The sine and the remainders give an uneven heap that is the same on each run. The nine
        // balls span x from -0.17 to 0.17 and take z 0.02, 0.04 and 0.06 in turn.
        for (var i = 0; i < 9; i++)
            s.Part()
                .Ball(V(-0.17f + i * 0.0425f, 0.02f + 0.045f * MathF.Sin(i * 0.8f) * (i % 2 == 0 ? 1 : 0.6f), 0.02f + 0.02f * (i % 3)), 0.055f, Gold)
                .Lit(0.15f);
        s.Part().Ball(V(0.07f, 0.07f, 0.1f), 0.035f, Red).Lit(0.2f);
        s.Part().Ball(V(-0.09f, 0.06f, 0.1f), 0.03f, Ice).Lit(0.2f);
    }
}
