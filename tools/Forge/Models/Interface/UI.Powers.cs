using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>What the hero can do besides swinging: abilities as small scenes of light, and the heads of his super forms.</summary>
public sealed partial class UI
{
    private const int PowerSize = 24;

    private void Power(string name, Action<Stage> draw) => Sprite(name, () =>
    {
        var stage = new Stage(PowerSize, PowerSize, PowerSize / 2);
        draw(stage);
        return stage.Picture;
    });

    private void Powers()
    {
        Power("Abilities/ability_icon_3", s =>
        {
            s.Smoke(Smoke, [(-5, 8, 5, 0), (1, 9, 6, 0), (6, 8, 4, 0)], 1);
            s.Bolt(4, 5, -3, -9, 3, 4, 1.5f, 4).Star(-3, -9, 8, 5, 2, 0, 0.9f).Burn(Shock, 1);
        });
        Power("Abilities/ability_icon_4", s =>
        {
            s.Line(-8, -9, 4, 5, Wood[0]).Line(-7, -9, 5, 5, Wood[4]).Line(-6, -9, 6, 5, Wood[3]);
            s.Polygon(Steel[0], (-3, 6), (5, -2), (11, 4), (3, 12)).Polygon(Steel[3], (-1, 6), (5, 0), (9, 4), (3, 10)).Polygon(Steel[5], (-1, 6), (1, 4), (5, 8), (3, 10));
            s.Star(-7, -8, 8, 5, 2).Burn(Impact, 2);
        });
        Power("Abilities/ability_icon_5", s =>
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                s.Polygon(Gloom[0], (side * 1, 5), (side * 8, 9), (side * 12, 1), (side * 8, 2), (side * 7, -3), (side * 4, -1), (side * 1, -5)).Polygon(Gloom[4], (side * 2, 3), (side * 8, 7), (side * 10, 2), (side * 5, 1));
            s.Polygon(Gloom[1], (-3, 4), (0, 9), (3, 4), (2, -6), (0, -10), (-2, -6)).Polygon(Gold[4], (-1, 8), (0, 11), (1, 8)).Dot(-1, 5, Blood[4]).Dot(1, 5, Blood[4]);
        });
        Power("Abilities/ability_icon_6", s => s.Sickle(0, -10, 17, 9, 165, 20, 2, 0.95f).Burn(Ice, 1).Sparks(Blood, 0.35f, 3, 6, 4, 12, 4, 0, 200, 340, 0, 4));
        Power("Abilities/ability_icon_7", s =>
        {
            s.Polygon(Navy[0], (-8, 8), (0, 10), (8, 8), (7, -3), (0, -11), (-7, -3)).Polygon(Navy[3], (-6, 6), (0, 8), (6, 6), (5, -2), (0, -8), (-5, -2)).Polygon(Navy[4], (-6, 6), (0, 8), (0, -8), (-5, -2));
            s.Bolt(3, 8, -2, -9, 4, 3, 1.1f, 4).Bolt(-11, -4, -8, 9, 5, 2, 0.7f, 3).Bolt(11, -6, 8, 8, 6, 2, 0.7f, 3).Burn(Shock, 1);
        });
        Power("Abilities/ability_icon_8", s => s.Flame(-7, -7, 7, 15, 0.2f, 3, 1.2f).Flame(7, -7, 7, 16, 0.6f, 5, 1.2f).Flame(0, -10, 11, 27, 0.4f, 4, 1.4f).Burn(Fire));
        Power("Abilities/ability_icon_9", s =>
        {
            s.Smoke(Venom, [(-4, -3, 7, 0), (5, -4, 6, 0), (0, 4, 7, 0), (7, 4, 3, 0), (-8, 5, 3, 0)], 1);
            s.Figure(0, 0, ".44444.\n4444444\n4004004\n4004004\n4440444\n.44444.\n.4.4.4.", White);
        });
        foreach (var (name, form) in (ReadOnlySpan<(string, SuperForm)>)[("adventurer", new DawnSpirit()), ("warrior", new FurySpirit()), ("mage", new AstralSpirit()), ("rogue", new ShadeSpirit())])
            Sprite($"super_icon_{name}", () => form.Portrait(PowerSize));
    }
}
