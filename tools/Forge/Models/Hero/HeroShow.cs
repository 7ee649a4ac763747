namespace Emberway.Forge;

/// <summary>The dressed hero on contact sheets, layers in the game's order.</summary>
public static class HeroShow
{
    private static readonly HeroLayer[] Usual = [new HeroBody(), new TravellersTunic(), new Tousled(), new TravellersSword()];

    /// <summary>The hero in some clips, with a layer in place of his usual one of that sort.</summary>
    public static IEnumerable<Strip> Strips(HeroLayer layer, params string[] clips)
    {
        var layers = Usual.Select(usual => Slot(usual) == Slot(layer) ? layer : usual).ToArray();
        foreach (var clip in HeroMoves.Clips.Where(clip => clips.Length == 0 || clips.Contains(clip.Name)))
        {
            var pictures = new Picture[clip.Frames.Length];
            Parallel.For(0, pictures.Length, i => pictures[i] = Dress(layers, HeroMoves.Frames[clip.Frames[i]]));
            yield return new Strip($"{layer.Name} {clip.Name}", pictures);
        }
    }

    private static Picture Dress(HeroLayer[] layers, HeroFrame frame)
    {
        var picture = new Picture(Hero.Size, Hero.Size) { PivotX = Hero.PivotX, PivotY = Hero.PivotY };
        var weaponLast = HeroMoves.IsWeaponInFront(frame);
        foreach (var layer in layers.OrderBy(layer => layer is Weapon && !weaponLast ? 0 : 1))
            picture.Stamp(layer.Draw(frame), 0, 0);
        return picture;
    }

    private static int Slot(HeroLayer layer) => layer switch
    {
        Armour => 1,
        Headgear => 2,
        Weapon => 3,
        _ => 0,
    };
}
