namespace Emberway.Forge;

/// <summary>A piece the hero wears or holds; its number is that of the game's gear definition.</summary>
public abstract class Gear(int id, string kind) : HeroLayer
{
    public int Id => id;

    protected override string Path => $"Sprites/Gear/{kind}/{id}_alpha8";

    protected override Palette MakePalette() => new($"{id}_palette");

    /// <summary>The picture in the bag, 24 x 24.</summary>
    public abstract Picture Icon();
}
