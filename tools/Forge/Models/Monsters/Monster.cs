using System.Text.Json;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The base class for monsters. They face the viewer, since the hero comes from below.</summary>
public abstract class Monster : Figure
{
    protected override string Folder => "monsters";

    /// <summary>The monster's id in the game.</summary>
    public abstract int Number { get; }

    public virtual Picture Portrait() => Draw("idle_0");

    /// <summary>How many pixels of leaves, legs or horns lie above the face. The icon for lists leaves them out.</summary>
    public virtual int AboveFace => 0;

    /// <summary>Other monsters that the game draws with the same clips, in the colours of one of the variations.</summary>
    public virtual IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [];

    // The palette row of dead monsters; 0 if they keep their colours.
    int fallenRow;

    /// <summary>Adds a palette row for dead monsters, so that they look different from living ones in a crowd. Call it after the variations.</summary>
    protected void Fallen()
    {
        fallenRow = Variations + 1;
        Palette.Row(ramp => ramp.In("fallen", Ashen));
    }

    protected override void Finish(Outputs outputs, Sheet sheet)
    {
        base.Finish(outputs, sheet);
        // Bosses name their clips differently, and abilities have values of their own: those monsters have a file in content/tuning/MonsterAnims.
        if (!Clips.Any(clip => clip.Name == "walk") || Clips.Any(clip => clip.Name.StartsWith("ability", StringComparison.Ordinal)))
            return;
        foreach (var number in Kin.Select(kin => kin.Number).Prepend(Number))
            outputs.AddJson($"tuning/MonsterAnims/MonsterAnim_{number}.json", WriteClipNames);
    }

    void WriteClipNames(Utf8JsonWriter json)
    {
        json.WriteStartObject();
        foreach (var clip in Clips)
            json.WriteString(clip.Name, $"Animations/{Folder}/{Id}/{clip.Name}");
        if (Clips.Any(clip => clip.Name == "death"))
            json.WriteNumber("deathClipWeight", 50);
        if (fallenRow > 0)
        {
            WriteFallen(json, "death", "deathPalette", "deathPalletteVariation");
            WriteFallen(json, "deathFallback", "fallbackDeathPalette", "fallbackDeathPalletteVariation");
        }
        json.WriteEndObject();
    }

    void WriteFallen(Utf8JsonWriter json, string clip, string palette, string row)
    {
        if (!Clips.Any(other => other.Name == clip))
            return;
        json.WriteString(palette, Palette.Path);
        json.WriteNumber(row, fallenRow);
    }

    static uint Ashen(uint colour)
    {
        var (red, green, blue) = (colour >> 16 & 255, colour >> 8 & 255, colour & 255);
        var grey = (3 * red + 5 * green + 2 * blue) / 10;
        return Dim(red, 10) << 16 | Dim(green, 6) << 8 | Dim(blue, 26);

        uint Dim(uint part, uint floor) => floor + (part + 2 * grey) * 2 / 9;
    }

    /// <summary>The trail of a weapon, shown only on the frame on which it strikes.</summary>
    /// <param name="from">The time at which the strike began.</param>
    /// <param name="reach">The distance from the fist to the weapon's end.</param>
    protected static void Smear(Solids s, Stature stature, Func<float, Pose> move, float t, float from, float hit, float reach)
    {
        const int steps = 10;
        if (MathF.Abs(t - hit) > 0.01f)
            return;
        s.Trail(
            Ramps.White,
            1,
            [
                .. Enumerable
                    .Range(0, steps + 1)
                    .Select(step =>
                    {
                        var rig = new Rig(stature, move(float.Lerp(from, hit, (float)step / steps)));
                        var end = rig.RightArm.End + rig.Grip * reach;
                        var half = V(0.13f, 0, 0) - rig.Grip * 0.1f;
                        return (end + half, end - half);
                    }),
            ]
        );
    }

