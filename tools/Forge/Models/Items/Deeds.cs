/*
 * Composes 32-pixel icons for achievements and perks in two layers: a flat background painted in
 * pixels, and a sign rendered from solids or cut from a monster's portrait. Plan calls
 * Achievements and Perks, which list an id, a builder and sometimes a lean; the Achievement and
 * Perk helpers turn these into named sprites. Sign does the rendering for both, so a change there
 * affects the two sets.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Skills;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The icons of achievements, which stand on a plinth, and of perks, which are on a round badge.</summary>
public sealed class Deeds : Atlas
{
    /// <summary>
    /// Sword, Dagger and Axe are passed to Arm to choose the weapon, so their values have to agree
    /// with the numbers Arm expects. Size is the whole icon and OnPlinth the square that the sign
    /// above the plinth may fill.
    /// </summary>
    const int Sword = 0,
        Dagger = 1,
        Axe = 2,
        Size = 32,
        OnPlinth = 24;

    protected override int Width => Size;
    protected override int Height => Size;

    /// <summary>
    /// These are the monsters whose portraits Achievements shows under ids 8 and 11. Keep the list
    /// in step with the victims used there.
    /// </summary>
    public override IEnumerable<Type> Uses => [typeof(Goblin), typeof(Kobold)];

    protected override void Plan()
    {
        Achievements();
        Perks();
    }

    /// <summary>
    /// The id becomes part of the sprite's name, so it must stay with its achievement. The ids run
    /// from 0 to 23 and then jump to 29; the order of the calls does not set them.
    /// </summary>
    void Achievements()
    {
        Achievement(0, s => Cup(s, Copper));
        Achievement(1, s => Cup(s, Steel));
        Achievement(2, s => Cup(s, Gold));
        Achievement(3, s =>
        {
            s.Egg(V(0, -0.1f, 0), V(0.15f, 0.12f, 0.08f), BrownFur);
            // Four toes stand 0.11 apart from x -0.165 to 0.165, the outer two at y 0.05 and the
            // inner two at 0.14, which makes the arc of a paw.
            for (var i = 0; i < 4; i++)
                s.Part().Egg(V(-0.165f + 0.11f * i, i is 0 or 3 ? 0.05f : 0.14f, 0.02f), V(0.055f, 0.07f, 0.05f), BrownFur);
        });
        Achievement(4, Target);
        Achievement(5, s => Wares.Book(s, Purple, sign => Wares.Star(sign, 0.1f, Gold)), 8);
        Achievement(6, s => Wares.Urn(s, Copper, Ice));
        Achievement(7, s => Wares.Hammer(s, Steel, Gold), -35);
        Achievement(8, new Goblin());
        Achievement(9, s => Pigeons.Build(s.At(default, Turn(0, 55, 0)), 0.7f));
        Achievement(10, s =>
        {
            Skull(s);
            Wares.Star(s.Part().At(V(0.16f, 0.18f, 0.25f)), 0.16f, Ice, 4, 0.25f);
        });
        Achievement(11, new Kobold());
        Achievement(12, s =>
        {
            s.Cone(V(-0.14f, -0.28f, 0), V(-0.14f, 0.28f, 0), 0.028f, 0.025f, Wood);
            s.Part().Blade(V(-0.11f, 0.13f, 0), V(0.26f, 0.1f, 0), V(0, 0, 1), 0.15f, 0.03f, Red);
        });
        Achievement(13, s =>
        {
            Wares.Star(s.At(V(0, 0.05f, -0.1f)), 0.3f, Yellow, 8, 0.4f);
            Arm(s.Part().At(V(0, 0, 0.1f)), Sword, Steel, 0);
        });
        Achievement(14, Hourglass);
        Achievement(15, s => Boot(s, Red));
        Achievement(16, s =>
        {
            s.Box(V(0, 0, 0), V(0.2f, 0.2f, 0.1f), Wood, 0.02f, Turn(0, 0, 10));
            Wares.Star(s.Part().At(V(0.06f, 0.06f, 0.16f)), 0.2f, Fire, 7, 0.45f);
        });
        Achievement(17, s => Wares.Star(s, 0.3f, Green));
        Achievement(18, s => Wares.Bomb(s, Navy, Fire));
        Achievement(19, s =>
        {
            Head(s);
            foreach (var x in (ReadOnlySpan<float>)[-0.18f, 0.18f])
                s.Part().Ball(V(x, 0.17f, 0), 0.1f, BrownHair);
        });
        Achievement(20, s => Page(s, Bone), 8);
        Achievement(21, s =>
        {
            Arm(s, Sword, Steel, 40);
            Arm(s.Part().At(V(0, 0, 0.1f)), Axe, Steel, -40);
        });
        Achievement(22, s => Wares.Fish(s, Blue, Orange, 0.22f, 0.13f), 25);
        Achievement(23, s =>
        {
            s.Box(V(0, -0.08f, 0), V(0.18f, 0.18f, 0.06f), Stone, 0.02f);
            s.Egg(V(0, 0.1f, 0), V(0.18f, 0.16f, 0.06f), Stone);
            s.Part().Ball(V(0.1f, -0.18f, 0.12f), 0.08f, Red);
        });
        Achievement(29, s => Wares.Bolt(s, 1.4f, Shock));
    }

    void Perks()
    {
        Perk(0, Green, s => Boot(s, Leather));
        Perk(1, Green, s =>
        {
            Wares.Heart(s.At(V(-0.08f, 0.06f, 0)), 1);
            Wares.Heart(s.Part().At(V(0.14f, -0.1f, 0.15f)), 0.65f);
        });
        Perk(2, Red, s => Arm(s, Axe, Steel, -30));
        Perk(3, Red, Wares.Knife, -45);
        Perk(4, Navy, s =>
        {
            // Depth orders the flames: the two tilted ones are behind the large one at z -0.05,
            // and the small yellow one is in front at 0.2.
            Wares.Drop(s, Orange);
            Wares.Drop(s.Part().At(V(-0.12f, -0.04f, -0.05f), Turn(0, 0, 25), 0.7f), Red);
            Wares.Drop(s.Part().At(V(0.12f, -0.04f, -0.05f), Turn(0, 0, -25), 0.7f), Red);
            Wares.Drop(s.Part().At(V(0, -0.07f, 0.2f), null, 0.5f), Yellow);
        });
        Perk(5, Blue, s =>
        {
            Shield(s.At(V(-0.12f, 0.06f, -0.1f), null, 0.8f), Red, Steel);
            Shield(s.Part().At(V(0.1f, -0.05f, 0.1f), null, 0.8f), Green, Gold);
        });
        Perk(6, Green, s => Wares.Flask(s, Red, 3));
        Perk(7, Red, Skull);
        Perk(8, Blue, Wares.Ticket, 14);
        Perk(9, Navy, s => Wares.Feather(s, Fire, Yellow), -35);
        Perk(10, Purple, s => Wares.Gem(s, 1, Ice));
        Perk(11, Red, s => Arm(s, Dagger, Steel, -45));
        Perk(12, Green, s =>
        {
            s.Hoop(V(0, 0, 0), 0.2f, 0.08f, White, Turn(90));
            // The balls sit on the ring's own radius of 0.2, about a quarter turn apart, as 1.57
            // is close to half of pi; the 0.8 starts them on the diagonal. At 0.088 they are just
            // thicker than the ring's 0.08, so they show as bands round it.
            for (var i = 0; i < 4; i++)
                s.Part().Ball(V(0.2f * MathF.Cos(i * 1.57f + 0.8f), 0.2f * MathF.Sin(i * 1.57f + 0.8f), 0.01f), 0.088f, Red);
        });
        Perk(13, Blue, Hourglass);
        Perk(14, Green, Wares.Caltrops);
        Perk(15, Purple, s => Wares.Star(s, 0.3f, Yellow));
        Perk(16, Navy, s => Wares.Boomerang(s, Wood, Red));
        Perk(17, Navy, s => Wares.Bow(s, Wood, Yellow), 45);
        Perk(18, Navy, s => Wares.Urn(s, Copper, Ice));
        Perk(19, Navy, s => Wares.Book(s, Purple, sign => Wares.Star(sign, 0.1f, Gold)), 8);
        Perk(20, Navy, s => Wares.Hammer(s, Steel, Gold), -35);
        Perk(21, Blue, s => Wares.Bag(s, Leather, Gold));
        Perk(22, Purple, Target);
        Perk(23, Purple, s => Wares.Drop(s, Blue));
    }

    /// <summary>
    /// Both this overload and the one for monsters wrap their source in a function and pass it on,
    /// so the sign is drawn only when the sprite's own function runs.
    /// </summary>
    void Achievement(int id, Action<Solids> build, float lean = 0) => Achievement(id, () => Sign(OnPlinth, build, lean));

    void Achievement(int id, Monster victim) => Achievement(id, () => MonsterIcons.Cut(victim.Portrait(), OnPlinth));

    /// <summary>
    /// The plinth fills rows 24 to 31 and the 24-pixel sign, stamped at (4, 1), fills rows 1 to 24.
    /// They share one row, so the sign stands on the plinth without a gap; it is stamped last to
    /// lie on top.
    /// </summary>
    void Achievement(int id, Func<Picture> sign) =>
        Sprite($"achievement_icon_{id}", () =>
            new Picture(Size, Size).Bevel(4, 24, 24, 8, Wood, 1, 2).Rect(11, 26, 10, 3, Gold[3]).Rect(11, 26, 10, 1, Gold[5]).Stamp(sign(), 4, 1)
        );

    /// <summary>
    /// The ovals go from the outside in, each covering the middle of the last. Shifted centres
    /// leave crescents: dark gold shows along the bottom of the rim, and the darker ground along
    /// the top of the field. The outline is drawn before the stamp, so it follows the badge and not
    /// the sign. The 22-pixel sign at (5, 5) leaves 5 pixels on each side.
    /// </summary>
    void Perk(int id, Ramp ground, Action<Solids> build, float lean = 0) =>
        Sprite($"player_perk_icon_{id}", () =>
            new Picture(Size, Size)
                .Oval(16, 16, 15, 15, Gold[2])
                .Oval(16, 15, 14, 14, Gold[4])
                .Oval(16, 16, 13, 13, ground[1])
                .Oval(16, 17, 12, 12, ground[2])
                .Outline()
                .Stamp(Sign(22, build, lean), 5, 5)
        );

    /// <summary>
    /// The lean turns the frame before the builder runs, so builders draw their sign upright and
    /// need not know the angle.
    /// </summary>
    static Picture Sign(int size, Action<Solids> build, float lean) => Camera.Fit(size, 0, 0, s => build(s.At(default, Turn(0, 0, lean))));

    /// <summary>
    /// Foot, stem and bowl overlap by 0.02 in height, so no gap opens between them. The handles are
    /// set back by 0.02, behind the middle of the bowl.
    /// </summary>
    static void Cup(Solids s, Ramp metal)
    {
        foreach (var x in (ReadOnlySpan<float>)[-0.19f, 0.19f])
            s.Hoop(V(x, 0.12f, -0.02f), 0.08f, 0.024f, metal, Turn(90));
        s.Part().Drum(V(0, -0.04f, 0), V(0, 0.26f, 0), 0.09f, 0.19f, metal);
        s.Cone(V(0, -0.2f, 0), V(0, -0.02f, 0), 0.04f, 0.04f, metal);
        s.Drum(V(0, -0.26f, 0), V(0, -0.18f, 0), 0.15f, 0.08f, metal);
    }

    static void Target(Solids s)
    {
        // Each disc starts where the one behind it ends and is 0.1 smaller: radii of 0.28, 0.18
        // and 0.08, with fronts at z 0.02, 0.04 and 0.06. That leaves a ring of each colour in
        // view.
        foreach (var (i, ramp) in new[] { Red, White, Red }.Index())
            s.Drum(V(0, 0, 0.02f * i), V(0, 0, 0.02f * i + 0.02f), 0.28f - 0.1f * i, 0.28f - 0.1f * i, ramp).NoShadow();
    }

    static void Hourglass(Solids s)
    {
        // The two halves meet at the origin with the same radius of 0.03, which forms the neck.
        s.Drum(V(0, 0, 0), V(0, 0.22f, 0), 0.03f, 0.16f, Ice);
        s.Drum(V(0, 0, 0), V(0, -0.22f, 0), 0.03f, 0.16f, Yellow);
        foreach (var y in (ReadOnlySpan<float>)[-0.25f, 0.25f])
            s.Part().Box(V(0, y, 0), V(0.2f, 0.035f, 0.17f), Wood, 0.01f);
    }
}
