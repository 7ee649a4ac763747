using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>What the stars of the map are given for, where no other icon shows it.</summary>
public sealed class StarMilestones : Atlas
{
    protected override void Plan() => Sprite("milestone_icon_0", () => Wares.Icon(s => Wares.Bolt(s, 1, Yellow)));
}
