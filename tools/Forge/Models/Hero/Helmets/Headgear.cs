using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// The base class for anything on the hero's head: helmets and hair. The head is a ball with a radius of 0.19 around (0, 0, 0); its face points
/// towards z.
/// </summary>
public abstract class Headgear(int id) : Gear(id, "Helmet")
{
    /// <param name="head">The head's own space.</param>
    protected abstract void Wear(Solids head, Hero hero, Solids body);

    protected override void Build(Solids s, Hero hero)
    {
        s.Hide(body => HeroBody.Build(body, hero, 0.015f));
        Wear(hero.Head(s), hero, s);
    }

    public override Picture Icon() => Camera.Fit(IconSize, -24, 8, s =>
        {
            var hero = new Hero(Mannequin);
            var head = s.At(hero.Rig.Head);
            Inside(head);
            Wear(head.Part(), hero, s);
        });

    /// <summary>Fills the place of the face in the icon.</summary>
    protected virtual void Inside(Solids head) => head.Egg(V(0, -0.01f, 0), V(0.18f, 0.18f, 0.165f), Ramps.Black).Lit(-0.5f);
}
