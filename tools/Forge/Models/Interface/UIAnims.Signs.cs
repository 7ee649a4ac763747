/*
 * Registers button marks, banner signs and a burning screen wipe. Marks goes through Loop and
 * Once, which hand each frame a stage and its time t. Banners and Wipes call Sprite themselves,
 * because their last frame has to be the finished state, which neither helper reaches: Loop stops
 * short of t = 1 and Once stops half a step before it.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Marks on buttons, the signs of banners, and transitions that cover the screen.</summary>
public sealed partial class UIAnims
{
    void Marks()
    {
        Loop("new_notification", 6, 7, 7, (s, t) => Badge(s.Picture, Ease.Wave(t) > 0 ? 1 : 0));
        Loop("upgrade_arrow", 6, 13, 16, (s, t) =>
        {
            // Rounding moves the arrow by whole pixels, and head and shaft share the one offset so
            // that they stay joined.
            var up = (int)Round(1.5f * Ease.Wave(t));
            s.Picture.Polygon(Green[4], (6.5f, 3 - up), (12, 8.5f - up), (1, 8.5f - up))
                .Rect(4, 8 - up, 5, 5, Green[3])
                .Rect(4, 8 - up, 1, 5, Green[4])
                .Outline(Green[0]);
        });
        Loop("selection_diamond", 6, 40, 40, (s, t) =>
        {
            var out_ = 15 + (int)Round(1.5f * Ease.Wave(t));
            foreach (var (x, y) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            {
                // Each corner is two arms of six dots that start at the same point; the last two
                // dots of an arm are a tone lower, so the arms fade towards their ends.
                for (var i = 0; i < 6; i++)
                    s.Dot(x * (out_ - i), y * out_, Gold[i < 4 ? 5 : 4], 2).Dot(x * out_, y * (out_ - i), Gold[i < 4 ? 5 : 4], 2);
            }
        });
        Loop("speech_bubble", 6, 22, 18, (s, t) =>
        {
            s.Picture.Plate(1, 1, 20, 12, 2, White[4]).Polygon(White[4], (6, 12), (11, 12), (6, 17)).Outline(Black[0]);
            // A dot moves only while 3t lies strictly between i and i + 1. The six frames have 3t
            // = 0, 0.5, 1 ... 2.5, so frames 1, 3 and 5 move dots 0, 1 and 2 in turn, and the even
            // frames rest.
            for (var i = 0; i < 3; i++)
                s.Dot(-5 + 5 * i, 2 + (Abs(t * 3 - i - 0.5f) < 0.5f ? 1 : 0), Black[1], 2);
        });
        Once("level_up_text", 8, 64, 40, (s, t) =>
            s.Ring(0, -6, 6 + 24 * Ease.Out(t), 3 * (1 - t), 1.2f, 0.45f).Burn(Yellow, 2).Motes(Yellow, t, 4, 12, 27, 18, 4, -12)
        );
    }

    /// <summary>A small dot that lights up now and then, for something new that the player can do.</summary>
    static void Badge(Picture badge, int glow) =>
        badge.Plate(0, 0, 7, 7, 2, Red[0]).Plate(1, 1, 5, 5, 1, new Ink(glow > 0 ? 0xff6a50u : 0xff4438u)).Rect(2, 2, 2, 1, Red[5]).Rect(2, 5, 3, 1, Red[3]);

    /// <summary>The signs unfold and keep their last frame.</summary>
    void Banners()
    {
        Banner("player_perk_icon", s => Wares.Star(s, 0.25f, Yellow));
        // First throws if no shape has this name, so renaming a shape in GearShapes means changing
        // it here too.
        Banner("weapon_perk_icon", s => GearShapes.All.First(shape => shape.Name == "sword").Build(s, Steel));
        Banner("armor_perk_icon", s => GearShapes.All.First(shape => shape.Name == "medium").Build(s, Blue));
        Banner("helmet_perk_icon", s => GearShapes.All.First(shape => shape.Name == "heavyhelmet").Build(s, Steel));
        Banner("accessory_perk_icon", s => Wares.Ring(s, Gold, stone => Wares.Gem(stone, 0.6f, Red)));
    }

    void Banner(string name, Action<Solids> build)
    {
        for (var i = 0; i < 6; i++)
        {
            // Counting from i + 1 gives 1/6 to exactly 1, so the last frame shows the sign at its
            // end state and skips the sparks below.
            var t = (i + 1) / 6f;
            Sprite($"{name}_{i}", () =>
            {
                // The icon is at least 6 pixels large, however small the eased size is in the
                // first frames.
                var (stage, icon) = (new Stage(30, 30), Camera.Fit(Math.Max(6, (int)(20 * Ease.Over(t))), 0, 0, build));
                stage.Picture.Stamp(icon, 15 - icon.Width / 2, 15 - icon.Height / 2);
                return (t < 1 ? stage.Sparks(Yellow, t, 4, 8, 6, 15, 4) : stage).Picture;
            });
        }
    }

    /// <summary>Fire spreads from the middle of a cell to its corners and leaves black behind it.</summary>
    void Wipes()
    {
        const int cell = 48,
            frames = 9;
        // One noise field serves all nine frames, so the ragged edge keeps its shape while the
        // fire grows outwards.
        var grain = new Noise(4, cell);
        for (var i = 0; i < frames; i++)
        {
            // The first frame is fully clear, and the last one is fully covered.
            var reach = i == 0 ? -1 : (cell + 16f) * i / (frames - 1) + 3;
            Sprite($"screen_transition_0_{i}", () => new Picture(cell, cell).Paint(
                    (x, y) =>
                    {
                        // The distance is |dx| + |dy|, so the fire spreads as a diamond. Reach is
                        // 8i + 3 after the first frame, 67 in the last; a corner lies 48 away, and
                        // with noise of at most 1 at least 10 remains, past the last fire band at
                        // 7.
                        var deep = reach - Abs(x - cell / 2f) - Abs(y - cell / 2f) - 9 * grain.At(x, y, 6);
                        return deep < 0 ? null
                            : deep < 1.5f ? Fire[5]
                            : deep < 3 ? Fire[4]
                            : deep < 5 ? Fire[2]
                            : deep < 7 ? Leather[0]
                            : new Ink(0x0d0a17);
                    }
                ));
        }
    }
}
