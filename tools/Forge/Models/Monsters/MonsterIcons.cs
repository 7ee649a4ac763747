using System.Reflection;

namespace Emberway.Forge;

/// <summary>The icons of monsters: the head for lists, and as much of the body as fits for the beast book.</summary>
public sealed class MonsterIcons : Atlas
{
    const int Small = 24;
    const int Large = 48;

    static readonly Type[] Kinds =
    [
        .. Assembly
            .GetExecutingAssembly()
            .GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Monster)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal),
    ];

    public override string Name => "Monsters";

    public override IEnumerable<Type> Uses => Kinds;

    protected override void Plan()
    {
        foreach (var monster in Kinds.Select(type => (Monster)Activator.CreateInstance(type)!).OrderBy(monster => monster.Number))
        {
            Show(monster.Number, monster.Portrait, monster.AboveFace);
            foreach (var (number, colours) in monster.Kin)
                Show(number, () => Recoloured(monster.Portrait(), colours), monster.AboveFace);
        }
    }

    void Show(int number, Func<Picture> portrait, int aboveFace)
    {
        Sprite($"icon_monster_s_{number}", () => Cut(portrait(), Small, aboveFace));
        Sprite($"icon_monster_l_{number}", () => Cut(portrait(), Large));
    }

    static Picture Recoloured(Picture picture, (Ramp From, Ramp To)[] colours)
    {
        for (var y = 0; y < picture.Height; y++)
        {
            for (var x = 0; x < picture.Width; x++)
            {
                var ink = picture[x, y];
                foreach (var (_, to) in colours.Where(change => change.From == ink.Ramp))
                    picture[x, y] = to[ink.Tone];
            }
        }
        return picture;
    }

    /// <summary>Cuts the picture from the top of the head down; a figure smaller than the icon is centred.</summary>
    /// <param name="above">How many pixels to leave out at the top.</param>
    internal static Picture Cut(Picture whole, int size, int above = 0)
    {
        var (_, top, _, height) = whole.Bounds();
        var icon = whole.Crop(whole.PivotX - size / 2, top + above - Math.Max(1, (size - height) / 2), size, size);
        (icon.PivotX, icon.PivotY) = (size / 2, size / 2);
        return icon;
    }
}
