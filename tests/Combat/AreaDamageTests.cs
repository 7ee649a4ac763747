/*
 * Checks which monsters area damage reaches, by radius and by bounds, and how points are laid out
 * on a circle. Place puts monsters with a known collider at exact spots, Blast builds damage of
 * exactly 10, and Lost reads the health each monster has lost so far, so expected values add up
 * from one blast to the next.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Combat;

public sealed class AreaDamageTests : Monsters.MonsterTest
{
    /// <summary>Places a monster this far to the right, in an otherwise empty world.</summary>
    static Monster Place(float x, bool flies = false)
    {
        var monster = Make(Kind(def => (def.isFlying, def.offsets.colliderRadius, def.offsets.colliderOffset) = (flies, 0.5f, Vector2.Zero)), y: 0);
        monster.Transform.Position = new Vector3(x, 0, 0);
        return monster;
    }

    static DamageData Blast(float minimum = 0, bool fliers = false) =>
        new()
        {
            amount = 10,
            ignoresDefense = true,
            canBeBlocked = false,
            maximumRadius = 1,
            minimumRadius = minimum,
            damageFliers = fliers,
        };

    static float[] Lost(params Monster[] monsters) => [.. monsters.Select(monster => monster.MaxHP - monster.CurHP)];

    [Fact]
    public void Area_damage_hits_only_monsters_within_its_radius_or_bounds()
    {
        // A collider radius of 0.5 and a blast radius of 1 reach a monster up to 1.5 away, rim
        // included; 1.6 is too far.
        Monster near = Place(1),
            rim = Place(1.5f),
            far = Place(1.6f),
            flier = Place(0, true);
        Game.DamageMonstersInRadius(Vector2.Zero, Blast());
        Assert.Equal([10, 10, 0, 0], Lost(near, rim, far, flier));
        // A minimum radius of 3 outweighs the maximum of 1, so the far monster is hit too.
        Game.DamageMonstersInRadius(Vector2.Zero, Blast(minimum: 3, fliers: true));
        Assert.Equal([20, 20, 10, 10], Lost(near, rim, far, flier));
        // The box reaches 0.5 from the centre and just touches the near monster. The flier is hit
        // without damageFliers, which this method doesn't heed.
        Game.DamageMonstersInBounds(Bounds.FromSize(Vector3.Zero, Vector3.One), Blast());
        Assert.Equal([30, 20, 10, 20], Lost(near, rim, far, flier));
    }

    [Fact]
    public void Area_damage_stops_at_its_hit_cap_and_is_modified_for_each_monster_alone()
    {
        Monster[] monsters = [Place(0), Place(0), Place(0), Place(0)];
        var struck = new List<Monster>();
        // The callback doubles the blow. If monsters shared one blow, the second would lose 40
        // instead of 20.
        Game.DamageMonstersInRadius(Vector2.Zero, Blast(), hitMonsters: struck, hitCap: 2, finalDamageDealt: (_, blow) => blow.amount *= 2);
        Assert.Equal(monsters[..2], struck);
        Assert.Equal([20, 20, 0, 0], Lost(monsters));
    }

    [Fact]
    public void Points_on_a_circle_are_spaced_evenly()
    {
        var points = new List<Vector3>(new Vector3[4]);
        // Fills the list in place, one point per entry, from the top counter-clockwise. The z of 5
        // isn't carried over.
        Game.GetCirclePositions(points, new Vector3(1, 1, 5), 2, 90);
        Vector3[] expected = [new(1, 3, 0), new(-1, 1, 0), new(1, -1, 0), new(3, 1, 0)];
        Assert.All(points.Zip(expected), pair => Assert.True(Vector3.Distance(pair.First, pair.Second) < 1e-4f));
    }
}
