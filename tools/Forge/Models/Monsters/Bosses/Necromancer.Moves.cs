/*
 * Builds the named clips of a floating caster and its book from a small set of key moments. Plan
 * sets up the colour variations, then the clips that Build draws, and finally calls Book for the
 * clips in which Loose draws the book alone. Single-run clips mostly blend or adjust the fixed
 * moments, while looping ones compute a moment from t through Idle, Recite or Raise. The start,
 * loop and end clips meet in Lifted or Read, so changing one of those changes each clip built on
 * it. On, Plays and Shake point at frames by index and depend on the order of the moments.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The necromancer's movements: the necromancer floats, and the book does the heavy work.</summary>
public sealed partial class Necromancer
{
    /// <summary>
    /// The idle pose at its first instant. The portrait and the swipe use it, so their resting pose
    /// agrees with the idle loop.
    /// </summary>
    static readonly Pose Rest = Float(0);

    /// <summary>
    /// The hovering pose at time t. Chest and hands get a small shift of phase against the hips, so
    /// the body doesn't move as one stiff block.
    /// </summary>
    static Pose Float(float t) =>
        new()
        {
            Hips = V(0, 0.05f * Wave(t), 0),
            Chest = V(6 + 2 * Wave(t, 0.1f), 0, 0),
            RightHand = V(0.45f, -0.5f + 0.05f * Wave(t, 0.2f), 0.45f),
            LeftHand = V(0.55f, -0.25f + 0.05f * Wave(t, 0.2f), 0.5f),
        };

    /// <summary>
    /// Adds the book to the hovering pose, with its own phase so that it bobs apart from the body.
    /// Glow stays between 0.2 and 0.6, below the 0.7 at which Head draws the large eyes.
    /// </summary>
    static Moment Idle(float t) =>
        new(Float(t))
        {
            Book = V(1.15f, 1.35f + 0.08f * Wave(t, 0.3f), 0.55f),
            Wind = 0.3f * Wave(t, 0.1f),
            Glow = 0.4f + 0.2f * Wave(t),
        };

    /// <summary>
    /// Most single-run clips start from this moment or return to it, which lets them join the idle
    /// loop without a jump.
    /// </summary>
    static readonly Moment Still = Idle(0);

    /// <summary>
    /// The top of the slam: the body leans back and the enlarged book hangs high overhead. The
    /// death clip borrows this body but sets the book's size back to 1.
    /// </summary>
    static readonly Moment Heaved = new(
        new Pose
        {
            Hips = V(0, 0.12f, -0.2f),
            Chest = V(-18, 0, 0),
            Head = V(8, 0, 0),
            RightHand = V(-0.1f, 0.95f, 0.25f),
            LeftHand = V(-0.1f, 0.95f, 0.25f),
        }
    )
    {
        Book = V(0, 3.35f, 0.35f),
        BookTurn = V(-20, 0, 0),
        BookSize = 1.35f,
        Glow = 0.9f,
        Mouth = 0.5f,
    };
    /// <summary>
    /// The impact: the chest is bent forward by 44 degrees, and the head tilts back by 30 so that
    /// the face stays visible. The book lies almost flat in front, at its largest size.
    /// </summary>
    static readonly Moment Slammed = new(
        new Pose
        {
            Hips = V(0, -0.12f, 0.45f),
            Chest = V(44, 0, 0),
            Head = V(-30, 0, 0),
            RightHand = V(-0.25f, -0.5f, 1.1f),
            LeftHand = V(-0.25f, -0.5f, 1.1f),
        }
    )
    {
        Book = V(0, 0.3f, 2.3f),
        BookTurn = V(-72, 0, 0),
        BookSize = 1.5f,
        Glow = 1,
        Mouth = 1,
    };

    /// <summary>
    /// The end of the start clip and the beginning of the end clip for raising the dead. Raise
    /// moves the book around the same height of 1.5.
    /// </summary>
    static readonly Moment Lifted = new(
        new Pose
        {
            Hips = V(0, 0.2f, 0),
            Chest = V(-14, 0, 0),
            Head = V(-8, 0, 0),
            RightHand = V(0.8f, 0.85f, 0.2f),
            LeftHand = V(0.8f, 0.85f, 0.2f),
        }
    )
    {
        Book = V(0, 1.5f, 1.15f),
        BookTurn = V(-34, 0, 0),
        Open = 1,
        Glow = 1,
        Mouth = 0.8f,
    };

    /// <summary>
    /// The shared moment of the reading clips, with the open book in front of the chest.
    /// </summary>
    static readonly Moment Read = new(
        new Pose
        {
            Hips = V(0, 0.05f, 0),
            Chest = V(14, 0, 0),
            Head = V(6, 0, 0),
            RightHand = V(0.2f, -0.35f, 0.8f),
            LeftHand = V(0.2f, -0.35f, 0.8f),
        }
    )
    {
        Book = V(0, 1.35f, 1.2f),
        BookTurn = V(-40, 0, 0),
        Open = 1,
        Glow = 0.6f,
    };
    /// <summary>
    /// Takes the open book with its place and tilt from Read and replaces the rest. Static fields
    /// are filled in the order of the text, so Read must stay above; otherwise this would copy a
    /// moment of zeros, with no book and nothing of the figure.
    /// </summary>
    static readonly Moment Cast = Read with
    {
        Pose = new Pose
        {
            Hips = V(0, 0.1f, 0.15f),
            Chest = V(20, 0, 0),
            Head = V(-18, 0, 0),
            RightHand = V(0.15f, 0.1f, 1.05f),
            LeftHand = V(0.5f, 0.5f, -0.1f),
        },
        Glow = 1,
        Mouth = 1,
        Wind = -0.6f,
    };

    /// <summary>
    /// The wind-up of the swipe: the chest is turned 40 degrees to one side while the head turns
    /// back against it. Tear turns the other way, and the difference between the two gives the
    /// trail its length.
    /// </summary>
    static readonly Pose Grasp = new()
    {
        Hips = V(-0.1f, 0.05f, -0.2f),
        Chest = V(-6, -40, -6),
        Head = V(2, 30, 0),
        RightHand = V(0.65f, 0.6f, 0.1f),
        LeftHand = V(0.35f, -0.3f, 0.6f),
    };
    static readonly Pose Tear = new()
    {
        Hips = V(0, -0.12f, 0.5f),
        Chest = V(36, 34, 6),
        Head = V(-24, -24, 0),
        RightHand = V(-0.4f, -0.5f, 1.05f),
        LeftHand = V(0.8f, 0.1f, -0.3f),
    };

    /// <summary>
    /// The mouth follows the size of a wave at double speed, so it opens on both halves of each
    /// swing. Glow swings around 0.65 and passes 0.7, where the eyes and the letters change to
    /// their brighter form.
    /// </summary>
    static Moment Recite(float t) =>
        Read with
        {
            Book = V(0, 1.35f + 0.05f * Wave(t), 1.2f),
            Mouth = MathF.Abs(Wave(t * 2)),
            Glow = 0.65f + 0.3f * Wave(t),
            Wind = 0.3f * Wave(t),
        };

    /// <summary>
    /// Lifted in motion: the mouth moves between 0.2 and 1 and doesn't close completely while the
    /// chant goes on.
    /// </summary>
    static Moment Raise(float t) => Lifted with { Book = V(0, 1.5f + 0.1f * Wave(t), 1.15f), Wind = 0.5f * Wave(t), Mouth = 0.6f + 0.4f * Wave(t * 2) };

    protected override void Plan()
    {
        // A palette row for each spell that is being prepared.
        Variation((Robe, Ramps.Green), (Soul, Ramps.Venom));
        Variation((Robe, Ramps.Navy), (Soul, Ramps.Ice));
        Variation((Robe, Ramps.Purple), (Soul, Ramps.Shock));
        Variation((Robe, Ramps.Leather), (Soul, Ramps.Fire));

        const string he = "undead_necromancer_boss_";
        Loop(he + "idle", 8, 9, (s, t) => Build(s, Idle(t)));
        // The book leaves the hands and sinks at the side from height 2.4 to 0.12, while its glow
        // flickers out. BookSize is set to 1 in each frame because Heaved and Slammed enlarge the
        // book. Towards the end Here drops to 0.5, which makes Build add flames and draw both body
        // and book at half size; the long last step rests on that picture.
        Once(
                he + "death",
                Still with
                {
                    Mouth = 1,
                    Glow = 1,
                },
                Heaved with
                {
                    BookSize = 1,
                    Book = V(0.9f, 2.4f, 0.4f),
                    Glow = 1,
                    Mouth = 1,
                    Wind = 1,
                },
                Heaved with
                {
                    BookSize = 1,
                    Book = V(1, 2f, 0.4f),
                    Glow = 0.4f,
                    Mouth = 1,
                    Wind = -1,
                },
                Heaved with
                {
                    BookSize = 1,
                    Book = V(1.1f, 1.2f, 0.5f),
                    Glow = 1,
                    Mouth = 1,
                    Wind = 1,
                },
                Moment.Mix(Heaved, Slammed, 0.6f) with
                {
                    BookSize = 1,
                    Book = V(1.15f, 0.4f, 0.6f),
                    BookTurn = V(-60, 0, 0),
                    Glow = 0.5f,
                    Here = 0.9f,
                },
                Slammed with
                {
                    BookSize = 1,
                    Book = V(1.15f, 0.12f, 0.6f),
                    BookTurn = V(-80, 0, 0),
                    Glow = 0.2f,
                    Here = 0.72f,
                },
                Slammed with
                {
                    BookSize = 1,
                    Book = V(1.15f, 0.12f, 0.6f),
                    BookTurn = V(-80, 0, 0),
                    Glow = 0,
                    Here = 0.5f,
                }
            )
            .Steps(8, 12, 10, 12, 10, 12, 30)
            .Plays(0, Fall)
            .Shake(5, 2)
            .Hold();
        // Replaces only the pose and the wind of the idle moment, so the book keeps bobbing as
        // before. Wind stays between 0.1 and 0.9, so the hem always trails to the same side.
        Loop(he + "walk", 8, 7, (s, t) =>
            Build(
                s,
                Idle(t) with
                {
                    Pose = Float(t) with { Chest = V(20, 5 * Wave(t), 5 * Wave(t)), Hips = V(0, 0.06f * Wave(t), 0.15f) },
                    Wind = 0.5f + 0.4f * Wave(t),
                }
            )
        );
        // The heave is slow and its last frame is held for 18, then the impact at index 4 takes
        // only 3. Damage, sound and shake all name that index; a moment added before it means
        // moving all three, and Steps needs one more number.
        Once(
                he + "bookslam",
                Moment.Mix(Still, Heaved, 0.4f),
                Moment.Mix(Still, Heaved, 0.8f),
                Heaved,
                Heaved with
                {
                    Book = V(0, 3.5f, 0.25f),
                    Mouth = 0.8f,
                    Glow = 1,
                },
                Slammed,
                Slammed with
                {
                    Mouth = 0.5f,
                    Book = V(0, 0.24f, 2.3f),
                },
                Moment.Mix(Slammed, Still, 0.45f),
                Moment.Mix(Slammed, Still, 0.85f)
            )
            .Steps(6, 8, 14, 18, 3, 20, 9, 8)
            .On(4, "BookSlamDamage")
            .Plays(1, Talk)
            .Plays(4, Smash)
            .Shake(4, 2);
        // Tome shows an open book only above 0.5. At 0.3 of the way the book is still shut; at 0.7
        // it is already open, with its halves turned a little further than in the last frame.
        Once(he + "raise_dead_start", Moment.Mix(Still, Lifted, 0.3f) with { Open = 0 }, Moment.Mix(Still, Lifted, 0.7f), Lifted)
            .Steps(8, 8, 10)
            .Plays(0, Casting);
        Loop(he + "raise_dead_idle", 8, 6, (s, t) => Build(s, Raise(t))).Plays(0, Summon);
        // The way back mirrors the start: after the 0.4 blend Open is still 0.6, so the book shuts
        // only in the last frame.
        Once(he + "raise_dead_end", Lifted, Moment.Mix(Lifted, Still, 0.4f), Moment.Mix(Lifted, Still, 0.85f) with { Open = 0 }).Steps(6, 8, 8);
        // Open is set by hand in both blends, which places the moment of opening between the first
        // and the second frame.
        Once(he + "reading_start", Moment.Mix(Still, Read, 0.35f) with { Open = 0 }, Moment.Mix(Still, Read, 0.75f) with { Open = 1 }, Read)
            .Steps(9, 9, 10)
            .Plays(0, Reading);
        Loop(he + "reading_loop", 8, 7, (s, t) => Build(s, Recite(t))).Plays(2, Talk);
        // Starts with two instants of the recital, a quarter and a half of the way through, so
        // that the cast grows out of the reading loop. The strike at index 3 is short and carries
        // the sound, and the last blend leans back towards Read.
        Once(
                he + "reading_spellcast",
                Recite(0.25f),
                Recite(0.5f) with
                {
                    Glow = 1,
                },
                Moment.Mix(Read, Cast, 0.5f),
                Cast,
                Cast with
                {
                    Wind = -0.3f,
                },
                Moment.Mix(Cast, Read, 0.6f)
            )
            .Steps(10, 12, 6, 5, 16, 9)
            .Plays(3, Casting);
        // Here the book does the casting: it rises from 1.35 to 2.1 and grows to 1.25 before it
        // sinks back. Its highest frame is held longest and shakes the view. The clip begins and
        // ends with Read, so it fits between rounds of the reading loop.
        Once(
                he + "reading_book_spellcast",
                Read,
                Lifted with
                {
                    Book = V(0, 1.9f, 1.1f),
                    BookSize = 1.1f,
                },
                Lifted with
                {
                    Book = V(0, 2.1f, 1.1f),
                    BookSize = 1.25f,
                },
                Lifted,
                Read
            )
            .Steps(8, 12, 18, 9, 8)
            .Plays(1, Casting)
            .Shake(2, 1);
        // An even blend would leave Open at 0.5 and the next at 0.15; both are set to 0, so the
        // book is shut as soon as the hands begin to lower.
        Once(he + "reading_finished", Read, Moment.Mix(Read, Still, 0.5f) with { Open = 0 }, Moment.Mix(Read, Still, 0.85f) with { Open = 0 })
            .Steps(8, 8, 8)
            .Plays(1, Reading);
        // Each frame starts from Still, so the book stays at its resting place while the right
        // hand strikes. The chest winds up from -40 to -54 degrees over the held frames, then
        // swings to the other side in one short frame. Only that frame, index 4, sets Swept,
        // because a trail in the following frames would repeat the stroke.
        Once(
                he + "soulstealer",
                Still with
                {
                    Pose = Pose.Mix(Rest, Grasp, 0.5f),
                },
                Still with
                {
                    Pose = Grasp,
                    Glow = 0.7f,
                    Mouth = 0.3f,
                },
                Still with
                {
                    Pose = Grasp with { Chest = V(-10, -50, -6) },
                    Glow = 1,
                    Mouth = 0.6f,
                },
                Still with
                {
                    Pose = Grasp with { Chest = V(-12, -54, -6) },
                    Glow = 1,
                    Mouth = 0.8f,
                    Wind = 0.4f,
                },
                Still with
                {
                    Pose = Tear,
                    Glow = 1,
                    Mouth = 1,
                    Swept = Grasp,
                    Wind = -0.8f,
                },
                Still with
                {
                    Pose = Tear with { Chest = V(38, 42, 6) },
                    Glow = 1,
                    Mouth = 0.8f,
                    Wind = -0.5f,
                },
                Still with
                {
                    Pose = Pose.Mix(Tear, Rest, 0.5f),
                    Glow = 0.8f,
                },
                Still with
                {
                    Pose = Pose.Mix(Tear, Rest, 0.85f),
                }
            )
            .Steps(6, 7, 12, 14, 3, 14, 8, 7)
            .On(4, "DoDamage")
            .Plays(1, Talk)
            .Plays(4, Swipe)
            .Shake(4, 1);
        // With Here at 1 - t, the first frame shows the whole figure without flames. Later ones
        // shrink and turn it, and below 0.12 only the flames are drawn, which dwindle to nothing
        // at the end.
        Once(he + "teleport", 7, 4, (s, t) => Build(s, Still with { Here = 1 - t, Glow = 1, Wind = t })).Plays(0, Vanish);
        // The same in reverse; the wind dies down as the figure becomes whole.
        Once(he + "teleport_in", 7, 4, (s, t) => Build(s, Still with { Here = MathF.Max(0.05f, t), Glow = 1, Wind = 1 - t })).Plays(0, Vanish);
        Book();
    }

    /// <summary>The released book, which flies by itself, looks around and bites.</summary>
    void Book()
    {
        // The spin unwinds from a full turn to zero, so the book arrives facing the viewer, ready
        // for its idle loop.
        Once("book_respawn", 7, 5, (s, t) => Loose(s, t, 0, Over(t), 360 * (1 - t))).Plays(0, Summon);
        Loop("book_idle", 8, 7, (s, t) => Loose(s, t, 0.15f + 0.15f * Wave(t), 1, 0));
        // The mouth closes while the book spins and shrinks. The square makes it shrink slowly at
        // first, down to a tenth of its size.
        Once("book_death", 7, 6, (s, t) => Loose(s, t, 1 - t, 1 - 0.9f * t * t, 420 * t)).Plays(0, BookFall);
        // The three cast clips hand the size on: it grows from 1 to 1.1, swings around 1.12 in the
        // loop and returns from 1.12 to 1. The start and end pass 0 for the time, so the book
        // hovers and flaps only in the loop.
        Once("book_cast_start", 4, 6, (s, t) => Loose(s, 0, 0, 1 + 0.1f * t, 0)).Plays(0, Casting);
        Loop("book_cast_loop", 8, 5, (s, t) => Loose(s, t, 0.5f + 0.5f * Wave(t * 2), 1.12f + 0.05f * Wave(t), 0));
        Once("book_cast_end", 4, 6, (s, t) => Loose(s, 0, 0.6f * (1 - t), 1.12f - 0.12f * t, 0));
        // The jaws open over the first four of the eight frames, up to about 0.86 at t 3/7, snap
        // shut for the next two and end half open. The snap falls on index 4, which has the
        // shortest step and the sound; keep the limit of 0.55 and that index in agreement.
        Once("book_bite", 8, 5, (s, t) => Loose(
                    s,
                    0,
                    t < 0.55f ? t * 2
                        : t < 0.75f ? 0
                        : 0.5f,
                    t < 0.55f ? 1 + 0.4f * t : 1.1f,
                    0
                ))
            .Steps(5, 6, 8, 14, 3, 8, 8, 6)
            .Plays(4, BookBite);
    }

    /// <summary>
    /// Draws the book without its owner. The time t drives hovering, swaying and wing beats, bite
    /// opens the jaws, and spin is added in degrees to the roll.
    /// </summary>
    static void Loose(Solids s, float t, float bite, float size, float spin)
    {
        // Keeps the scale above zero for clips that let the book grow from nothing.
        if (size < 0.06f)
            size = 0.06f;
        var book = s.At(V(0, 0.1f * Wave(t), 0), Quaternion.Concatenate(Turn(-26, 8 * Wave(t, 0.2f), 5 * Wave(t) + spin), Quaternion.Identity), 0.82f * size);
        foreach (var side in (int[])[-1, 1])
        {
            // The book's clasps beat like wings.
            var lift = 0.35f * Wave(t * 2);
            book.Part().Cone(V(side * 0.4f, 0.2f, -0.05f), V(side * 0.95f, 0.4f + lift, -0.15f), 0.1f, 0.06f, Ramps.Leather);
            // The root of the wing rises by only 0.4 of the lift and its tip by all of it, so the
            // wing swings instead of sliding up and down.
            book.Part().Blade(V(side * 0.6f, 0.3f + 0.4f * lift, -0.1f), V(side * 1.15f, 0.1f + lift, -0.15f), V(0, 0, 1), 0.24f, 0.02f, Cover, 0.05f);
        }
        // Passing 0 for open selects the shut book, the only form with a face and jaws. The glow
        // of 0.8 gives the bright eye, and pixel counts go through unchanged since there is no
        // Moment to scale them.
        Tome(book, 0, bite, 0.8f, count => count);
    }
}
