/*
 * Turns every speaking character into a set of 64 by 64 pictures, one silent and one talking for
 * each mood, and one blink. Plan collects the characters from People and Others, then adds the
 * flame and its waving frames. Bust and Flame make a head without a face; Face keeps that head and
 * registers the pictures, and Draw paints eyes, brows and mouth onto a copy. The head is built
 * when its first picture is drawn, and the later ones reuse it.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>
/// The portraits of everybody who speaks. Each head is built once; eyes, brows and mouth are added for every mood: "mona_happy" and
/// "mona_happy_talk", and "mona_blink" for all moods.
/// </summary>
public sealed partial class Portraits : Atlas
{
    const int Size = 64;
    const int WavingFrames = 10;

    /// <summary>
    /// Only moods in this list get pictures. Their names, in lower case, become part of the sprite
    /// names, so renaming a mood renames sprites.
    /// </summary>
    static readonly Mood[] Moods = [Mood.Normal, Mood.Happy, Mood.Sad, Mood.Angry, Mood.Scared];

    enum Mood
    {
        Normal,
        Happy,
        Sad,
        Angry,
        Scared,
    }

    protected override void Plan()
    {
        People();
        Others();
        var ember = new Features(0, 6) { Brows = null, Blush = 0xff8a2c };
        Face("ember", () => Flame(0.35f, 0), ember);
        for (var i = 0; i < WavingFrames; i++)
        {
            // These are declared inside the loop, so each delayed drawing keeps its own values.
            // The mouth is open in frames 0 to 4 and the eyes are shut only in frame 7.
            var (t, blinks) = (i / (float)WavingFrames, i == 7);
            Sprite($"ember_wave_{i}", () => Draw(Flame(t, 9), ember, Mood.Happy, talks: t < 0.5f, blinks));
        }
    }

    /// <summary>The position of the eyes, counted from the picture's middle, and the colours of the face.</summary>
    sealed record Features(int X, int Y)
    {
        /// <summary>
        /// Half the distance between the eyes: 6 puts them 12 pixels apart.
        /// </summary>
        public int Apart { get; init; } = 6;
        public Ink Iris { get; init; } = 0x3a2434;
        public Ink White { get; init; } = 0xffffff;
        /// <summary>
        /// Null leaves the brows out.
        /// </summary>
        public Ink? Brows { get; init; } = 0x4a2a2c;
        public Ink? Blush { get; init; }
        /// <summary>
        /// Counted down from the eyes, not from the picture's middle. With Y = 2 the eyes are at 34
        /// and the mouth at 44.
        /// </summary>
        public int Mouth { get; init; } = 10;

        /// <summary>False for a face with a beak or a snout, which needs no drawn mouth.</summary>
        public bool HasMouth { get; init; } = true;
    }

    void Face(string name, Func<Picture> draw, Features at)
    {
        // All eleven pictures share this one head.
        var head = new Lazy<Picture>(draw);
        foreach (var mood in Moods)
        {
            var own = $"{name}_{mood.ToString().ToLowerInvariant()}";
            Sprite(own, () => Draw(head.Value, at, mood, talks: false, blinks: false));
            Sprite(own + "_talk", () => Draw(head.Value, at, mood, talks: true, blinks: false));
        }
        Sprite(name + "_blink", () => Draw(head.Value, at, Mood.Normal, talks: false, blinks: true));
    }

    static Picture Draw(Picture head, Features at, Mood mood, bool talks, bool blinks)
    {
        // Painting on the shared head itself would leave the last mood's face under the next one.
        var face = head.Copy();
        var (x, y) = (Size / 2 + at.X, Size / 2 + at.Y);
        foreach (var side in (int[])[-1, 1])
        {
            var eye = x + side * at.Apart;
            // The blush lies two rows below the eye, moved outwards by 2.
            if (at.Blush is { } blush && mood is Mood.Happy or Mood.Scared)
                face.Rect(eye + side * 2 - 1, y + 5, 4, 2, blush);
            Eye(face, eye, y, at, mood, blinks);
            if (at.Brows is { } brow)
                Brow(face, eye, y - 6, side, mood, brow);
        }
        if (at.HasMouth)
            Lips(face, x, y + at.Mouth, mood, talks);
        // A drop of sweat beside the right eye, with a pointed top and one bright pixel.
        if (mood == Mood.Scared)
            face.Rect(x + at.Apart + 8, y - 4, 2, 4, 0x80d4f4).Rect(x + at.Apart + 8, y - 5, 1, 1, 0x80d4f4).Rect(x + at.Apart + 8, y - 3, 1, 1, 0xffffff);
        return face;
    }

    static void Eye(Picture face, int x, int y, Features at, Mood mood, bool closed)
    {
        // A closed eye is the same in every mood, as this returns before the mood is looked at.
        if (closed)
        {
            face.Rect(x - 2, y, 5, 1, Ink.Black).Rect(x - 2, y - 1, 1, 1, Ink.Black);
            return;
        }
        // Fear opens the eye by one row at the top and shrinks the iris from 3 by 4 to 2 by 2.
        var wide = mood == Mood.Scared ? 1 : 0;
        face.Rect(x - 2, y - 3 - wide, 5, 7 + wide, Ink.Black)
            .Rect(x - 3, y - 2 - wide, 1, 5 + wide, Ink.Black)
            .Rect(x - 2, y - 2 - wide, 5, 5 + wide, at.White);
        var size = mood == Mood.Scared ? 2 : 3;
        face.Rect(x - size / 2, y - 1, size, mood == Mood.Scared ? 2 : 4, at.Iris).Rect(x - size / 2, y - 1, 1, 1, 0xffffff);
        // A heavy lid that also covers the top row of white; the iris starts just below it.
        if (mood == Mood.Angry)
            face.Rect(x - 2, y - 3, 5, 2, Ink.Black);
        if (mood == Mood.Sad)
            face.Rect(x - 2, y - 3, 5, 1, Ink.Black).Rect(x - 2, y + 3, 5, 1, 0x80d4f4);
    }

    static void Brow(Picture face, int x, int y, int side, Mood mood, Ink ink)
    {
        // Offsets for the ends near the nose and near the temple; positive is down. Anger with the
        // brow at 28 gives 29 inside and 26 outside, a frown.
        var (inner, outer) = mood switch
        {
            Mood.Happy => (-2, -2),
            Mood.Sad => (-3, 0),
            Mood.Angry => (1, -2),
            Mood.Scared => (-4, -2),
            _ => (0, 0),
        };
        face.Line(x - side * 3, y + inner, x + side * 3, y + outer, ink).Line(x - side * 3, y + inner + 1, x + side * 3, y + outer + 1, ink);
    }

    static void Lips(Picture face, int x, int y, Mood mood, bool talks)
    {
        const uint dark = 0x5a1a30,
            tongue = 0xe0605c;
        if (talks)
        {
            var (wide, high) = mood switch
            {
                Mood.Happy => (9, 6),
                Mood.Scared => (5, 6),
                Mood.Angry => (9, 5),
                _ => (6, 5),
            };
            // The tongue is always in the last row but one: at height 6 the mouth ends at y + 3
            // and the tongue is at y + 2.
            face.Plate(x - wide / 2, y - 2, wide, high, 1, dark).Rect(x - wide / 2 + 1, y + high - 4, wide - 2, 1, tongue);
            if (mood is Mood.Angry or Mood.Happy)
                face.Rect(x - wide / 2 + 1, y - 2, wide - 2, 1, 0xffffff);
            return;
        }
        switch (mood)
        {
            case Mood.Happy:
                face.Rect(x - 4, y - 1, 1, 2, dark).Rect(x + 4, y - 1, 1, 2, dark).Rect(x - 3, y + 1, 7, 1, dark);
                break;
            case Mood.Sad:
                face.Rect(x - 3, y + 1, 1, 1, dark).Rect(x + 3, y + 1, 1, 1, dark).Rect(x - 2, y, 5, 1, dark);
                break;
            case Mood.Angry:
                face.Rect(x - 4, y + 1, 3, 1, dark).Rect(x - 2, y, 5, 1, dark).Rect(x + 2, y + 1, 3, 1, dark);
                break;
            case Mood.Scared:
                face.Rect(x - 4, y, 2, 1, dark).Rect(x - 2, y + 1, 2, 1, dark).Rect(x, y, 2, 1, dark).Rect(x + 2, y + 1, 2, 1, dark);
                break;
            default:
                // The calm mouth is lifted at one corner only.
                face.Rect(x - 2, y, 5, 1, dark).Rect(x + 3, y - 1, 1, 1, dark);
                break;
        }
    }

    static Picture Bust(Action<Solids> build, float turn = 0)
    {
        var solids = new Solids(turn, 6);
        build(solids);
        // The last two numbers are the middle of the lower edge, where the bust stands.
        return Camera.Draw(solids, Size, Size, Size / 2, Size);
    }

    /// <summary>The face of the flame that lives in the great fire and in the hero.</summary>
    /// <param name="wave">The height in pixels to which the flame throws its hands, one after the other.</param>
    static Picture Flame(float t, float wave)
    {
        var stage = new Stage(Size, Size, 24);
        stage.Flame(0, -18, 50, 58, t, 3, 1.4f).Ball(0, -4, 20, 0.95f);
        // The sine is positive in the first half, which lifts the right hand, and negative in the
        // second, which lifts the left. With a wave of 9 the right hand peaks at t = 0.25, rising
        // from -4 to 5; with 0 both rest.
        foreach (var side in (int[])[-1, 1])
            stage.Ball(side * 25, -4 + wave * MathF.Max(0, side * MathF.Sin(t * MathF.Tau)), 6, 1.1f);
        return stage.Burn(Fire).Picture;
    }
}
