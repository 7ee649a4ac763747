/*
 * Plans the sprites of collectable loot, the sparks shown when it is taken, and separate shadows.
 * Most loot goes through Beat, which turns the loop's time into a swell that the builders use for
 * size, height or angle. Taken makes the closing burst in the colour of the loot. Names are put
 * together here from a base and "_idle" or "_death", so renaming a base changes the sprite's name.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// Loot that bursts out of monsters and flies to the hero. The sprites are centred, because the game draws them above their own shadows.
/// </summary>
public sealed class Droplets : Prop
{
    protected override int Width => 48;
    protected override int Height => 48;
    protected override int PivotY => 24;
    protected override float Tilt => 12;

    protected override void Plan()
    {
        Loop("coin_idle", 8, 4, (s, t) => Wares.Coin(s, t));
        Taken("coin", Gold);
        Beat("small_heart", (s, t) => Wares.Heart(s.At(V(0, 0.03f * t, 0)), 0.94f));
        Beat("large_heart", (s, t) => Wares.Heart(s.At(V(0, 0.03f * t, 0)), 1.25f));
        Taken("heart", Red);
        Beat("small_spirit", (s, t) => Wares.Orb(s, 0.1f + 0.012f * t, Blue));
        Beat("large_spirit", (s, t) => Spirit(s, t));
        Taken("spirit", Ice);
        Beat("small_super", (s, t) => Wares.Star(s, 0.17f + 0.02f * t, Yellow, 4, 0.36f));
        Beat("large_super", (s, t) => Wares.Star(s, 0.25f + 0.03f * t, Yellow, 4, 0.36f));
        Taken("super", Yellow);
        // Inside Beat, t is the swell and not the time, so the shard turns towards 90 degrees and
        // then back again. It returns to its start without a full turn.
        Beat("small_xp", (s, t) => Wares.Shard(s.At(Vector3.Zero, Turn(0, 90 * t, -14)), 0.85f, Green));
        Beat("large_xp", Shards);
        Taken("xp", Green);
        Beat("gem", (s, t) => Wares.Gem(s.At(Vector3.Zero, Turn(0, 60 * t)), 0.95f, Ice));
        Beat("potion", (s, t) => Wares.Flask(s.At(Vector3.Zero, Turn(0, 0, -8 + 16 * t)), Red, 1));
        // The apple ignores the time, so its loop is a still picture.
        Loop("apple_idle", 1, 60, (s, _) => Wares.Apple(s.At(Vector3.Zero, null, 0.8f)));
        Beat("might", (s, t) => Badge(s, Red, t, Sword));
        Beat("ward", (s, t) => Badge(s, Blue, t, Shield));
        Beat("gift", (s, _) => Wares.Gift(s.At(Vector3.Zero, null, 0.8f)));
        Beat("seed", (s, _) => Wares.Seed(s.At(Vector3.Zero, null, 0.8f)));

        Sprite("shadow_small", () => Shadow(3, 1.5f));
        Sprite("shadow", () => Shadow(5, 2));
        Sprite("shadow_chest", () => Shadow(9, 3));
    }

    /// <summary>A loop that grows in its first half and shrinks in its second.</summary>
    void Beat(string name, Action<Solids, float> build) => Loop(name + "_idle", 6, 6, (s, t) => build(s, 0.5f + 0.5f * Ease.Wave(t)));

    /// <summary>The sparks that remain when the hero has collected the loot.</summary>
    void Taken(string name, Ramp ramp) => Once(name + "_death", 6, 3, (s, t) =>
        {
            // The flash shrinks from 0.14 to about 0.1 and is gone after 0.3 of the time, leaving
            // only the sparks.
            if (t < 0.3f)
                s.Ball(V(0, 0, 0), 0.14f * (1 - t), ramp).Glow(5);
            for (var i = 0; i < 6; i++)
            {
                // Six sparks stand 60 degrees apart, and the 0.5 turns the whole ring off the
                // axes. They start 0.1 from the centre and fly outwards while their radius falls
                // from 0.05 to 0.0075, so they never shrink to nothing.
                var angle = i * MathF.Tau / 6 + 0.5f;
                s.Part().Ball(V(MathF.Cos(angle), MathF.Sin(angle), 0) * (0.1f + 0.3f * Ease.Out(t)), 0.05f * (1 - t * 0.85f), ramp).Glow(t < 0.5f ? 5 : 4);
            }
        });

    static void Spirit(Solids s, float t)
    {
        Wares.Orb(s, 0.15f + 0.012f * t, Blue);
        for (var i = 0; i < 3; i++)
        {
            // The motes are a third of a circle apart; 3f matters, as a division of whole numbers
            // would put all three in one place. Since t comes from Beat, they swing up to 2
            // radians round the orb and back.
            var angle = MathF.Tau * (i / 3f) + t * 2;
            s.Part().Ball(V(MathF.Cos(angle) * 0.22f, MathF.Sin(angle) * 0.2f, 0.1f), 0.035f, Ice).Glow(5);
        }
    }

    static void Shards(Solids s, float t)
    {
        // Only the large shard turns; the small ones lean still at its sides, slightly behind it.
        Wares.Shard(s.At(V(0, 0.03f, 0.05f), Turn(0, 60 * t)), 1.15f, Green);
        Wares.Shard(s.Part().At(V(-0.12f, -0.06f, 0), Turn(0, 0, 24)), 0.7f, Green);
        Wares.Shard(s.Part().At(V(0.12f, -0.06f, 0), Turn(0, 0, -24)), 0.7f, Green);
    }

    /// <summary>
    /// The layers are stacked in z: the rim ends at 0, the coloured ground at 0.03, and the sign
    /// starts from 0.06. Only the rim swells with t, so the sign stays steady.
    /// </summary>
    static void Badge(Solids s, Ramp ramp, float t, Action<Solids> sign)
    {
        s.Drum(V(0, 0, -0.05f), V(0, 0, 0), 0.2f + 0.01f * t, 0.2f + 0.01f * t, Gold);
        s.Part().Drum(V(0, 0, 0), V(0, 0, 0.03f), 0.155f, 0.155f, ramp);
        sign(s.Part().At(V(0, 0, 0.06f)));
    }

    static void Sword(Solids s)
    {
        s.Blade(V(-0.07f, -0.07f, 0), V(0.12f, 0.12f, 0), V(0, 0, 1), 0.035f, 0.02f, Steel);
        s.Cone(V(-0.1f, -0.03f, 0.01f), V(-0.03f, -0.1f, 0.01f), 0.018f, 0.018f, Gold);
    }

    static void Shield(Solids s) => s.Blade(V(0, 0.1f, 0), V(0, -0.12f, 0), V(0, 0, 1), 0.1f, 0.01f, Steel);

    /// <summary>
    /// The oval is centred on the same pivot as the loot, so a shadow and a sprite placed at one
    /// point line up.
    /// </summary>
    Picture Shadow(float wide, float high) => new Picture(Width, Height) { PivotX = PivotX, PivotY = PivotY }.Oval(PivotX, PivotY, wide, high, Ink.Black);
}
