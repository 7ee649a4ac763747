using System.Reflection;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The bag icons of all pieces of gear.</summary>
public sealed class GearIcons : Atlas
{
    static readonly Type[] Kinds =
    [
        .. Assembly
            .GetExecutingAssembly()
            .GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Gear)) && !type.IsAbstract)
            .OrderBy(type => type.FullName, StringComparer.Ordinal),
    ];

    public override string Name => "Gear";

    public override IEnumerable<Type> Uses => Kinds;

    protected override void Plan()
    {
        var models = Kinds.Select(type => (Gear)Activator.CreateInstance(type)!).OrderBy(gear => gear.Id).ToDictionary(gear => gear.Id);
        foreach (var gear in models.Values)
            Sprite($"gear_icon_{gear.Id}", gear.Icon);
        foreach (var look in GearLooks.All)
            Sprite($"gear_icon_{look.Id}", () => models[look.Model].Icon().Recoloured(look.Colours));
        foreach (var (id, icon) in Accessories.All)
            Sprite($"gear_icon_{id}", icon);
        Place("head", HelmetShape);
        Place("accessory", RingShape);
    }

    /// <summary>The icon of an empty gear slot: dark, or bright when the player has a piece for it.</summary>
    void Place(string name, string shape)
    {
        foreach (var (state, ink, edge) in new[] { ("empty", Navy[3], Navy[0]), ("ready", new Ink(0xfff0b0), new Ink(0x8a5a18)) })
            Sprite($"gear_icon_{name}_{state}", () => new Picture(20, 20).Letters(3, 2, shape, ('#', ink)).Outline(edge));
    }

    const string HelmetShape = """
        ......##......
        ....######....
        ..##########..
        .############.
        .############.
        ##############
        ##############
        ##....##....##
        ##....##....##
        ####..##..####
        ####......####
        ####......####
        #####....#####
        .####....####.
        ..###....###..
        """;

    const string RingShape = """
        ....######....
        ...########...
        ....######....
        .....####.....
        ..............
        ....######....
        ..##########..
        .####....####.
        .##........##.
        ###........###
        ###........###
        ###........###
        .##........##.
        .####....####.
        ..##########..
        ....######....
        """;
}
