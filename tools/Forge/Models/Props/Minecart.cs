using System.Numerics;
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The cart of the mine ride. Every clip has a back and a front layer, and the hero is drawn between them.</summary>
public sealed class Minecart : Figure
{
    const float Rim = 0.72f;

    protected override string Folder => "minigames";

    protected override void Plan()
    {
        Layers("idle", true, 4, 12, t => new(0, 0, 0, 1.5f * Ease.Wave(t)));
        Layers("ride_straight", true, 4, 3, t => new(Rumble(t), 0, 0, 2 * Ease.Wave(t), t));
        Layers("ride_right", true, 4, 3, t => new(Rumble(t), 0, -16, -7, t, 1));
        Layers("ride_left", true, 4, 3, t => new(Rumble(t), 0, 16, 7, t, -1));
        Layers("jump", false, 6, 5, t => new(0, Ease.Keys(t, (0, 4), (0.25f, 16), (0.8f, -10), (1, 0)), 0, 0, t));
        Layers("hit_small", false, 5, 3, t => new(0.05f * Ease.Hop(t), 0, 0, 9 * (1 - t) * Cos(3 * PI * t), t));
        Layers("hit_medium", false, 7, 3, t => new(
                0.14f * Ease.Hop(t),
                -14 * Ease.Hop(t),
                0,
                18 * (1 - t) * Cos(3 * PI * t),
                t,
                t < 0.5f ? 1
                    : t < 1 ? -1
                    : 0
            ));
    }

    static float Rumble(float t) => 0.04f * Abs(Ease.Wave(t));

    void Layers(string name, bool loops, int frames, int steps, Func<float, Ride> ride)
    {
        Layer("back", t => Shoot(s => Build(s, ride(t), true)));
        Layer("front", t => Front(ride(t)));

        Clip Layer(string layer, Func<float, Picture> draw) =>
            (loops ? Loop($"{name}_{layer}", frames, steps, draw) : Once($"{name}_{layer}", frames, steps, draw)).Still();
    }

    /// <summary>The front layer is cut out of the whole cart, so that the two layers meet without a seam.</summary>
    Picture Front(Ride ride)
    {
        var whole = Shoot(s => Build(s, ride, true));
        var near = Shoot(s => Build(s, ride, false));
        return near.Paint((x, y) => near[(int)x, (int)y].IsNone ? Ink.None : whole[(int)x, (int)y]);
    }

    static void Build(Solids s, Ride ride, bool whole)
    {
        s = s.At(V(0, ride.Lift, -0.2f), Turn(ride.Nod, ride.Turn, ride.Lean));
        s.Box(V(0, 0.46f, 0.3f), V(0.37f, 0.26f, 0.03f), Wood).Lit(0.1f);
        s.Part().Box(V(0, Rim, 0.31f), V(0.42f, 0.035f, 0.04f), Steel);
        s.Box(V(0, 0.22f, 0.32f), V(0.38f, 0.035f, 0.03f), DarkSteel);
        s.Pixels(V(0, 0.46f, 0.34f), Fire[4], 3, 3, 0.2f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Box(V(side * 0.32f, 0.46f, 0.33f), V(0.045f, 0.25f, 0.02f), DarkSteel).Lit(0.15f);
            Wheel(s, V(side * 0.42f, 0.15f, 0.22f), ride.Roll);
            if (side == ride.Sparks)
            {
                for (var i = 0; i < 3; i++)
                {
                    var age = (ride.Roll + i / 3f) % 1;
                    s.Ball(V(side * (0.5f + 0.2f * age), 0.06f + 0.1f * i * age, 0.3f + 0.3f * age), 0.045f - 0.02f * age, Fire).Glow(5 - i);
                }
            }
            if (!whole)
                continue;
            Wheel(s, V(side * 0.42f, 0.15f, -0.22f), ride.Roll);
            s.Part().Box(V(side * 0.36f, 0.46f, 0), V(0.03f, 0.26f, 0.3f), Wood);
            s.Part().Box(V(side * 0.39f, Rim, 0), V(0.04f, 0.035f, 0.33f), Steel);
        }
        if (!whole)
            return;
        s.Part().Box(V(0, 0.24f, 0), V(0.35f, 0.03f, 0.3f), Wood).Lit(-0.4f);
        s.Box(V(0, 0.46f, -0.3f), V(0.37f, 0.26f, 0.03f), Wood).Lit(-0.2f);
        s.Part().Box(V(0, Rim, -0.31f), V(0.42f, 0.035f, 0.04f), Steel);
    }

    static void Wheel(Solids s, Vector3 hub, float roll)
    {
        s.Part().Drum(hub - V(0.05f, 0, 0), hub + V(0.05f, 0, 0), 0.15f, 0.15f, DarkSteel);
        s.Pixels(hub + V(0, 0.15f * Sin(2 * roll - 0.4f), 0.15f * Cos(2 * roll - 0.4f)), Steel[5], 2, 1);
    }

    /// <param name="Sparks">The side on which the wheels throw sparks: -1 is left, 1 is right.</param>
    readonly record struct Ride(float Lift, float Nod, float Turn, float Lean, float Roll = 0, int Sparks = 0);
}
