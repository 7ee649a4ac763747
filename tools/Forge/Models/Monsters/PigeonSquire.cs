using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>One of the avian duelist's pupils.</summary>
public sealed class PigeonSquire : Monster
{
    static readonly Ramp Down = new("pigeon down", 0x343c68, 0x5c6c98, 0x90a4c4, 0xc4d4e0, 0xfafcf8);

    public override int Number => 23;

    protected override void Plan()
    {
        Variation((Down, Leather), (Red, Green));
        Variation((Down, Black), (Red, Gold));
        Fallen();
        Loop("idle", 6, 4, (s, t) => Build(s, t, 0, 0));
        Loop("walk", 6, 3, (s, t) => Build(s, t, 16, 0));
        Once("meleeattack", 6, 4, (s, t) => Build(s, t * 2, Keys(t, (0, 0), (0.4f, -30), (0.6f, 48), (1, 0)), 1))
            .Steps(4, 4, 20, 3, 6, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.SmallSwipe)
            .Lunges(2, 0, 0.15f)
            .Lunges(3, 0, -0.4f)
            .Lunges(4, 0, -0.2f);
        // The salute only announces the attack.
        Once("ability_0", 7, 6, (s, t) => Build(s, t * 3, -20 * Hop(t), 1)).Steps(7, 8, 12, 5, 14, 8, 7).On(3, "SuperiorPsion").Plays(1, MonsterNoise.Spell);
        Once("surprise", 4, 5, (s, t) => Build(s, t * 2, -20, 1)).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 6, 5, (s, t) => Build(s.At(V(0, 0.58f - 0.4f * t, 0), Turn(0, 0, 150 * t)).At(V(0, -0.58f, 0)), 0.5f, 0, 0.5f, t < 0.4f))
            .Steps(4, 4, 5, 5, 5, 20);
    }

    static void Build(Solids s, float t, float nod, float beak, bool awake = true)
    {
        var body = s.At(V(0, 0.58f + 0.06f * Wave(t, 0.25f), 0), Turn(nod));
        foreach (var side in (int[])[-1, 1])
        {
            var lift = 0.32f * Wave(t);
            for (var i = 0; i < 4; i++)
                body.Part()
                    .Blade(
                        V(side * 0.12f, 0.06f, -0.05f * i),
                        V(side * (0.62f - 0.08f * i), 0.08f + lift, 0.02f - 0.13f * i),
                        V(0, 1, 0.3f),
                        0.09f,
                        0.03f,
                        Down,
                        0.035f
                    );
            body.Part().Cone(V(side * 0.06f, -0.16f, 0), V(side * 0.07f, -0.26f, 0.06f), 0.02f, 0.02f, Orange);
        }
        body.Part().Egg(V(0, 0, 0), V(0.18f, 0.2f, 0.22f), Down);
        body.Part().Egg(V(0, -0.03f, 0.12f), V(0.13f, 0.14f, 0.11f), White);
        body.Part().Cone(V(0.12f, 0.12f, 0.12f), V(-0.1f, -0.1f, 0.2f), 0.025f, 0.025f, Red);
        var head = body.Part().At(body.Snap(V(0, 0.25f, 0.1f)), Turn(-16));
        head.Ball(V(0, 0, 0), 0.135f, Down);
        head.Part().Cone(V(0, -0.02f, 0.11f), V(0, -0.06f, 0.24f), 0.045f, 0.01f, Orange);
        if (beak > 0.5f)
            head.Part().Cone(V(0, -0.07f, 0.1f), V(0, -0.12f, 0.19f), 0.03f, 0.01f, Orange);
        head.Part().Drum(V(0, 0.08f, -0.01f), V(0, 0.15f, -0.02f), 0.12f, 0.08f, Steel);
        head.Part().Cone(V(0, 0.15f, -0.02f), V(0, 0.33f, -0.1f), 0.03f, 0.05f, Red);
        foreach (var side in (int[])[-1, 1])
            head.Pixels(V(side * 0.07f, 0.02f, 0.13f), awake ? Ink.Black : Down[1], 2, awake ? 2 : 1, 0.1f);
    }
}
