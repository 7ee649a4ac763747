namespace Emberway.Forge;

/// <summary>The base class for hairstyles. They share one palette, so that each style exists in each colour.</summary>
public abstract class Hair(int id) : Headgear(id)
{
    protected override Palette MakePalette() => HairColours.Palette();

    protected override bool OwnsPalette => false;

    protected override void Inside(Solids head) => HeroBody.Head(head, Eyes.Open, 0);
}
