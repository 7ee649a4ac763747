using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The ember and its glints, marks that stay for a while, and the signs of banners.</summary>
public sealed partial class UIAnims
{
    private void Embers()
    {
        foreach (var name in new[] { "ember_of_light_loop", "ember_of_light_continue_loop" })
            Loop(name, 8, 28, 36, (s, t) => s.Flame(0, -8, 13, 22, t, 2).Ball(0, -7, 6.5f, 0.9f).Burn(Fire, 2).Motes(Yellow, t, 3, 4, 6, 14, 2, -4));
        Loop("ember_of_light_shadow", 6, 24, 10, (s, t) => s.Light((x, y) => x * x / 100 + y * y / 12 < 0.9f + 0.1f * Ease.Wave(t) ? 0.4f : 0).Burn(Black, 2, 2));
        Once("ember_of_light_fly", 8, 28, 36, (s, t) => s.Flame(0, -8, 13 - 4 * t, 24 + 4 * t, t, 2).Burn(Fire, 2).Sparks(Yellow, t, 4, 5, 3, 14, 5, 12));
        Once("ember_of_light_expload", 9, 72, 72, (s, t) => s.Star(0, 0, 12, 34 * (1 - 0.8f * t), 13 * (1 - t), 20 * t).Ring(0, 0, 6 + 28 * Ease.Out(t), 4 * (1 - t)).Burn(Fire, 2).Sparks(Yellow, t, 5, 14, 8, 35));
        Once("ember_of_light_glint1", 7, 12, 12, (s, t) => s.Glint(0, 0, 5 * Ease.Hop(t), Yellow));
        Once("ember_of_light_glint2", 7, 10, 10, (s, t) => s.Glint(0, 0, 3.6f * Ease.Hop(t), White));
        Once("ember_of_light_glint3", 7, 10, 14, (s, t) => s.Glint(0, 3 - 6 * t, 3 * Ease.Hop(t), Fire));
        Once("ember_of_light_glint4", 7, 14, 14, (s, t) => s.Star(0, 0, 4, 7 * Ease.Hop(t), 2, 90 * t).Burn(Yellow, 3));
    }

