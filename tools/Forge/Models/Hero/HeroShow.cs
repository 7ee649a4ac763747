namespace Emberway.Forge;

/// <summary>Draws the dressed hero for contact sheets, with the layers in the game's order.</summary>
public static class HeroShow
{
    static readonly HeroLayer[] Usual = [new HeroBody(), new TravellersTunic(), new Tousled(), new TravellersSword()];

    /// <summary>A strip for each clip, with the starting gear.</summary>
    public static IEnumerable<Strip> Clips() => HeroMoves.Clips.Select(clip => Dress(clip.Name, Usual, clip.Frames));

    /// <summary>A few sample frames in which the given layer replaces the usual one of its kind.</summary>
    public static Strip With(HeroLayer layer)
    {
        (string Clip, int[] Beats)[] moments = [("FrontIdle", [0]), ("SideIdle", [0]), ("Run", [0, 2, 4, 6]), ("attack_2", [2])];
        var frames = moments.SelectMany(moment => moment.Beats.Select(beat => HeroMoves.Clips.First(clip => clip.Name == moment.Clip).Frames[beat]));
        return Dress(layer.Name, [.. Usual.Select(usual => Slot(usual) == Slot(layer) ? layer : usual)], [.. frames]);
    }

    static Strip Dress(string name, HeroLayer[] layers, int[] frames)
    {
        var pictures = new Picture[frames.Length];
        Parallel.For(0, pictures.Length, i => pictures[i] = Dress(layers, HeroMoves.Frames[frames[i]]));
        return new Strip(name, pictures);
    }

    static Picture Dress(HeroLayer[] layers, HeroFrame frame)
    {
        var picture = new Picture(Hero.Size, Hero.Size) { PivotX = Hero.PivotX, PivotY = Hero.PivotY };
        var weaponLast = HeroMoves.IsWeaponInFront(frame);
        foreach (var layer in layers.OrderBy(layer => layer is Weapon && !weaponLast ? 0 : 1))
            picture.Stamp(layer.Draw(frame), 0, 0);
        return picture;
    }

    static int Slot(HeroLayer layer) =>
        layer switch
        {
            Armour => 1,
            Headgear => 2,
            Weapon => 3,
            _ => 0,
        };
}
