using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The icons of the rewards for the map's stars, where no other icon fits.</summary>
public sealed class StarMilestones : Atlas
{
    protected override void Plan() => Sprite("milestone_icon_0", () => Wares.Icon(s => Wares.Bolt(s, 1, Yellow)));
}
