/*
 * Delays a bomb's burst by its flight time, then shows the explosion and damages the monsters
 * around the goal, within the scope of the run.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway;

public abstract partial class BattleItem
{
    const float FlightTime = 0.5f;

    /// <summary>It flies up the road and bursts.</summary>
    public static void ThrowBombold(Player thrower, Vector2 from, float distance, DamageData damage)
    {
        // Fixed at the throw, straight ahead along y: monsters that move meanwhile aren't
        // followed.
        var goal = from + new Vector2(0, distance);
        damage.source = thrower;
        Routines.After(FlightTime, () =>
        {
            Game.CreateGenEffect(goal, GenEffectType.PerkExplosion);
            Game.DamageMonstersInRadius(goal, damage);
        }, null, RoutineScope.Run);
    }
}
