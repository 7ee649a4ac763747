/*
 * Draws the numbered reminder pictures and one small icon, and writes each as a file. Make builds
 * the things first, as flat pixels or from solids, stamps each in the middle of a fresh plate and
 * passes the result through Enlarged. A thing's place in the array becomes the number in its file
 * name, so a new one belongs at the end unless the reminders are renumbered too.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The pictures beside the reminders on the player's desktop: a thing on a dark plate, numbered as the reminders are.</summary>
public sealed class ReminderIcons : Work
{
    const int Size = 36;

    /// <summary>The icons are enlarged here, because desktops blur small icons when they scale them.</summary>
    const int Zoom = 4;

    public override void Make(Outputs outputs)
    {
        Picture[] things =
        [
            Ember(0),
            Ember(-3),
            Thing(s => Wares.Bolt(s, 1, Yellow)),
            Thing(Wares.Gift),
            Thing(s => Wares.Bag(s, Leather, Red)),
            Thing(s => Wares.Chest(s, Green, Gold, Yellow, 1)),
            Thing(s => Skills.Shield(s, Red, Gold)),
            Thing(s => Wares.Star(s, 0.3f, Gold)),
            Thing(s => Hourglass(s, 0.16f, 0.12f)),
            Thing(s => Hourglass(s, 0.05f, 0.16f)),
            Thing(Wares.Ticket),
        ];
        foreach (var (number, thing) in things.Index())
            outputs.Add($"Textures/notification_large_{number}.png", Enlarged(Plate(Size).Stamp(thing, (Size - thing.Width) / 2, (Size - thing.Height) / 2)));
        outputs.Add(
            "Textures/notification_small.png",
            Enlarged(Plate(12).Oval(6, 7, 3, 3, Fire[3]).Polygon(Fire[3], (3, 7), (6, 2), (9, 7)).Oval(6, 8, 1.5f, 1.5f, Fire[5]))
        );
    }

    /// <summary>
    /// Three nested plates leave a gold rim and a dark line, each one pixel wide, around the face.
    /// </summary>
    static Picture Plate(int size) =>
        new Picture(size, size).Plate(0, 0, size, size, 3, Gold[4]).Plate(1, 1, size - 2, size - 2, 2, Navy[1]).Plate(2, 2, size - 4, size - 4, 2, Navy[2]);

    /// <summary>
    /// Ten pixels less than the plate leave five free on each side.
    /// </summary>
    static Picture Thing(Action<Solids> build) => Camera.Fit(Size - 10, 0, 0, build);

    /// <summary>
    /// look moves only the eyes and mouth: -3 turns the face to the left, while the flame stays.
    /// </summary>
    static Picture Ember(int look)
    {
        var stage = new Stage(Size - 6, Size - 4);
        return stage
            .Flame(0, -13, 22, 30, 0.3f, 3, 1.4f)
            .Ball(0, -5, 9, 0.9f)
            .Burn(Fire)
            .Dot(-4 + look, -3, Ink.Black, 2)
            .Dot(-4 + look, -2, Ink.Black, 2)
            .Dot(3 + look, -3, Ink.Black, 2)
            .Dot(3 + look, -2, Ink.Black, 2)
            .Dot(look, -7, Red[2], 2)
            .Picture;
    }

    /// <summary>An hourglass with the given widths of sand above and below.</summary>
    static void Hourglass(Solids s, float above, float below)
    {
        s.Drum(V(0, 0, 0), V(0, 0.22f, 0), 0.03f, 0.16f, Ice);
        s.Drum(V(0, 0, 0.02f), V(0, 0.16f, 0.02f), 0.03f, above, Yellow);
        s.Drum(V(0, 0, 0), V(0, -0.22f, 0), 0.03f, below, Yellow);
        foreach (var y in (ReadOnlySpan<float>)[-0.25f, 0.25f])
            s.Part().Box(V(0, y, 0), V(0.2f, 0.035f, 0.17f), Wood, 0.01f);
    }

    /// <summary>
    /// The casts come before the division, so it drops the remainder and each pixel becomes a block
    /// of 4 by 4: x from 4 to 7 reads column 1. A plate of 36 gives 144.
    /// </summary>
    static byte[] Enlarged(Picture icon) => Png.Colour(new Picture(icon.Width * Zoom, icon.Height * Zoom).Paint((x, y) => icon[(int)x / Zoom, (int)y / Zoom]));
}