    /// <summary>The figure is hit, thrown over backwards, and bounces once.</summary>
    protected static Pose Falling(float t) =>
        Pose.Keys(
            t,
            (
                0,
                new Pose
                {
                    Chest = V(-20, 0, 8),
                    Head = V(-20, 0, 0),
                    RightHand = V(0.9f, 0.3f, 0.3f),
                    LeftHand = V(0.9f, 0.4f, 0.3f),
                    Hips = V(0, 0.25f, 0),
                }
            ),
            (
                0.4f,
                new Pose
                {
                    Tip = V(-55, 0, 6),
                    Hips = V(0, 0.5f, -0.4f),
                    RightHand = V(0.8f, 0.8f, 0.3f),
                    LeftHand = V(0.9f, 0.7f, 0.3f),
                    RightFoot = V(0.1f, 0.4f, 0.5f),
                    LeftFoot = V(0.1f, 0.3f, 0.2f),
                }
            ),
            (0.65f, Lying),
            (0.8f, Lying with { Hips = V(0, -0.5f, -0.6f), RightFoot = V(0.2f, 0.1f, 0.2f) }),
            (1, Lying)
        );

    static Pose Lying =>
        new()
        {
            Tip = V(-84, 0, 8),
            Hips = V(0, -0.72f, -0.6f),
            Head = V(10, 20, 0),
            RightHand = V(1, 0.25f, -0.1f),
            LeftHand = V(0.9f, -0.3f, -0.1f),
            RightFoot = V(0.4f, 0, 0.1f),
            LeftFoot = V(0.2f, 0.1f, 0),
            Grip = V(1, 0.2f, 0.1f),
        };

    /// <summary>The figure is spun round and lands on its side.</summary>
    protected static Pose FallingAside(float t) =>
        Pose.Keys(
            t,
            (
                0,
                new Pose
                {
                    Chest = V(-12, 30, 14),
                    Head = V(-15, 20, 0),
                    RightHand = V(0.9f, 0.3f, 0.3f),
                    LeftHand = V(0.7f, 0.6f, 0.3f),
                    Hips = V(0, 0.2f, 0),
                }
            ),
            (
                0.4f,
                new Pose
                {
                    Turn = 35,
                    Tip = V(-20, 0, -40),
                    Hips = V(0.3f, 0.25f, 0),
                    RightHand = V(0.9f, 0.6f, 0.3f),
                    LeftHand = V(0.8f, 0.8f, 0.3f),
                    LeftFoot = V(0.3f, 0.4f, 0),
                }
            ),
            (0.65f, LyingAside),
            (0.8f, LyingAside with { Hips = V(0.5f, -0.52f, 0) }),
            (1, LyingAside)
        );

    static Pose LyingAside =>
        new()
        {
            Turn = 20,
            Tip = V(-15, 0, -84),
            Hips = V(0.5f, -0.72f, 0),
            Head = V(0, 0, 15),
            RightHand = V(0.3f, 0.9f, 0.4f),
            LeftHand = V(0.5f, 0.2f, 0.7f),
            LeftFoot = V(0.1f, 0.3f, 0.2f),
        };

    /// <summary>Two legs, with feet that point in the figure's direction.</summary>
    protected static void Legs(Solids s, Rig rig, float thick, Ramp skin, Ramp? shoes = null)
    {
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.Joint, thick, thick * 0.88f, skin);
            s.Cone(leg.Joint, leg.End, thick * 0.88f, thick * 0.75f, skin);
            s.Egg(leg.End + V(0, 0, thick * 0.6f).Turned(rig.Body), V(thick * 0.95f, thick * 0.72f, thick * 1.45f), shoes ?? skin, rig.Body);
        }
    }

    protected static void Arm(Solids s, Limb arm, float thick, Ramp skin, Ramp? hand = null)
    {
        s.Part().Cone(arm.Root, arm.Joint, thick, thick * 0.85f, skin);
        s.Cone(arm.Joint, arm.End, thick * 0.85f, thick, skin);
        s.Ball(arm.End, thick * 1.3f, hand ?? skin);
    }
}
