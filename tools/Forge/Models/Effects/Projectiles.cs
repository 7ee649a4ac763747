using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Projectiles. Each sprite points upwards, and the game rotates it; sprites with a face stay upright.</summary>
public sealed partial class Projectiles : Effect
{
    protected override void Plan()
    {
        Variation((Steel, Gold));
        for (var i = 1; i <= 4; i++)
        {
            var size = 4.5f + 1.7f * i;
            Flies($"fireball_{i}", (int)(size * 6.6f) / 2 * 2, (s, t) => Comet(s, t, Fire, size));
            Flies($"dark_fireball_{i}", (int)(size * 6.6f) / 2 * 2, (s, t) => Comet(s, t, Gloom, size));
            var (combo, moons) = (13 + 3.5f * i, i);
            Flies($"sword_combo_{i}", 64, (s, t) => Moon(s, t, Ice, combo, 5 + i));
            Flies($"staff_combo_{i}", 64, (s, t) => Orb(s, t, Gloom, combo * 0.75f, moons));
            Flies($"dagger_combo_{i}", 72, (s, t) => Cross(s, t, Venom, combo));
        }
        Waves();
        Arrows();
        Blades();
        Spirits();
        Lumps();
    }

    void Flies(string name, int size, Action<Stage, float> draw) => Endless(name, 6, 3, size, draw);

    void Waves()
    {
        Flies("slash", 56, (s, t) => Moon(s, t, Ice, 20, 7));
        Flies("sword_wave", 72, (s, t) =>
        {
            Moon(s, t, Ice, 27, 11);
            Moon(s, t + 0.5f, Ice, 18, 5, -9);
        });
        Flies("sword_wave_small", 48, (s, t) => Moon(s, t, Ice, 16, 7));
        Flies("axe_wave", 80, (s, t) =>
        {
            Moon(s, t, Fire, 31, 14);
            s.Puffs(Stone, t, 4, 5, 8, 24, 6, 0, 0.3f, 190, 350);
        });
        Flies("axe_wave_small", 56, (s, t) => Moon(s, t, Fire, 20, 9));
        Flies("staff_wave", 64, (s, t) => Orb(s, t, Gloom, 20, 4));
        Flies("staff_wave_small", 40, (s, t) => Orb(s, t, Gloom, 11, 2));
        Flies("dagger_wave", 64, (s, t) => Cross(s, t, Venom, 20));
        Flies("dagger_wave_small", 40, (s, t) => Cross(s, t, Venom, 12));
        Flies("virtue_strike", 56, (s, t) => s.Cut(0, 0, 90, 24, 5 + Sin(t * 2 * PI)).Cut(0, 5, 0, 16, 4).Stroke(0, -22, 0, 0, 0.5f, 6, 0.7f).Burn(Holy, 2));
        Flies("shadow_strike", 56, (s, t) => Moon(s, t, Gloom, 18, 9));
        Flies("excalibur", 88, (s, t) =>
            s.Stroke(0, 4, 0, 38, 6, 0.6f, 1.5f)
                .Cut(0, 2, 0, 17, 4.5f)
                .Stroke(0, -10, 0, 2, 2.5f, 2.5f, 1.2f)
                .Stroke(0, -40, 0, 0, 0.5f, 11, 0.55f)
                .Tear(0.35f, 6, 3, 0, 64 * t)
                .Burn(Holy, 2)
        );
        Flies("flame_wave", 72, (s, t) =>
        {
            for (var i = 0; i < 6; i++)
                s.Flame((i - 2.5f) * 9, -10 - Abs(i - 2.5f) * 1.5f, 14, 27 - Abs(i - 2.5f) * 3, t + i * 0.27f, i + 1, 1.5f);
            s.Burn(Fire);
        });
        Flies("ember_arc", 96, Firebird);
        Flies("sonic_boom", 56, (s, t) =>
        {
            Moon(s, t, White, 22, 5);
            Moon(s, t, White, 16, 4, -8);
            Moon(s, t, White, 10, 3, -15);
        });
    }

