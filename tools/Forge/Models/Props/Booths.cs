/*
 * Draws four minigame entrances, each as an idle loop and an opening animation made by the same
 * builder. Entrance passes the builder a time t for swaying and flickering and a value open for
 * how far the entrance is opened. The two tents share Tent, which returns a tilted space over the
 * door where Target or Chest puts its emblem; Mine and Boat are complete builders by themselves.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The entrances to minigames: two striped tents, a mine and a rowing boat. Light shines out of them when they are opened.</summary>
public sealed class Booths : Prop
{
    protected override int Width => 96;
    protected override int Height => 96;
    protected override int PivotY => 76;

    protected override void Plan()
    {
        Entrance("range", (s, t, open) => Target(Tent(s, Red, t, open), t));
        Entrance("chests", (s, t, open) => Chest(Tent(s, Blue, t, open), t));
        Entrance("mine", Mine);
        Entrance("boat", Boat);
    }

    /// <summary>
    /// Idle holds open at 0, and opening eases it upwards. Since t is passed in both cases, flags
    /// and cloth keep moving during the opening.
    /// </summary>
    void Entrance(string name, Action<Solids, float, float> build)
    {
        Loop(name + "_idle", 6, 8, (s, t) => build(s, t, 0));
        Once(name + "_open", 6, 3, (s, t) => build(s, t, Ease.Out(t)));
    }

    /// <summary>Returns the place over the entrance, for an emblem.</summary>
    static Solids Tent(Solids s, Ramp stripes, float t, float open)
    {
        const int panels = 8;
        for (var i = 0; i < panels; i++)
        {
            // Spreads the panels evenly about x = 0, from -0.665 to 0.665.
            var x = (i - (panels - 1) / 2f) * 0.19f;
            var cloth = i % 2 == 0 ? stripes : White;
            // Panels 3 and 4 are centred at -0.095 and 0.095 with a half-width of 0.095, so
            // leaving out their walls opens a gap from -0.19 to 0.19. The doorway of half-width
            // 0.2 fills it. With another panel count these two indices would no longer be the
            // middle.
            var door = i is 3 or 4;
            if (!door)
                s.Box(V(x, 0.38f, 0.2f - 0.02f * (i % 2)), V(0.095f, 0.38f, 0.05f), cloth, 0.02f);
            s.Part().Cone(V(x, 0.78f, 0.3f), V(x * 0.3f, 1.3f, -0.1f), 0.12f, 0.06f, cloth).Lit(0.08f);
            s.Ball(V(x, 0.74f + 0.015f * Ease.Wave(t, i * 0.2f), 0.34f), 0.1f, cloth);
        }
        // The doorway changes in steps: at open = 0.1 it is black with glow 1, at 0.4 gold with
        // glow 3, and at 0.7 gold with glow 4.
        s.Part()
            .Box(V(0, 0.34f, 0.1f), V(0.2f, 0.34f, 0.02f), open > 0.2f ? Gold : Black)
            .Glow(
                open > 0.6f ? 4
                : open > 0.2f ? 3
                : 1
            );
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Cone(V(side * 0.8f, 0, 0.24f), V(side * 0.8f, 0.85f, 0.24f), 0.045f, 0.04f, Wood);
        s.Part().Cone(V(0, 1.28f, -0.1f), V(0, 1.62f, -0.1f), 0.025f, 0.02f, Wood);
        s.Part().Cone(V(0.02f, 1.56f, -0.1f), V(0.26f, 1.52f + 0.03f * Ease.Wave(t), -0.1f), 0.07f, 0.01f, Gold).NoShadow();
        return s.Part().At(V(0, 0.98f, 0.36f), Turn(-30));
    }

    static void Target(Solids s, float t)
    {
        // Each ring is 0.08 smaller and 0.01 thicker than the one before, so it stands out in
        // front and isn't swallowed by the larger disc.
        for (var i = 0; i < 3; i++)
            s.Drum(V(0, 0, 0), V(0, 0, 0.02f + 0.01f * i), 0.24f - 0.08f * i, 0.24f - 0.08f * i, i == 1 ? White : Red).Glow(i == 1 ? 5 : 3);
        s.Cone(V(0.02f, 0.02f, 0.05f), V(0.24f, 0.2f, 0.3f), 0.02f, 0.02f, Wood).Lit(0.1f * Ease.Wave(t));
    }

    static void Chest(Solids s, float t)
    {
        s.Box(V(0, -0.05f, 0.02f), V(0.22f, 0.1f, 0.04f), Wood).Lit(0.1f);
        s.Part().Box(V(0, 0.1f + 0.02f * Ease.Wave(t), 0.02f), V(0.23f, 0.06f, 0.05f), Wood, 0.03f).Lit(0.2f);
        s.Part().Box(V(0, 0.02f, 0.08f), V(0.05f, 0.05f, 0.01f), Gold).Glow(4);
    }

    static void Mine(Solids s, float t, float open)
    {
        // Five overlapping boulders form the hill, set back at z = -0.15 so that the doorway and
        // its timber stay in front.
        foreach (
            var (x, y, size) in (ReadOnlySpan<(float, float, float)>)
                [(-0.7f, 0.25f, 0.36f), (0.72f, 0.22f, 0.34f), (-0.45f, 0.85f, 0.4f), (0.42f, 0.9f, 0.42f), (0, 1.1f, 0.4f)]
        )
            s.Egg(V(x, y, -0.15f), V(size, size * 0.85f, size * 0.8f), Stone).Melt(0.06f);
        // Uses the same limits of 0.2 and 0.6 as the door of the tent; change both to keep the
        // entrances opening alike.
        s.Part()
            .Box(V(0, 0.42f, 0.2f), V(0.38f, 0.42f, 0.02f), open > 0.2f ? Gold : Black)
            .Glow(
                open > 0.6f ? 4
                : open > 0.2f ? 3
                : 1
            );
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Box(V(side * 0.42f, 0.44f, 0.27f), V(0.07f, 0.44f, 0.07f), Wood, 0.02f, Turn(0, 0, side * 4));
            s.Part().Cone(V(side * 0.16f, 0.03f, 0.2f), V(side * 0.2f, 0.03f, 1.0f), 0.03f, 0.03f, Steel);
        }
        s.Part().Box(V(0, 0.92f, 0.28f), V(0.58f, 0.08f, 0.08f), Wood, 0.02f);
        // The sleepers lie at z = 0.42, 0.66 and 0.9, within the rails, which run from 0.2 to 1.
        for (var i = 0; i < 3; i++)
            s.Part().Box(V(0, 0.01f, 0.42f + 0.24f * i), V(0.3f, 0.02f, 0.05f), Wood).Lit(-0.1f);
        s.Part().Ball(V(0.3f, 0.72f, 0.38f), 0.07f, Gold).Glow(Ease.Wave(t) > 0 ? 5 : 4);
    }

    static void Boat(Solids s, float t, float open)
    {
        // Sway and lift are put into one space, so hull, oar and fishing rod rock as a single
        // body. Here open only raises the boat, by 0.05 when it reaches 1.
        var boat = s.At(V(0, 0.03f * Ease.Wave(t) + 0.05f * open, 0), Turn(0, 0, 2 * Ease.Wave(t)));
        boat.Egg(V(0, 0.1f, 0), V(0.8f, 0.24f, 0.36f), Wood);
        boat.Part().Egg(V(0, 0.24f, 0.02f), V(0.66f, 0.14f, 0.25f), Leather).Glow(1).NoShadow();
        foreach (var x in (ReadOnlySpan<float>)[-0.28f, 0.25f])
            boat.Part().Box(V(x, 0.31f, 0.02f), V(0.08f, 0.03f, 0.25f), Wood).Lit(0.15f);
        boat.Part().Cone(V(-0.5f, 0.34f, 0.2f), V(0.5f, 0.3f, 0.42f), 0.03f, 0.03f, Wood).Lit(0.1f);
        boat.Ball(V(0.56f, 0.3f, 0.43f), 0.08f, Wood);
        boat.Part().Cone(V(0.3f, 0.3f, -0.1f), V(0.72f, 1.2f, -0.1f), 0.025f, 0.015f, Leather);
        // The end of the line and the float below share the same wave. The float's top, at 0.36 +
        // 0.055, stays just above the line's end at 0.4, so the two keep touching.
        boat.Part().Cone(V(0.72f, 1.2f, -0.1f), V(0.84f, 0.4f + 0.05f * Ease.Wave(2 * t), 0), 0.01f, 0.01f, White).NoShadow();
        boat.Ball(V(0.84f, 0.36f + 0.05f * Ease.Wave(2 * t), 0), 0.055f, Red).Glow(4);
    }
}
