namespace Emberway;

/// <summary>A row of strikes up the road, each on any of its lanes.</summary>
static class LaneStrikes
{
    const float BetweenStrikes = 0.1f;

    /// <summary>The row stops at the end of the road.</summary>
    public static void Lay(Player hero, int count, Action<Vector2> strike)
    {
        var section = hero.onSection.OrNone();
        var distance = hero.distanceOnSection + hero.finalVelocity + 1;
        for (var i = 0; i < count && section is not null; i++)
        {
            var lane = (LanePosition)Rng.Range(0, (int)LanePosition.Count);
            Map.PlayerPathPosition(section, lane, lane, distance, 0, out var place, out var progress);
            section = Map.GetCurrentSection(place);
            distance = progress >= 1 ? 0 : distance + 1;
            Game.DelayedInRun(() => strike(place.Vec2()), i * BetweenStrikes);
        }
    }
}