    void Arrows()
    {
        Flies("arrow", 40, (s, _) => Arrow(s, Steel));
        Flies("bow_arrow", 48, (s, t) =>
        {
            s.Stroke(0, -22, 0, 8, 0.5f, 4.5f, 0.85f).Tear(0.3f, 5, 3, 0, 64 * t).Burn(Ice, 2);
            Arrow(s, Ice);
        });
        Flies("fire_arrow", 48, (s, t) =>
        {
            s.Stroke(0, -20, 0, 14, 0.5f, 6, 1.1f).Tear(0.7f, 5, 3, 0, 64 * t).Burn(Fire);
            Arrow(s, Fire);
        });
        Flies("poison_arrow", 48, (s, t) =>
        {
            s.Dot(3, -8 - 8 * t, Venom[4], 2).Dot(-3, -4 - 10 * t, Venom[3], 2);
            Arrow(s, Venom);
        });
        Flies("blast_arrow", 48, (s, t) =>
        {
            Arrow(s, Steel);
            s.Ball(0, 6, 5, 1.1f).Star(0, 6, 6, 7 + 2 * Sin(t * 4 * PI), 3, 60 * t).Burn(Fire, 2);
        });
        Flies("spiral_arrow", 48, (s, t) =>
        {
            for (var i = 0; i < 18; i++)
                s.Ball(Sin((t + i / 9f) * 2 * PI) * (2 + i * 0.4f), 12 - i * 2, 2.3f - i * 0.09f, 1.2f);
            s.Burn(Venom, 2);
            Arrow(s, Venom);
        });
        Flies("dart", 24, (s, _) => Needle(s, Steel, 8));
        Flies("poison_dart", 24, (s, t) =>
        {
            Needle(s, Venom, 8);
            s.Dot(2, -4 - 5 * t, Venom[4]);
        });
        Flies("thorn", 24, (s, _) => Needle(s, Wood, 7));
        Flies("magic_javelin", 64, (s, t) =>
        {
            s.Stroke(0, -28, 0, 10, 0.5f, 5, 0.7f).Tear(0.3f, 6, 4, 0, 64 * t).Burn(Ice, 2);
            Spear(s, Ice, 24);
        });
        Flies("magic_spear", 64, (s, t) =>
        {
            s.Stroke(0, -28, 0, 10, 0.5f, 5, 0.7f).Tear(0.3f, 6, 4, 0, 64 * t).Burn(Gloom, 2);
            Spear(s, Gloom, 24);
        });
        Flies("spear_small", 48, (s, _) => Spear(s, Steel, 16));
        Flies("spear_large", 72, (s, _) => Spear(s, Steel, 28));
        Flies("feather", 32, (s, t) => s.Cut(0, 0, 90 + 10 * Sin(t * 2 * PI), 13, 4, 1.1f).Burn(Ice, 2).Line(0, -11, 0, 6, Ice[1]));
    }

    void Blades()
    {
        Flies("blade_shot", 40, (s, t) =>
        {
            s.Stroke(0, -18, 0, 4, 0.5f, 5, 0.7f).Tear(0.3f, 5, 3, 0, 64 * t).Burn(White, 3);
            Knife(s, Steel, 13);
        });
        Flies("throwing_knife", 32, (s, _) => Knife(s, Steel, 11));
        Flies("shadow_knife", 40, (s, t) =>
        {
            s.Stroke(0, -17, 0, 4, 0.5f, 5, 0.9f).Tear(0.5f, 5, 3, 0, 64 * t).Burn(Gloom, 1);
            Knife(s, Gloom, 11);
        });
        Flies("shuriken", 28, (s, _) => Star(s, Steel, 10, 4));
        Flies("fury_axe", 48, (s, _) => Axe(s, Steel));
        Flies("spirit_axe", 56, (s, _) =>
        {
            s.Ring(0, 0, 21, 2, 0.8f).Burn(Ice, 2);
            Axe(s, Ice);
        });
        Flies("boomerang", 40, (s, _) => Boomerang(s, Wood));
        Flies("heavy_boomerang", 48, (s, _) =>
        {
            Boomerang(s, Stone);
            s.Dot(0, 7, Stone[5], 3);
        });
        Flies("sharp_boomerang", 40, (s, _) => Boomerang(s, Steel));
        Flies("lightning_boomerang", 48, (s, t) =>
        {
            Boomerang(s, Shock);
            s.Bolt(-14, -8, 14, -8, 3 + (int)(t * 6), 5, 1.8f, 5).Burn(Shock, 2);
        });
        Flies("ice_shard", 40, (s, t) =>
        {
            s.Polygon(Ice[1], (-6, -6), (0, 17), (6, -6), (0, -12)).Polygon(Ice[3], (0, 16), (5, -6), (0, -11)).Polygon(Ice[5], (-5, -6), (0, 16), (0, -11));
            s.Glint(-1, 2 + 8 * t, 3, Ice);
        });
    }
}
