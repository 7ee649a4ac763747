/*
 * Draws a kobold in a hat and skirt, with a glowing star on a staff. Plan gives Build a pose and a
 * number, shine, which sets the size and glow of the star and also opens the mouth. Build takes
 * the body from Kobold.Unarmed and hangs the clothes and the staff on the rig it returns. Cast
 * moves the body during the attack, while the keys for shine in Plan run beside it.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A kobold sage with a star in a lantern, which she releases in front of her enemies.</summary>
public sealed class KoboldSage : Monster
{
    public override int Number => 16;

    protected override void Plan()
    {
        Variation((Blue, Purple), (Shock, Venom));
        Variation((Blue, Red), (Shock, Fire));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, Kobold.Ready(Pose.Stand(t)), t, 0.2f));
        Loop("walk", 8, 5, (s, t) => Build(s, Kobold.Ready(Pose.Walk(t, 0.6f)), t, 0.2f));
        // The star grows while the staff is raised and peaks at 1.6 at t = 0.72, the key at which
        // Cast thrusts the hand forwards. Move both keys together, or the flash no longer meets
        // the gesture.
        Once("meleeattack", 8, 5, (s, t) => Build(s, Cast(t), t, Keys(t, (0, 0.2f), (0.55f, 1), (0.72f, 1.6f), (1, 0.2f))))
            .Steps(6, 6, 7, 11, 10, 4, 10, 7)
            .Strikes(5, warns: 3, "ShamanBurst")
            .Plays(5, MonsterNoise.Spell);
        Once("surprise", 4, 6, (s, t) => Build(s, Pose.Stand(0) with { Hips = V(0, 0.8f * Hop(t), 0), LeftHand = V(1, 0.5f, 0.2f) }, t, 1))
            .Plays(0, MonsterNoise.Startled);
        Once("death", 6, 4, (s, t) => Build(s, Falling(t), t, 0, t < 0.3f)).Steps(4, 4, 4, 4, 4, 20);
    }

    static Pose Cast(float t) =>
        Pose.Keys(
            t,
            (0, Kobold.Ready(Pose.Stand(0))),
            (
                0.5f,
                new Pose
                {
                    Chest = V(-14, 0, 0),
                    RightHand = V(0.2f, 0.9f, 0.1f),
                    LeftHand = V(0.7f, 0.6f, 0.2f),
                    Grip = V(0, 1, 0.1f),
                    Hips = V(0, 0.1f, -0.1f),
                }
            ),
            (
                0.72f,
                new Pose
                {
                    Chest = V(26, 0, 0),
                    Head = V(-16, 0, 0),
                    RightHand = V(-0.1f, 0, 1.1f),
                    LeftHand = V(0.8f, 0, -0.2f),
                    Grip = V(0, 0.3f, 1),
                    Hips = V(0, -0.15f, 0.3f),
                }
            ),
            (1, Kobold.Ready(Pose.Stand(0)))
        );

    static void Build(Solids s, Pose pose, float t, float shine, bool awake = true)
    {
        // Idle and walk keep shine at 0.2, so the mouth opens only when the star flares above 0.8.
        var rig = Kobold.Unarmed(s, pose, Wave(t), shine > 0.8f ? 0.7f : 0, awake);
        s.Part().Cone(rig.Hips + V(0, 0.06f, 0), rig.Hips + V(0, -0.16f, 0.02f), 0.15f, 0.2f, Blue);
        // Brim and point share one space that turns with the head, so the hat tilts as a whole.
        var hat = s.Part().At(rig.Head + V(0, 0.14f, -0.02f), rig.HeadTurn);
        hat.Drum(V(0, 0, 0), V(0, 0.03f, 0), 0.24f, 0.24f, Blue);
        hat.Cone(V(0, 0.03f, 0), V(0.05f, 0.36f, -0.08f), 0.14f, 0.015f, Blue);
        var fist = rig.RightArm.End;
        s.Part().Cone(fist - rig.Grip * 0.28f, fist + rig.Grip * 0.44f, 0.024f, 0.024f, Wood);
        // The radius is 0.09 at rest and 0.16 at the peak. Even at shine 0 it is 0.08, which just
        // reaches from 0.52 back to the staff's end at 0.44.
        s.Part().Ball(fist + rig.Grip * 0.52f, 0.08f + 0.05f * shine, Shock).Glow(shine > 0.7f ? 5 : 4);
    }
}
