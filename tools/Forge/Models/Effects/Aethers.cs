using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Effects that fill the whole screen: the sky behind the world, and plain white.</summary>
public sealed class Aethers : Effect
{
    protected override void Plan()
    {
        Endless("sky", 8, 6, 184, 336, 72, Sky);
        Endless("white", 1, 10, 8, (s, _) => s.Dot(0, 0, White[5], 8));
        Endless("orb", 8, 4, 32, (s, t) => s.Star(0, 0, 8, 14 + Sin(t * 2 * PI), 6, 45 * t).Ball(0, 0, 9, 1.4f).Burn(Holy, 2));
    }

    /// <summary>Clouds of stars that turn slowly around a bright middle.</summary>
    static void Sky(Stage s, float t)
    {
        s.Light((_, _) => 0.42f).Whirl(0, 56, 210, 3, t, 0.7f, 0.75f, 1.3f).Ball(0, 56, 60, 0.9f).Tear(0.25f, 16, 4).Burn(Navy, 1, 4);
        s.Whirl(0, 56, 150, 3, t + 0.4f, 0.8f, 0.9f, 1.3f).Ball(0, 56, 26, 1.5f).Tear(0.5f, 11, 7).Burn(Arcane, 2);
        var chance = new Chance(5);
        for (var i = 0; i < 90; i++)
        {
            var (x, y, size) = (chance.Between(-90, 90), chance.Between(-70, 262), chance.Between(0.2f, 3.4f));
            s.Glint(x, y, size * (0.6f + 0.4f * Sin((t + chance.Throw()) * 2 * PI)), Holy);
        }
    }
}
