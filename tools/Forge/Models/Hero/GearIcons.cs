using System.Reflection;

namespace Emberway.Forge;

/// <summary>A picture in the bag for each piece of gear.</summary>
public sealed class GearIcons : Atlas
{
    private static readonly Type[] Kinds = [.. Assembly.GetExecutingAssembly().GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Gear)) && !type.IsAbstract)
        .OrderBy(type => type.FullName, StringComparer.Ordinal)];

    public override string Name => "Gear";

    public override IEnumerable<Type> Uses => Kinds;

    protected override void Plan()
    {
        foreach (var gear in Kinds.Select(type => (Gear)Activator.CreateInstance(type)!).OrderBy(gear => gear.Id))
            Sprite($"gear_icon_{gear.Id}", gear.Icon);
        foreach (var (id, icon) in Accessories.All)
            Sprite($"gear_icon_{id}", icon);
    }
}
