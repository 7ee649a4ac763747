using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The hero without gear, in linen; all gear is drawn over it.</summary>
public sealed class HeroBody : HeroLayer
{
    protected override string Path => "Sprites/character/base_alpha8";

    protected override Palette MakePalette() =>
        new Palette("player_palette", Skin, White)
            .Row((Skin, TanSkin))
            .Row((Skin, BrownSkin))
            .Row((Skin, DarkSkin))
            .Row((Skin, GreenSkin))
            .Row((Skin, BlueSkin));

    protected override void Build(Solids s, Hero hero) => Build(s, hero, 0);

    /// <param name="padding">Makes the body thicker, as if it wore gear.</param>
    public static void Build(Solids s, Hero hero, float padding)
    {
        var rig = hero.Rig;
        foreach (var leg in hero.Legs)
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.068f + padding, 0.055f + padding, Skin);
            s.Cone(leg.Joint, leg.End, 0.055f + padding, 0.045f + padding, Skin);
            s.Egg(leg.End + V(0, -0.01f, 0.035f).Turned(rig.Body), V(0.055f, 0.045f, 0.085f), Skin, rig.Body);
        }
        s.Part().Cone(rig.Hips, rig.Chest, 0.1f + padding, 0.115f + padding, White);
        s.Egg(rig.Hips, V(0.125f + padding, 0.085f, 0.1f + padding), White, rig.Body);
        foreach (var arm in hero.Arms)
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.05f + padding, 0.042f + padding, Skin);
            s.Cone(arm.Joint, arm.End, 0.042f + padding, 0.045f, Skin);
            s.Ball(arm.End, 0.062f, Skin);
        }

        Head(hero.Head(s), hero.Frame.Eyes, padding);
    }

    public static void Head(Solids head, Eyes eyes, float padding)
    {
        head.Egg(V(0, 0, 0), V(0.19f + padding, 0.185f + padding, 0.175f + padding), Skin);
        foreach (var side in (int[])[-1, 1])
            head.Egg(V(side * 0.185f, -0.02f, -0.01f), V(0.035f, 0.045f, 0.035f), Skin);
        Face(head, eyes);
    }

    static void Face(Solids head, Eyes eyes)
    {
        head.Pixels(V(0, -0.105f, 0.15f), Skin[2], 2, eyes is Eyes.Open or Eyes.Closed ? 1 : 2, 0.08f);
        foreach (var side in (int[])[-1, 1])
        {
            var at = V(side * 0.08f, -0.015f, 0.165f);
            switch (eyes)
            {
                case Eyes.Open:
                    head.Pixels(at, Ink.Black, 2, 3, 0.08f);
                    head.Pixels(at + V(-0.015f, 0.03f, 0), White[3], 1, 1, 0.08f);
                    break;
                case Eyes.Closed:
                    head.Pixels(at + V(0, -0.02f, 0), Ink.Black, 3, 1, 0.08f);
                    break;
                case Eyes.Happy:
                    head.Pixels(at, Ink.Black, 3, 1, 0.08f);
                    head.Pixels(at + V(0, -0.035f, 0), Skin[4], 1, 1, 0.08f);
                    break;
                default:
                    head.Pixels(at, Ink.White, 3, 3, 0.08f);
                    head.Pixels(at, Ink.Black, 1, 1, 0.08f);
                    break;
            }
        }
    }
}
