using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The podium of each class: a round stone in front of the class's banner, with a fire on each side.</summary>
public sealed partial class UI
{
    const int PodiumWidth = 128;
    const int PodiumHeight = 140;

    /// <summary>The number of pixels below the hero's position.</summary>
    const int PodiumBelow = 32;

    static readonly (string Name, Ramp Cloth, Ramp Trim, Ramp Fire, Action<Solids> Sign)[] classes = [("adventurer", Blue, Gold, Fire, s =>
        {
            Wares.Star(s, 0.25f, Gold, 8, 0.45f);
            s.Part().Ball(V(0, 0, 0.12f), 0.08f, Red);
        }), ("warrior", Red, Steel, Orange, s =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                GearShapes.All[2].Draw(s.Part().At(V(-0.05f * side, 0, 0.05f), Turn(0, side < 0 ? 180 : 0, -32)), Steel);
        }), ("mage", Purple, Gold, Arcane, s =>
        {
            s.Hoop(V(0, 0, 0), 0.2f, 0.03f, Gold, Turn(90));
            Wares.Star(s.Part().At(V(0, 0, 0.06f)), 0.2f, Arcane, 6, 0.35f);
        }), ("rogue", Navy, Copper, Venom, s =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                GearShapes.All[1].Draw(s.Part().At(V(0.05f * side, 0, 0.04f), Turn(0, 0, 180 - 32 * side), 1.1f), Steel);
        })];

    void Podiums()
    {
        foreach (var (name, cloth, trim, fire, sign) in classes)
        {
            for (var i = 0; i < 4; i++)
            {
                var t = i / 4f;
                Sprite($"podium_{name}_{i}", () => Podium(cloth, trim, fire, sign, t));
            }
            for (var i = 0; i < 6; i++)
            {
                var t = (i + 0.4f) / 6;
                Sprite($"class_change_{name}_{i}", () => Change(fire, t));
            }
        }
        foreach (var (name, _, _, _, sign) in classes)
        {
            Sprite($"class_icon_{name}", () => Wares.Icon(sign));
            Sprite($"class_icon_{name}_sm", () => Camera.Fit(16, 0, 0, sign));
        }
        Sprite("class_swap", () =>
            new Picture(17, 17)
                .Bevel(0, 0, 17, 17, Blue)
                .Stamp(Sign("..#......\n.#w######\n#wwwwwww#\n.#w#####.\n.#####w#.\n#wwwwwww#\n######w#.\n......#..", ('w', Ink.White)), 4, 3)
        );
        Sprite("icon_hp_s", () => Sign(".##.##.\n#rr#rr#\n#rwrrd#\n#rrrrd#\n.#rrd#.\n..#d#..\n...#...", ('r', Red[4]), ('w', Ink.White), ('d', Red[2])));
        Sprite("icon_ap_s", () => Sign("...#...\n..#b#..\n.#bbb#.\n#wbbbd#\n#bbbbd#\n.#bbd#.\n..###..", ('b', Blue[4]), ('w', Ink.White), ('d', Blue[2])));
        Sprite("exp_bar", () => Liquid(Yellow));
        Sprite("exp_bar_fill_class", () => Liquid(Blue));
        Sprite(
            "exp_bar_back",
            () =>
                new Picture(9, 10)
                    .Plate(0, 0, 9, 10, 1, Black[0])
                    .Plate(1, 1, 7, 8, 1, Gold[3])
                    .Rect(2, 1, 5, 1, Gold[5])
                    .Rect(2, 8, 5, 1, Gold[2])
                    .Rect(2, 2, 5, 6, Black[1]),
            new Border(3)
        );
        Sprite("exp_level", () =>
            new Picture(20, 20)
                .Polygon(Black[0], (10, 0), (20, 10), (10, 20), (0, 10))
                .Polygon(Gold[3], (10, 1.5f), (18.5f, 10), (10, 18.5f), (1.5f, 10))
                .Polygon(Gold[5], (10, 1.5f), (10, 3), (3, 10), (1.5f, 10))
                .Polygon(Black[0], (10, 3), (17, 10), (10, 17), (3, 10))
                .Polygon(Blue[2], (10, 4), (16, 10), (10, 16), (4, 10))
                .Polygon(Blue[3], (10, 4), (16, 10), (4, 10))
        );
    }

    static Picture Podium(Ramp cloth, Ramp trim, Ramp fire, Action<Solids> sign, float t)
    {
        var stage = new Stage(PodiumWidth, PodiumHeight, PodiumBelow);
        stage.Model(s => Banner(s, cloth, trim, sign, t), 12);
        stage.Model(s => Stones(s, trim, cloth), 20);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var x = 47 * side;
            stage.Flame(x, 28, 12, 21, side < 0 ? t : (t + 0.5f) % 1, side < 0 ? 2 : 5).Burn(fire, 1);
            stage.Sparks(fire, (t + 0.3f * side + 1) % 1, side < 0 ? 3 : 7, 2, 4, 16, 3, 0, 70, 110, x, 34);
        }
        return stage.Picture;
    }

    /// <summary>A banner that hangs from a beam and sways a little.</summary>
    static void Banner(Solids s, Ramp cloth, Ramp trim, Action<Solids> sign, float t)
    {
        const float top = 3.05f,
            half = 0.62f;
        for (var i = 0; i < 9; i++)
        {
            var (low, sway) = (top - 0.28f * (i + 1), 0.045f * Sin(t * 2 * PI - i * 0.8f) * i / 8);
            s.Box(V(0, low + 0.14f, -0.7f + sway), V(half, 0.15f, 0.02f), cloth).Lit(sway * 3 - 0.04f * (i % 3));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                s.Box(V(half * side, low + 0.14f, -0.68f + sway), V(0.05f, 0.15f, 0.03f), trim);
        }
        s.Part().Drum(V(-0.78f, top, -0.7f), V(0.78f, top, -0.7f), 0.06f, 0.06f, Wood);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Ball(V(0.82f * side, top, -0.7f), 0.1f, trim);
        sign(s.Part().At(V(0, top - 0.48f, -0.45f), null, 1.35f));
    }

    static void Stones(Solids s, Ramp trim, Ramp jewel)
    {
        s.Drum(V(0, -0.42f, 0), V(0, -0.22f, 0), 1.62f, 1.58f, DarkSteel);
        s.Part().Drum(V(0, -0.22f, 0), V(0, -0.04f, 0), 1.4f, 1.36f, Stone).Lit(-0.15f);
        s.Part().Drum(V(0, -0.06f, 0), V(0, -0.03f, 0), 1.16f, 1.16f, trim).Lit(-0.15f);
        s.Part().Drum(V(0, -0.06f, 0), V(0, -0.01f, 0), 1.04f, 1.04f, Stone).Lit(-0.3f);
        for (var i = -2; i <= 2; i++)
        {
            var (sin, cos) = SinCos(i * 0.42f);
            s.Part().Ball(V(1.56f * sin, -0.31f, 1.56f * cos), 0.07f, jewel).Lit(0.25f);
        }
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            s.Part().Cone(V(1.47f * side, -0.25f, 0.1f), V(1.47f * side, 0.5f, 0.1f), 0.08f, 0.05f, trim);
            s.Part().Drum(V(1.47f * side, 0.5f, 0.1f), V(1.47f * side, 0.72f, 0.1f), 0.1f, 0.23f, trim);
        }
    }

    /// <summary>The effect of a class change: a ring opens around the hero's feet, and light rises from it.</summary>
    static Picture Change(Ramp ramp, float t) =>
        new Stage(PodiumWidth, PodiumHeight, PodiumBelow)
            .Ring(0, 0, 12 + 40 * Ease.Out(t), 6 * (1 - t), 1.3f, 0.34f)
            .Beam(0, -2, 96, 26 * (1 - t), t)
            .Burn(ramp, 2)
            .Sparks(ramp, t, 5, 15, 14, 56, 10, 0, 20, 160, 0, 20)
            .Motes(ramp, t, 8, 12, 34, 60, 4)
            .Picture;
}
