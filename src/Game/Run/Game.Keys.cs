/*
 * Polls the keyboard and turns keys into calls on the hero, each followed by the note that the
 * player gave input. Developers get two toggles as well, and while the kill toggle is on, a timed
 * sweep strikes monsters, breaks breakables and collects pickups around the hero.
 */
namespace Emberway;

/// <summary>The keys of a run. They do what touches do.</summary>
public sealed partial class Game
{
    static void TickKeys()
    {
        // Space answers on release, the other keys on press.
        if (Input.WasReleased(Key.Space))
            ScreenHUD.instance.OrNone()?.ToolButtonClicked();
        Act(Key.D, () => player.UseWeapon(false, false, false, false));
        Act(Key.A, () => player.Block());
        Act(Key.Q, () => player.MoveLeftOneLane());
        Act(Key.E, () => player.MoveRightOneLane());
        if (!ScreenDebug.IsDeveloper)
            return;
        if (Input.WasPressed(Key.K))
            ScreenDebug.instaMonsterKill = !ScreenDebug.instaMonsterKill;
        if (Input.WasPressed(Key.M))
            ScreenDebug.disableMonsterSpawning = !ScreenDebug.disableMonsterSpawning;
        TickDebug(dt);
    }

    /// <summary>Clears the road for a developer who only wants to see it.</summary>
    static void TickDebug(float dt)
    {
        const float rest = 0.666f, belowTop = 3, breakingReach = 5.666f, takingReach = 1.666f;
        // The timer only runs while the toggle is on, since the first test skips the subtraction;
        // after that a sweep comes about every 0.666 seconds.
        if (!ScreenDebug.instaMonsterKill || (ScreenDebug.debugTimer -= dt) > 0)
            return;
        ScreenDebug.debugTimer = rest;
        // Copied to an array first, so that a death may change the active list during the loop.
        // Monsters less than 3 units below the view's top, or above it, are spared.
        foreach (var monster in ActorFactory.activeMonsterList.Where(monster => monster.IsAlive() && monster.Transform.Position.Y < CameraController.Max.Y - belowTop).ToArray())
            monster.TakeDamage(new DamageData { instantKill = true, isCriticalHit = true, canBeBlocked = false, canBeDodged = false, source = player }, null);
        DamageBreakablesInRadius(player.CenterPos, breakingReach, 1);
        // FindAll gives a list of its own, so picking up may change currentPickups meanwhile.
        foreach (var pickup in currentPickups.FindAll(pickup => !pickup.isPickedUp && !pickup.isDead && CircleWithinCircle(pickup.ColliderCenter, player.CenterPos, pickup.curDef!.colliderRadius, takingReach)))
            pickup.GetPickedUp();
    }

    static void Act(Key key, Action action)
    {
        if (!Input.WasPressed(key))
            return;
        action();
        player.CausedInput();
    }
}
