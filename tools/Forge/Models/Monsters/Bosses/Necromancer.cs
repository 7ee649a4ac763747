/*
 * Draws a skeletal robed caster and its book for a single Moment. Build first lets Here decide how
 * much is flame and how much is figure, then makes a Rig from the pose, hands it to Gown and its
 * limbs to Arm, and adds the head, the book and the trail of a swipe. Tome also serves the book
 * that flies alone, so it takes plain numbers and a function for pixel counts instead of a Moment.
 * Sizes in pixels don't shrink with the space they are drawn in, which is why they go through
 * Pixels.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A necromancer with a large magic book that has a life of its own.</summary>
public sealed partial class Necromancer : Monster
{
    /// <summary>
    /// These numbers are handed to Plays together with the index of a frame.
    /// </summary>
    const int Talk = 11058;
    const int Swipe = 11059;
    const int BookBite = 11060;
    const int Smash = 11061;
    const int Fall = 11062;
    const int Reading = 11063;
    const int Casting = 11064;
    const int Summon = 11065;
    const int BookFall = 11066;
    const int Vanish = 11067;

    static readonly Ramp Robe = new("lich robe", 0x1a1436, 0x332456, 0x553a7c, 0x8458a4, 0xc48cd0);
    static readonly Ramp Lining = new("lich lining", 0x12323c, 0x1c5c54, 0x2f9468, 0x74d07c, 0xd6f8b0);
    /// <summary>
    /// The colour of everything that burns: eyes, letters, flames, the gem and the trail. Plan
    /// swaps it in the variations, so a glowing detail in another ramp would not change with the
    /// spell.
    /// </summary>
    static readonly Ramp Soul = new("lich soul", 0x146a54, 0x2cb46c, 0x7ce87c, 0xc8fca4, 0xfcffe8);
    static readonly Ramp Cover = new("lich cover", 0x40122e, 0x742038, 0xac3a40, 0xdc6c50, 0xf8ac7c);

    /// <summary>
    /// Shared by Build and Sweep, so that the trail is measured with the same arms that are drawn.
    /// </summary>
    static readonly Stature Gaunt = new()
    {
        HipHeight = 1.05f,
        Torso = 0.98f,
        Neck = 0.5f,
        Shoulder = 0.6f,
        Hip = 0.2f,
        Arm = 1.1f,
        ChinUp = 24,
    };

    public override int Number => 79;

    protected override int Width => 224;
    protected override int Height => 256;
    protected override int PivotY => 152;

    /// <summary>The necromancer in one frame: the pose, and the position of the book.</summary>
    readonly record struct Moment(Pose Pose)
    {
        public float Mouth { get; init; }

        /// <summary>How brightly the eyes and the letters burn, from 0 to 1.</summary>
        public float Glow { get; init; } = 0.4f;

        /// <summary>The middle of the floating book.</summary>
        public Vector3 Book { get; init; } = V(1.15f, 1.35f, 0.55f);
        /// <summary>
        /// The turn of the book in degrees around x, y and z, as Build passes it to Turn.
        /// </summary>
        public Vector3 BookTurn { get; init; } = V(0, -14, -8);

        /// <summary>0 when the book is shut, 1 when it is open.</summary>
        public float Open { get; init; }
        /// <summary>
        /// At 0.05 or less the book isn't drawn at all; the portrait uses 0 for this.
        /// </summary>
        public float BookSize { get; init; } = 1;

        /// <summary>How far the hem is blown aside.</summary>
        public float Wind { get; init; }

        /// <summary>How much of the necromancer has appeared, from 0 to 1; the rest is a turning flame.</summary>
        public float Here { get; init; } = 1;
        /// <summary>
        /// The pose at the start of a swipe, set only in the frame that shows the trail.
        /// </summary>
        public Pose? Swept { get; init; }
        public float Size { get; init; } = 1;

        /// <summary>
        /// Follows Size alone, not Here, and returns at least 1. At the portrait's 0.52 a count of
        /// 6 gives 3.12 and then 3.
        /// </summary>
        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));

        /// <summary>
        /// Blends two moments, with a at t 0 and b at t 1. Size isn't listed and comes from a, as
        /// would any property added later without a line here. Swept is cleared, since a blended
        /// frame would otherwise repeat the trail of a. Inside this struct a bare Mix means this
        /// method, so the vector version needs the name Space in front.
        /// </summary>
        public static Moment Mix(Moment a, Moment b, float t) =>
            a with
            {
                Pose = Forge.Pose.Mix(a.Pose, b.Pose, t),
                Mouth = float.Lerp(a.Mouth, b.Mouth, t),
                Glow = float.Lerp(a.Glow, b.Glow, t),
                Book = Space.Mix(a.Book, b.Book, t),
                BookTurn = Space.Mix(a.BookTurn, b.BookTurn, t),
                Open = float.Lerp(a.Open, b.Open, t),
                BookSize = float.Lerp(a.BookSize, b.BookSize, t),
                Wind = float.Lerp(a.Wind, b.Wind, t),
                Here = float.Lerp(a.Here, b.Here, t),
                Swept = null,
            };
    }

    public override Picture Portrait()
    {
        const float size = 0.52f;
        return Shoot(s => Build(s.At(Vector3.Zero, null, size), new Moment(Rest) { Size = size, BookSize = 0 }));
    }

    static void Build(Solids s, Moment now)
    {
        // The flames come before s is replaced below, so they keep their full size while the
        // figure shrinks.
        if (now.Here < 1)
            Flame(s, now.Here);
        // So little of the figure is left that the flames alone stand for it.
        if (now.Here < 0.12f)
            return;
        // The figure rises, turns and shrinks as it fades: at Here 0.5 it is 0.35 higher, turned
        // by 150 degrees and half as large. The book and the trail are drawn through the same s
        // and go along with it.
        if (now.Here < 1)
            s = s.At(V(0, 0.7f * (1 - now.Here), 0), Turn(0, 300 * (1 - now.Here)), now.Here);
        var rig = new Rig(Gaunt, now.Pose);
        Gown(s, rig, now);
        foreach (var (arm, side) in ((Limb, int)[])[(rig.LeftArm, 1), (rig.RightArm, -1)])
            Arm(s, arm, side);
        Head(s.Part().At(s.Snap(rig.Head), rig.HeadTurn), now);
        // The carried book gets a bite of 0, so its mouth stays a narrow slit; only the released
        // book opens it.
        if (now.BookSize > 0.05f)
            Tome(s.Part().At(now.Book, Turn(now.BookTurn.X, now.BookTurn.Y, now.BookTurn.Z), now.BookSize), now.Open, 0, now.Glow, now.Pixels);
        if (now.Swept is { } before)
            s.Trail(Soul, 1, Sweep(before, now.Pose));
    }

    /// <summary>
    /// Gives 13 pairs of points along the right hand's path, from mixed poses so that it curves
    /// with the arm. The band reaches from 0.1 before the hand to 0.75 beyond it, which covers the
    /// claws.
    /// </summary>
    static (Vector3 Inner, Vector3 Outer)[] Sweep(Pose from, Pose to)
    {
        const int steps = 12;
        return
        [
            .. Enumerable
                .Range(0, steps + 1)
                .Select(step =>
                {
                    var rig = new Rig(Gaunt, Pose.Mix(from, to, (float)step / steps));
                    var along = Vector3.Normalize(rig.RightArm.End - rig.RightArm.Joint);
                    return (rig.RightArm.End - along * 0.1f, rig.RightArm.End + along * 0.75f);
                }),
        ];
    }

    /// <summary>
    /// Nine balls wind upwards in a spiral that becomes narrower. They stand 0.7 radians apart,
    /// almost one full turn in all, and the spiral turns further as the figure disappears.
    /// </summary>
    static void Flame(Solids s, float here)
    {
        var gone = 1 - here;
        for (var i = 0; i < 9; i++)
        {
            var around = i * 0.7f + gone * 5;
            var high = 0.25f + 0.26f * i;
            var wide = (0.75f - 0.06f * i) * (0.35f + here);
            // The balls are largest when about 0.45 of the figure is gone. Once more than about
            // 0.91 is gone the clamp holds the sine at half a turn, where it is practically zero,
            // so the flames vanish too.
            var size = 0.26f * MathF.Sin(MathF.PI * Math.Clamp(gone * 1.1f, 0.05f, 1));
            s.Part().Ball(V(wide * MathF.Sin(around), high, wide * MathF.Cos(around)), size, Soul).Glow(3 + i % 3);
        }
    }

    static void Gown(Solids s, Rig rig, Moment now)
    {
        // Wind of either sign pushes the hem to its side, but also always backwards, hence the
        // absolute value.
        var hem = V(0.35f * now.Wind, 0.28f, -0.12f * MathF.Abs(now.Wind));
        s.Part().Cone(rig.Hips, Mix(rig.Hips, hem, 0.6f), 0.38f, 0.58f, Robe);
        for (var i = -3; i <= 3; i++)
        {
            var top = Mix(rig.Hips, hem, 0.5f) + V(0.19f * i, 0, 0.3f - 0.03f * i * i);
            // Even strips hang lower than odd ones, which gives a ragged edge; comparing with 0
            // also works for the negative i. The square of i moves the outer strips back, so the
            // row curves around the body.
            var low = hem + V(0.27f * i - 0.1f * now.Wind, (i % 2 == 0 ? -0.12f : 0.06f) + 0.05f * MathF.Sin(i + 4 * now.Wind), 0.36f - 0.05f * i * i);
            s.Part().Cone(top, low, 0.22f, 0.05f, Robe);
        }
        s.Part()
            .Cloth(
                V(0, 0, 1),
                Lining,
                (rig.Hips + V(0, 0.15f, 0.42f), 0.17f),
                (Mix(rig.Hips, hem, 0.5f) + V(0, 0, 0.66f), 0.2f),
                (hem + V(0, 0.1f, 0.62f), 0.13f)
            );
        var chest = s.Part().At(rig.Chest, rig.ChestTurn);
        // Drawn on s without a new Part, like the chest below, so waist and chest continue the
        // part that was opened for the chest.
        s.Cone(rig.Hips, Mix(rig.Hips, rig.Chest, 0.7f), 0.38f, 0.36f, Robe);
        chest.Egg(V(0, -0.2f, 0), V(0.6f, 0.46f, 0.4f), Robe);
        // The ribs are visible in the open robe.
        for (var i = 0; i < 3; i++)
            chest.Part().Egg(V(0, -0.1f - 0.17f * i, 0.28f), V(0.25f - 0.03f * i, 0.055f, 0.16f), Bone);
        foreach (var side in (int[])[-1, 1])
        {
            chest.Part().Cone(V(side * 0.3f, 0.06f, 0.1f), V(side * 0.9f, 0.34f, -0.1f), 0.26f, 0.07f, Robe);
            // The spike starts just inside the tip of the shoulder piece, so it seems to grow out
            // of it.
            chest.Part().Cone(V(side * 0.86f, 0.32f, -0.08f), V(side * 1.05f, 0.66f, -0.12f), 0.085f, 0.012f, Bone);
            chest.Part().Blade(V(side * 0.26f, 0, -0.2f), V(side * 0.52f, 0.72f, -0.32f), V(0, 0.2f, 1), 0.24f, 0.05f, Lining, 0.06f);
        }
        // The glow goes from 2 to 5; the default Glow of 0.4 gives 3.
        chest.Part().Egg(V(0, 0.1f, 0.3f), V(0.13f, 0.13f, 0.1f), Soul).Glow(2 + (int)MathF.Round(3 * now.Glow));
        s.Part().Hoop(rig.Hips + V(0, 0.16f, 0), 0.4f, 0.075f, Gold, rig.Body);
        s.Part().Ball(rig.Hips + V(0, 0.12f, 0.46f), 0.12f, Bone);
    }

    static void Arm(Solids s, Limb arm, int side)
    {
        s.Part().Cone(arm.Root, arm.Joint, 0.2f, 0.2f, Robe);
        s.Cone(arm.Joint, Mix(arm.Joint, arm.End, 0.7f), 0.2f, 0.32f, Robe);
        // A black ball near the mouth of the sleeve makes it look hollow, and the bone of the
        // forearm comes out through it.
        s.Part().Ball(Mix(arm.Joint, arm.End, 0.82f), 0.25f, Black);
        s.Part().Cone(Mix(arm.Joint, arm.End, 0.6f), arm.End, 0.075f, 0.075f, Bone);
        s.Part().Ball(arm.End, 0.13f, Bone);
        var along = Vector3.Normalize(arm.End - arm.Joint);
        // Spreads the fingers across the line of sight, so they don't hide each other. This needs
        // a forearm that doesn't point straight along that line.
        var across = Vector3.Normalize(Vector3.Cross(along, s.Viewer));
        foreach (var finger in (int[])[-1, 0, 1])
            s.Part().Cone(arm.End + across * finger * 0.1f, arm.End + across * finger * 0.22f + along * (0.36f + 0.03f * side * finger), 0.055f, 0.02f, Bone);
    }

    /// <summary>
    /// Expects a space in which Build has just opened a part, so the hood is drawn without a Part
    /// of its own. Jaw and mouth move by pixels and small shifts, without a hinge.
    /// </summary>
    static void Head(Solids head, Moment now)
    {
        head.Egg(V(0, 0.04f, -0.14f), V(0.46f, 0.52f, 0.42f), Robe);
        head.Part().Egg(V(0, 0.06f, 0.08f), V(0.36f, 0.38f, 0.34f), Bone);
        head.Egg(V(0, -0.1f, 0.24f), V(0.22f, 0.2f, 0.2f), Bone).Melt(0.04f);
        head.Part().Egg(V(0, -0.3f - 0.1f * now.Mouth, 0.22f), V(0.19f, 0.1f, 0.18f), Bone).Lit(-0.1f);
        // The cast cuts off the fraction: the gap is 1 pixel high below a Mouth of 0.5, 2 from
        // there and 3 only at exactly 1.
        head.Pixels(V(0, -0.2f - 0.04f * now.Mouth, 0.44f), Ink.Black, now.Pixels(7), now.Pixels(1 + (int)(2 * now.Mouth)), 0.3f);
        foreach (var side in (int[])[-1, 1])
        {
            var eye = V(side * 0.16f, 0.05f, 0.4f);
            head.Pixels(eye, Ink.Black, now.Pixels(6), now.Pixels(5), 0.3f);
            // Above 0.7 the eyes jump from 2 by 2 pixels to 4 by 3 and take a brighter colour. The
            // small step in z puts them in front of the black sockets.
            head.Pixels(eye + V(0, 0, 0.01f), Soul[now.Glow > 0.7f ? 5 : 4], now.Pixels(now.Glow > 0.7f ? 4 : 2), now.Pixels(now.Glow > 0.7f ? 3 : 2), 0.32f);
            head.Part().Cone(V(side * 0.24f, 0.36f, 0.1f), V(side * 0.56f, 0.56f, 0.02f), 0.1f, 0.08f, DarkSteel);
            // Continues the horn from the end of the first cone, with the same point and radius,
            // so the bend has no gap.
            head.Cone(V(side * 0.56f, 0.56f, 0.02f), V(side * 0.52f, 1.04f, 0.08f), 0.08f, 0.012f, DarkSteel);
        }
        head.Pixels(V(0, -0.08f, 0.46f), Ink.Black, now.Pixels(2), now.Pixels(2), 0.3f);
        head.Part().Hoop(V(0, 0.3f, 0.04f), 0.33f, 0.06f, Gold, Turn(14));
        head.Part().Cone(V(0, 0.36f, 0.34f), V(0, 0.72f, 0.34f), 0.1f, 0.012f, Gold);
        head.Part().Ball(V(0, 0.38f, 0.42f), 0.075f, Soul).Glow(5);
    }

    /// <summary>A book as large as a shield, with its cover towards the viewer. It opens upwards, either to be read from behind or to bite.</summary>
    static void Tome(Solids book, float open, float bite, float glow, Func<int, int> pixels)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // In a shut book the halves lie on each other; in an open one each half lies on its own side of the spine.
            var reach = open > 0.5f ? V(0.42f * side, 0, 0) : Vector3.Zero;
            // There are only two forms, split at 0.5. Above that the halves turn by 24 degrees
            // times (2 - open): about 36 just after opening and 24 when fully open. A shut book
            // ignores the exact value and sets its halves 0.09 before and behind the middle.
            var leaf = book.At(open > 0.5f ? V(0, 0, 0) : V(0, 0, 0.09f * side), Turn(0, open > 0.5f ? side * 24 * (2 - open) : 0));
            leaf.Part().Box(reach, V(0.42f, 0.56f, 0.05f), Cover, 0.03f);
            // In a shut book the paper lies on the inner side of each cover; in an open one both
            // pages face the reader.
            leaf.Part().Box(reach + V(0, 0, open > 0.5f ? 0.08f : -0.05f * side), V(0.37f, 0.5f, 0.06f), Underpaper, 0.02f);
            if (open > 0.5f)
            {
                // Four lines of writing, alternately 15 and 11 pixels long, so that they look like
                // text with uneven ends.
                for (var line = 0; line < 4; line++)
                    leaf.Pixels(reach + V(0, 0.32f - 0.2f * line, 0.16f), Soul[glow > 0.7f ? 4 : 2], pixels(line % 2 == 0 ? 15 : 11), 1, 0.2f);
            }
        }
        // The fittings and the face belong to the front of the shut cover, so bite has no effect
        // on an open book.
        if (open > 0.5f)
            return;
        foreach (var (x, y) in ((int, int)[])[(-1, -1), (1, -1), (-1, 1), (1, 1)])
            book.Part().Box(V(0.36f * x, 0.48f * y, 0.14f), V(0.1f, 0.1f, 0.04f), Gold, 0.02f);
        book.Part().Egg(V(0, 0.14f, 0.13f), V(0.24f, 0.19f, 0.09f), Bone);
        book.Pixels(V(0, 0.14f, 0.22f), Soul[glow > 0.6f ? 5 : 3], pixels(6), pixels(6), 0.2f);
        book.Pixels(V(0, 0.14f, 0.23f), Ink.Black, pixels(2), pixels(6), 0.22f);
        // The mouth grows with bite from a slit of 0.04 to 0.18, and the teeth below move with its
        // edges.
        book.Part().Egg(V(0, -0.24f, 0.14f), V(0.28f, 0.04f + 0.14f * bite, 0.05f), Black);
        for (var tooth = -2; tooth <= 2; tooth++)
        {
            book.Part().Cone(V(0.11f * tooth, -0.2f + 0.12f * bite, 0.17f), V(0.11f * tooth, -0.3f + 0.08f * bite, 0.19f), 0.045f, 0.01f, Bone).NoShadow();
            // The lower teeth appear only when the mouth is open wide enough; in a narrower one
            // they would cross the upper ones. At bite 1 the upper tips are at -0.22 and the lower
            // at -0.26, so a gap stays between them.
            if (bite > 0.3f)
                book.Part()
                    .Cone(V(0.11f * tooth, -0.28f - 0.12f * bite, 0.17f), V(0.11f * tooth, -0.18f - 0.08f * bite, 0.19f), 0.045f, 0.01f, Bone)
                    .NoShadow();
        }
    }

    /// <summary>
    /// Has the colours of Bone under its own name, so the pages can be told apart from the bones.
    /// </summary>
    static readonly Ramp Underpaper = Bone.As("lich paper");

    /// <summary>
    /// One frame for each moment, with 6 as the time of a frame until Steps gives each its own. The
    /// index comes from rounding t over the list, so the order of the arguments is the order of the
    /// frames that On and Plays count from 0.
    /// </summary>
    Clip Once(string name, params Moment[] moments) => Once(name, moments.Length, 6, (s, t) => Build(s, moments[(int)MathF.Round(t * (moments.Length - 1))]));
}
