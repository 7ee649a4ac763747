namespace Emberway.Forge;

/// <summary>All hair shares one palette, so that each style comes in each colour.</summary>
public abstract class Hair(int id) : Headgear(id)
{
    protected override Palette MakePalette() => HairColours.Palette();

    protected override bool OwnsPalette => false;

    protected override void Inside(Solids head) => HeroBody.Head(head, Eyes.Open, 0);
}