    private void Marks()
    {
        Loop("spinner", 8, 20, 20, (s, t) =>
        {
            for (var i = 0; i < 8; i++)
            {
                var (angle, late) = (i * PI / 4, (i / 8f + t) % 1);
                s.Dot(7 * Sin(angle), 7 * Cos(angle), Gold[1 + (int)(late * 4.99f)], late > 0.7f ? 3 : 2);
            }
        });
        Loop("new_notification", 6, 12, 14, (s, t) => Thing(s, solids => Mark(solids.At(V(0, 0.03f * Ease.Wave(t), 0)))));
        Loop("upgrade_arrow", 6, 13, 16, (s, t) =>
        {
            var up = (int)Round(1.5f * Ease.Wave(t));
            s.Picture.Polygon(Green[4], (6.5f, 3 - up), (12, 8.5f - up), (1, 8.5f - up)).Rect(4, 8 - up, 5, 5, Green[3]).Rect(4, 8 - up, 1, 5, Green[4]).Outline(Green[0]);
        });
        Loop("selection_diamond", 6, 40, 40, (s, t) =>
        {
            var out_ = 15 + (int)Round(1.5f * Ease.Wave(t));
            foreach (var (x, y) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            {
                for (var i = 0; i < 6; i++)
                    s.Dot(x * (out_ - i), y * out_, Gold[i < 4 ? 5 : 4], 2).Dot(x * out_, y * (out_ - i), Gold[i < 4 ? 5 : 4], 2);
            }
        });
        Loop("speech_bubble", 6, 22, 18, (s, t) =>
        {
            s.Picture.Plate(1, 1, 20, 12, 2, White[4]).Polygon(White[4], (6, 12), (11, 12), (6, 17)).Outline(Black[0]);
            for (var i = 0; i < 3; i++)
                s.Dot(-5 + 5 * i, 2 + (Abs(t * 3 - i - 0.5f) < 0.5f ? 1 : 0), Black[1], 2);
        });
        Loop("cloud_1", 6, 56, 28, (s, t) => Cloud(s, t, 3, 1));
        Loop("cloud_2", 6, 40, 22, (s, t) => Cloud(s, t, 5, 0.7f));
        Once("level_up_text", 8, 64, 40, (s, t) => s.Ring(0, -6, 6 + 24 * Ease.Out(t), 3 * (1 - t), 1.2f, 0.45f).Burn(Yellow, 2).Motes(Yellow, t, 4, 12, 27, 18, 4, -12));
    }

    private static void Mark(Solids s)
    {
        s.Ball(V(0, 0, 0), 0.16f, Red).Lit(0.1f);
        s.Pixels(V(0, 0.06f, 0.2f), Ink.White, 2, 4, 0.4f);
        s.Pixels(V(0, -0.08f, 0.2f), Ink.White, 2, 2, 0.4f);
    }

    private static void Cloud(Stage stage, float t, int seed, float size) => stage.Smoke(White, Stage.Bits(seed, 7).Select(bit =>
        (bit.X * 17 * size, bit.Y * 4 * size + Ease.Wave(t, bit.Size) * 0.8f, 8 * size * bit.Size, 0f)), 3);

    /// <summary>They unfold, and stay as they are at the end.</summary>
    private void Banners()
    {
        Banner("achievement", s => Wares.Medal(s, Gold, Red, sign => Wares.Star(sign, 0.1f, Fire)));
        Banner("secret_achievement", s => Wares.Medal(s, Purple, Navy, sign => Wares.Star(sign, 0.1f, Yellow, 4, 0.4f)));
        Banner("monster_mastery_score", Skull);
        Banner("player_perk_icon", s => Wares.Star(s, 0.25f, Yellow));
        Banner("weapon_perk_icon", s => GearShapes.All.First(shape => shape.Name == "sword").Build(s, Steel));
        Banner("armor_perk_icon", s => GearShapes.All.First(shape => shape.Name == "medium").Build(s, Blue));
        Banner("helmet_perk_icon", s => GearShapes.All.First(shape => shape.Name == "heavyhelmet").Build(s, Steel));
        Banner("accessory_perk_icon", s => Wares.Ring(s, Gold, stone => Wares.Gem(stone, 0.6f, Red)));
    }

    private static void Skull(Solids s)
    {
        s.Egg(V(0, 0.05f, 0), V(0.2f, 0.17f, 0.16f), Bone);
        s.Part().Box(V(0, -0.13f, 0.03f), V(0.1f, 0.07f, 0.1f), Bone, 0.02f);
        s.Pixels(V(-0.08f, 0.02f, 0.25f), Ink.Black, 3, 3, 0.6f);
        s.Pixels(V(0.08f, 0.02f, 0.25f), Ink.Black, 3, 3, 0.6f);
    }

    private void Banner(string name, Action<Solids> build)
    {
        for (var i = 0; i < 6; i++)
        {
            var t = (i + 1) / 6f;
            Sprite($"{name}_{i}", () =>
            {
                var (stage, icon) = (new Stage(30, 30), Camera.Fit(Math.Max(6, (int)(20 * Ease.Over(t))), 0, 0, build));
                stage.Picture.Stamp(icon, 15 - icon.Width / 2, 15 - icon.Height / 2);
                return (t < 1 ? stage.Sparks(Yellow, t, 4, 8, 6, 15, 4) : stage).Picture;
            });
        }
    }

    /// <summary>Fire eats its way from the middle of a cell to its corners, and leaves the dark behind it.</summary>
    private void Wipes()
    {
        const int cell = 48, frames = 9;
        var grain = new Noise(4, cell);
        for (var i = 0; i < frames; i++)
        {
            // Clear at the beginning, and all of it at the end.
            var reach = i == 0 ? -1 : (cell + 16f) * i / (frames - 1) + 3;
            Sprite($"screen_transition_0_{i}", () => new Picture(cell, cell).Paint((x, y) =>
            {
                var deep = reach - Abs(x - cell / 2f) - Abs(y - cell / 2f) - 9 * grain.At(x, y, 6);
                return deep < 0 ? null : deep < 1.5f ? Fire[5] : deep < 3 ? Fire[4] : deep < 5 ? Fire[2] : deep < 7 ? Leather[0] : new Ink(0x0d0a17);
            }));
        }
    }
}
