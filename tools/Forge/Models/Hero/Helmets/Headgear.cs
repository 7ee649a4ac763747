using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>What the hero has on his head: a helmet, or his hair. The head is a ball of 0.19 around (0, 0, 0), its face towards z.</summary>
public abstract class Headgear(int id) : Gear(id, "Helmet")
{
    /// <param name="head">The head's own space.</param>
    protected abstract void Wear(Solids head, Hero hero, Solids body);

    protected override void Build(Solids s, Hero hero)
    {
        s.Hide(body => HeroBody.Build(body, hero, 0.015f));
        Wear(hero.Head(s), hero, s);
    }

    public override Picture Icon()
    {
        var stand = new Pose();
        var hero = new Hero(new HeroFrame(stand, stand, default, 0, 0, 0, Eyes.Open, true));
        var s = new Solids(-20, 14);
        var worn = s.At(-hero.Rig.Head * 1.25f, null, 1.25f);
        Wear(worn.At(hero.Rig.Head), hero, worn);
        return Camera.Draw(s, 24, 24, 12, 13);
    }
}
