/*
 * Animates a gloved hand that taps, charges and swipes. Each Motion gets a function of a Stage and
 * a time t, with formulas laid out for t from 0 to 1. It draws the ring, glow or trail first and
 * then calls Hand, so that the glove lies on top. The effects sit at height 6, the same 6 that
 * Hand uses to place the fingertip.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>A gloved hand that shows the touch controls of a run.</summary>
public sealed partial class UI
{
    /// <summary>
    /// The long finger is in columns 3 and 4, and Hand subtracts 4 to bring it to the middle: in a
    /// picture 36 wide the glove starts at 14 and the finger covers 17 and 18. Moving the finger
    /// here means changing that 4.
    /// </summary>
    const string Glove = """
        ...##............
        ..#ww#...........
        ..#ww#...........
        ..#ww#...........
        ..#ww####........
        ..#ww#ww###......
        ..#ww#ww#ww##....
        ###ww#ww#ww#w#...
        #w#wwwwwwwwwwb#..
        #wwwwwwwwwwwwb#..
        .#wwwwwwwwwwwb#..
        ..#wwwwwwwwwwb#..
        ...#wwwwwwwwb#...
        ...#wwwwwwwwb#...
        ....#########....
        ....#yyyyyyo#....
        ....#########....
        """;

    void Hands()
    {
        Motion("hand_tap", 36, 40, (s, t) => Press(s, 0, t), true);
        Motion(
            "hand_charge",
            36,
            40,
            (s, t) =>
            {
                s.Ring(0, 6, 3 + 10 * t, 2.2f).Ball(0, 6, 3 + 5 * t, 1.2f).Burn(Fire, 2);
                Hand(s, 0, 0);
            },
            true
        );
        Swipe("hand_swipe", 1);
        Swipe("hand_swipe_left", -1);
    }

    void Swipe(string name, int side) =>
        Motion(
            name,
            60,
            36,
            (s, t) =>
            {
                // Eases in and out between the two ends: for side 1, x is -18 at t 0, about -12.4
                // at 0.25, 0 at 0.5 and 18 at 1. Side -1 mirrors it.
                var x = side * (-18 + 36 * t * t * (3 - 2 * t));
                s.Stroke(-side * 18, 6, x, 6, 0.5f, 3.5f, 1.1f).Burn(Gold, 2);
                Hand(s, x, 0);
            },
            true
        );

    /// <summary>The finger presses on the screen, which shows a ring, and lifts again.</summary>
    static void Press(Stage s, float x, float t)
    {
        if (t is > 0.3f and < 0.9f)
            s.Ring(x, 6, 4 + 18 * (t - 0.3f), 2.2f * (1 - t) + 0.4f).Burn(Gold, 2);
        // The lift falls from 3 to -1 at t 0.25, is back at 3 by 0.5 and then stays there, because
        // of the clamp. The ring therefore starts just after the deepest point.
        Hand(s, x, 3 - 4 * Sin(Math.Clamp(t * 2, 0, 1) * PI));
    }

    /// <summary>The hand, with its fingertip at the given position a little above the middle.</summary>
    static void Hand(Stage s, float x, float lift) =>
        s.Picture.Stamp(
            Sign(Glove, ('w', White[5]), ('b', White[3]), ('y', Gold[5]), ('o', Gold[3])),
            (int)Round(s.Picture.Width / 2f + x) - 4,
            (int)Round(s.Picture.Height / 2f - 6 - lift)
        );
}
