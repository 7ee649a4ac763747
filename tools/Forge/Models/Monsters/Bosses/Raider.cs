/*
 * Gives an AxeFighter the looks and clips of a horned raider. Plan lists the clips, built from
 * poses and moves inherited from AxeFighter, and ties sounds, events and shakes to frame numbers.
 * Figure draws the body from the Rig's joints, and the axe has its own override, so the figure and
 * the weapon can be changed apart. Wind, Mouth, Awake and Glint in the Moment drive the cape and
 * beard, the mouth, the eyes and the shine of the blades.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A robber who demands a toll on the road, with horns, a beard and iron armour.</summary>
public sealed class Raider : AxeFighter
{
    const int Step = 11005;
    const int Shing = 11078;
    const int Pound = 11079;
    const int Landing = 11080;
    const int Leaps = 11081;

    static readonly Ramp Face = new("wind skin", 0x6c2c3c, 0xa8544a, 0xdc8a62, 0xf6ba8c, 0xffe2bc);
    static readonly Ramp Beard = new("fox beard", 0x501830, 0x98302c, 0xd85c28, 0xf8963c, 0xffd07c);
    static readonly Ramp Wool = new("storm wool", 0x1c2048, 0x2e3a74, 0x4a60a4, 0x7a94cc, 0xbcd4f0);
    static readonly Ramp Hide = new("wolf hide", 0x2c2840, 0x4c4860, 0x787488, 0xaaa8b4, 0xdedfe0);
    /// <summary>
    /// Colours the blades, the flash, the Streak and the light in the eyes, so a new colour here
    /// changes all four.
    /// </summary>
    static readonly Ramp Edge = new("storm edge", 0x3c48a8, 0x6c94e8, 0xa8d4fc, 0xdcf4ff, 0xffffff);

    public override int Number => 73;

    /// <summary>
    /// Set by an initialiser, which C# runs before the base constructors, so the measures are ready
    /// for them. They place the joints; the thickness of limbs and armour is fixed in the drawing
    /// methods.
    /// </summary>
    protected override Stature Measures { get; } =
        new()
        {
            HipHeight = 0.92f,
            Torso = 0.92f,
            Neck = 0.44f,
            Shoulder = 0.66f,
            Hip = 0.3f,
            Arm = 1.06f,
            ChinUp = 24,
        };

    protected override Ramp Streak => Edge;

    protected override void Plan()
    {
        Loop("birandi_idle2", 8, 8, (s, t) => Build(s, new Moment(Ready(t)) { Wind = 0.2f * Wave(t) }));
        // The loop has eight frames and the steps sound on 1 and 5, half a cycle apart, one for
        // each foot.
        Loop("birandi_run", 8, 6, (s, t) => Build(s, new Moment(Run(t)) { Wind = 1 + 0.3f * Wave(t * 2) }))
            .Plays(1, Step)
            .Plays(5, Step)
            .Shake(1, 1)
            .Shake(5, 1);
        // Frame 3, the wind-up, is held for 30 steps and the strike on frame 4 for 3. The event,
        // sound, hit and shake share that index and must move together if a frame is added before
        // it.
        Once("birandi_axe_swipe", Swipe).Steps(7, 8, 9, 30, 3, 3, 15, 9).On(4, "DoDamage").Plays(4, Shing).Hits(4, 0, -0.85f, 1).Shake(4, 1);
        Once("birandi_beast_swing", Beast).Steps(7, 8, 8, 8, 8, 26, 3, 12, 18, 9).On(6, "BossProjectile").Plays(6, Shing).Shake(6, 2);
        // One more frame is appended to Fall: the Knees pose bent further forward with the eyes
        // shut. It takes the last and longest step, 30.
        Once("birandi_death", [.. Fall, new Moment(Knees with { Chest = V(40, 0, 6), Head = V(24, 0, 0) }) { Awake = false }])
            .Steps(10, 16, 12, 14, 14, 30)
            .Plays(3, Pound)
            .Shake(3, 2);
        Once("birandi_jump", Jump).Steps(7, 5, 14, 5, 9).Plays(1, Leaps).Plays(4, Landing);
        // The same pattern as the swipe, with the 30-step hold on frame 5 and the blow on frame 6.
        Once("birandi_overhead_smash", Smash).Steps(8, 8, 8, 8, 8, 30, 3, 28, 10, 9).On(6, "DoDamage").Plays(6, Pound).Hits(6, 0, -0.95f, 1).Shake(6, 3);
        Loop("birandi_stunned", 8, 8, (s, t) => Build(s, Dizzy(t)));
        Loop("birandi_laugh_loop", 6, 6, (s, t) => Build(s, Laugh(t)));
        // A shorter cut of Beast, reusing six of its frames. The strike, Beast[6], becomes index 3
        // here, which is why the event, sound and shake say 3 and not 6. The steps add up to 57
        // instead of 107.
        Once("birandi_beast_swing_short", [Beast[1], Beast[4], Beast[5], Beast[6], Beast[7], Beast[9]])
            .Steps(8, 8, 20, 3, 10, 8)
            .On(3, "BossProjectile")
            .Plays(3, Shing)
            .Shake(3, 1);
    }

    protected override void Figure(Solids s, Rig rig, Moment now)
    {
        Cape(s, rig, now);
        Legs(s, rig);
        Trunk(s, rig);
        Head(s.Part().At(s.Snap(rig.Head + V(0, 0.02f, 0.1f).Turned(rig.ChestTurn)), rig.HeadTurn), now);
        Arm(s, rig, rig.LeftArm, 1);
        Arm(s, rig, rig.RightArm, -1);
    }

    static void Cape(Solids s, Rig rig, Moment now)
    {
        var back = s.Part().At(rig.Chest, rig.ChestTurn);
        // Negative wind is cut to 0 so that the cape never swings in towards the body. At 0 the
        // hem hangs at -1.4 high and -0.5 back; at 1, as in the run, it lifts to -0.8 and streams
        // out to -1.1.
        var blown = MathF.Max(0, now.Wind);
        back.Cloth(
            V(0, 0.4f, 1),
            Wool,
            (V(0, 0.12f, -0.4f), 0.5f),
            (V(0, -0.7f + 0.2f * blown, -0.55f - 0.3f * blown), 0.68f),
            (V(0, -1.4f + 0.6f * blown, -0.5f - 0.6f * blown), 0.74f)
        );
    }

    static void Legs(Solids s, Rig rig)
    {
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.29f, 0.22f, Wool);
            s.Part().Cone(leg.Joint, leg.End + V(0, 0.08f, 0), 0.22f, 0.2f, Hide);
            // The straps sit at 25 and 55 percent of the way from knee to foot, so they stay on
            // the shin in each pose.
            foreach (var high in (float[])[0.25f, 0.55f])
                s.Part().Hoop(Mix(leg.Joint, leg.End, high), 0.19f, 0.04f, Leather, rig.Body);
            s.Part().Egg(leg.End + V(0, 0.02f, 0.14f).Turned(rig.Body), V(0.21f, 0.16f, 0.33f), Leather, rig.Body);
        }
    }

    static void Trunk(Solids s, Rig rig)
    {
        var belly = s.Part().At(Mix(rig.Hips, rig.Chest, 0.42f), rig.ChestTurn);
        belly.Egg(V(0, 0, 0.04f), V(0.5f, 0.5f, 0.42f), DarkSteel);
        belly.Egg(V(0, 0.42f, 0), V(0.66f, 0.4f, 0.42f), DarkSteel).Melt(0.12f);
        // Single rings of the mail shine.
        for (var row = 0; row < 4; row++)
        {
            // Odd rows shift by 0.08, about half of the 0.17 spacing, so the rings are staggered
            // like mail. The depth shrinks with the square of i, from 0.44 to 0.32, to follow the
            // round belly.
            for (var i = -2; i <= 2; i++)
                belly.Pixels(V(0.17f * i + 0.08f * (row % 2), 0.4f - 0.2f * row, 0.44f - 0.03f * i * i), DarkSteel[4], 1, 1, 0.25f);
        }
        // Belt, buckle, cloths and purse turn with the body, while the mail above turns with the
        // chest.
        var hips = s.Part().At(rig.Hips, rig.Body);
        hips.Hoop(V(0, 0.08f, 0), 0.42f, 0.1f, Leather);
        hips.Part().Drum(V(0, 0.08f, 0.46f), V(0, 0.08f, 0.58f), 0.17f, 0.15f, Gold);
        hips.Part().Cloth(V(0, 0, 1), Hide, (V(0, -0.02f, 0.44f), 0.26f), (V(0, -0.3f, 0.48f), 0.3f), (V(0, -0.56f, 0.44f), 0.2f));
        foreach (var side in (int[])[-1, 1])
            hips.Part()
                .Cloth(
                    V(side, 0, 1),
                    Leather,
                    (V(side * 0.34f, 0, 0.24f), 0.2f),
                    (V(side * 0.46f, -0.34f, 0.26f), 0.22f),
                    (V(side * 0.5f, -0.5f, 0.22f), 0.18f)
                );
        // The purses of robbed travellers.
        hips.Part().Ball(V(0.34f, -0.14f, 0.42f), 0.13f, Leather);
        // The ring closes the neck of the purse, 0.1 above its centre; shift both together.
        hips.Part().Hoop(V(0.34f, -0.04f, 0.42f), 0.05f, 0.025f, Gold);

        var chest = s.Part().At(rig.Chest, rig.ChestTurn);
        chest.Cone(V(0.55f, 0.16f, 0.26f), V(-0.4f, -0.5f, 0.46f), 0.07f, 0.07f, Leather);
        for (var i = -4; i <= 4; i++)
        {
            var x = 0.16f * i;
            // The fur tips rise and draw back towards the shoulders: -0.06 high and 0.4 forward in
            // the middle, 0.132 and 0.08 at the ends.
            chest.Part().Cone(V(x, 0.26f, 0), V(x * 1.2f, -0.06f + 0.012f * i * i, 0.4f - 0.02f * i * i), 0.19f, 0.05f, Hide);
        }
    }

    static void Head(Solids head, Moment now)
    {
        head.Egg(V(0, 0, 0), V(0.36f, 0.34f, 0.34f), Face);
        // A beard in two plaits with rings.
        head.Part().Egg(V(0, -0.24f, 0.14f), V(0.38f, 0.24f, 0.3f), Beard);
        foreach (var side in (int[])[-1, 1])
        {
            // The plaits use the raw wind, so unlike the cape they also swing forward when it is
            // negative. The ring moves by 0.08 and the tip by 0.1, because the ring sits higher on
            // the plait.
            head.Part().Cone(V(side * 0.15f, -0.34f, 0.26f), V(side * 0.2f, -0.74f, 0.3f - 0.1f * now.Wind), 0.15f, 0.07f, Beard);
            head.Part().Hoop(V(side * 0.19f, -0.6f, 0.3f - 0.08f * now.Wind), 0.075f, 0.035f, Gold);
            head.Part().Cone(V(0, -0.1f, 0.36f), V(side * 0.3f, -0.2f - 0.04f * now.Mouth, 0.3f), 0.085f, 0.03f, Beard).Lit(0.1f);
        }
        head.Part().Egg(V(0, -0.02f, 0.36f), V(0.09f, 0.08f, 0.1f), Face).Lit(0.1f);
        // Up to 0.25 the beard simply covers the mouth. Above that its height is cut to whole
        // pixels: 0.3 gives 1, 0.7 gives 3 and 1 gives 4, before scaling.
        if (now.Mouth > 0.25f)
            head.Pixels(V(0, -0.2f, 0.42f), Ink.Black, now.Pixels(5), now.Pixels((int)(1 + 3 * now.Mouth)), 0.25f);

        // An iron helmet with a nose guard and two huge horns.
        head.Part().Egg(V(0, 0.16f, -0.02f), V(0.4f, 0.32f, 0.39f), DarkSteel);
        head.Part().Hoop(V(0, 0.1f, 0), 0.37f, 0.06f, Gold);
        head.Part().Cone(V(0, 0.16f, 0.38f), V(0, -0.02f, 0.43f), 0.05f, 0.045f, Gold);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.34f, 0.24f, 0), V(side * 0.66f, 0.3f, 0), 0.14f, 0.11f, Bone);
            // Each section of the horn starts at the point and thickness where the last one ended,
            // (0.66, 0.3) at 0.11 and then (0.82, 0.56) at 0.075. Change such pairs together or
            // the horn breaks apart.
            head.Cone(V(side * 0.66f, 0.3f, 0), V(side * 0.82f, 0.56f, 0.02f), 0.11f, 0.075f, Bone);
            head.Cone(V(side * 0.82f, 0.56f, 0.02f), V(side * 0.74f, 0.86f, 0.06f), 0.075f, 0.01f, Bone);
            head.Part().Hoop(V(side * 0.4f, 0.25f, 0), 0.13f, 0.045f, Gold, Turn(0, 0, 80));
            if (now.Awake)
            {
                head.Pixels(V(side * 0.16f, 0.03f, 0.36f), Ink.Black, now.Pixels(4), now.Pixels(3), 0.25f);
                // The light lies 0.01 in front of the black of the eye, so it isn't hidden by it.
                // A closed eye is a line one pixel high.
                head.Pixels(V(side * 0.15f, 0.02f, 0.37f), Edge[4], now.Pixels(2), now.Pixels(2), 0.27f);
            }
            else
            {
                head.Pixels(V(side * 0.16f, 0.02f, 0.36f), Ink.Black, now.Pixels(4), 1, 0.25f);
            }
        }
    }

    static void Arm(Solids s, Rig rig, Limb arm, int side)
    {
        s.Part().Cone(arm.Root, arm.Joint, 0.24f, 0.18f, Face);
        s.Part().Cone(arm.Joint, arm.End, 0.2f, 0.18f, Face);
        s.Part().Cone(Mix(arm.Joint, arm.End, 0.2f), Mix(arm.Joint, arm.End, 0.85f), 0.23f, 0.21f, Leather);
        s.Part().Hoop(Mix(arm.Joint, arm.End, 0.8f), 0.18f, 0.045f, Gold, Turn(60));
        s.Part().Ball(arm.End, 0.21f, Face);
        var shoulder = s.Part().At(arm.Root + V(side * 0.05f, 0.1f, 0).Turned(rig.ChestTurn), rig.ChestTurn);
        // The shoulders differ on purpose: steel with a bone spike on the left, where side is 1,
        // and plain fur on the right.
        shoulder.Egg(V(0, 0, 0), V(0.32f, 0.25f, 0.32f), side > 0 ? DarkSteel : Hide);
        if (side > 0)
            shoulder.Part().Cone(V(0.14f, 0.16f, 0.06f), V(0.34f, 0.44f, 0.08f), 0.08f, 0.012f, Bone);
    }

    /// <summary>An axe with two blades.</summary>
    protected override void Axe(Solids axe, Moment now)
    {
        axe.Cone(V(0, -0.8f, 0), V(0, 1.5f, 0), 0.065f, 0.07f, Leather);
        axe.Part().Ball(V(0, -0.82f, 0), 0.11f, Gold);
        // Both blades are mirrored in x, so this axe looks the same from either side and needs no
        // choice of edge.
        foreach (var side in (int[])[-1, 1])
        {
            axe.Part().Blade(V(side * 0.03f, 1.2f, 0), V(side * 0.36f, 1.2f, 0), V(0, 0, 1), 0.15f, 0.36f, DarkSteel, 0.07f);
            // The bright edge starts at 0.34, inside the dark blade that ends at 0.36, which
            // leaves no gap. Glint adds to its light as a wind-up builds.
            axe.Part().Blade(V(side * 0.34f, 1.2f, 0), V(side * 0.54f, 1.2f, 0), V(0, 0, 1), 0.5f, 0.42f, Edge, 0.045f).Lit(0.1f + now.Glint);
        }
        axe.Part().Box(V(0, 1.2f, 0), V(0.12f, 0.2f, 0.11f), Gold, 0.03f);
        axe.Part().Cone(V(0, 1.45f, 0), V(0, 1.78f, 0), 0.07f, 0.012f, Bone);
        // The flash appears only at a full Glint, at the upper corner of the blade on the negative
        // side.
        if (now.Glint >= 1)
            Flash(axe, V(-0.48f, 1.62f, 0.2f), Edge);
    }
}
