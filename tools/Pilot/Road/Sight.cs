using System.Numerics;

namespace Emberway.Pilot;

/// <summary>What a player sees of a fight: the monsters, which of them are in reach, which are about to strike, and the hero's bars.</summary>
public static class Sight
{
    /// <summary>The centre of the blade's apparent reach, from the hero's feet.</summary>
    static readonly Vector2 bladeCenter = new(0, 0.9f);
    const float BladeReach = 0.95f;

    /// <summary>A raised weapon within this distance is taken for an attack on the hero.</summary>
    const float Danger = 1.6f;
    const float ShotDanger = 1.1f;
    const float ReturnReach = 1.25f;
    const float Slow = 0.3f;

    static Vector2 Hero => Game.player.Transform.Position.Vec2();

    public static bool SeesAnybody => ActorFactory.currentOnScreenMonsters.Count > 0;

    public static float Health => Game.player.GetHPRatio();

    public static Monster? Nearest =>
        ActorFactory.currentOnScreenMonsters.Where(monster => monster.IsAlive()).MinBy(monster => Vector2.Distance(monster.Position.Vec2(), Hero));

    static bool IsInReach(Monster monster) =>
        monster.IsAlive()
        && (
            Reaches(monster.ColliderCirclePosition.Vec2(), monster.circleCollider.Radius)
            || monster.hitCircles.circleColliders.Exists(circle => circle.enabled && Reaches(circle.worldPos, circle.radius))
        );

    static bool Reaches(Vector2 place, float radius) => Vector2.Distance(place, Hero + bladeCenter) < BladeReach + radius;

    /// <summary>True for a projectile that no shield blocks, but that the hero's weapon can send back.</summary>
    static bool MustBeReturned(EnemyProjectile shot) => shot is { curDamageData.canBeBlocked: false, currentDef.reflectMimic: true };

    public static bool ShotToReturn =>
        EnemyProjectileManager.currentProjectiles.Exists(shot => MustBeReturned(shot) && Vector2.Distance(shot.Transform.Position.Vec2(), Hero) < ReturnReach);

    public static bool SomebodyInReach => ActorFactory.currentOnScreenMonsters.Exists(IsInReach) || RootInReach;

    /// <summary>The Rootheart is hit through its root, which is no monster and may stand beside the hero's way.</summary>
    static bool RootInReach => Game.currentBoss is HeartBoss { Root: { dead: false } root } && Reaches(root.Position, 0);

    /// <summary>
    /// The hero has stopped without a monster in front, so there is a crate or a stone. At an outpost the hero only rests, and a tap could open a
    /// door.
    /// </summary>
    public static bool SomethingInTheWay => Game.player is { InOutpost: false, finalVelocity: < Slow } && (!SeesAnybody || HasThingBefore(Game.player.NeckPos));

    static bool HasThingBefore(Vector2 place) => Game.BreakableSpeedModifier(place) + Game.ObstacleSpeedModifier(place) > 0;

    /// <summary>The number of the coming attack, so that the player decides about each attack once; 0 for none.</summary>
    public static int ComingBlow()
    {
        foreach (var monster in ActorFactory.currentOnScreenMonsters)
        {
            if (IsLifting(monster) && Vector2.Distance(monster.Transform.Position.Vec2(), Hero + bladeCenter) < Danger + monster.circleCollider.Radius)
                return monster.Object.InstanceId;
        }
        foreach (var shot in EnemyProjectileManager.currentProjectiles)
        {
            if (!MustBeReturned(shot) && Vector2.Distance(shot.Transform.Position.Vec2(), Hero + bladeCenter) < ShotDanger)
                return shot.Object.InstanceId;
        }
        return 0;
    }

    static bool IsLifting(Monster monster) =>
        monster.IsBoss
            ? IsAboutToStrike(monster.orvAnimator)
            : monster.orvAnimator.CurrentAnimationKey?.Contains("attack", StringComparison.OrdinalIgnoreCase) == true && HasRaised(monster.orvAnimator);

    /// <summary>The frame that is held longest before the strike warns of it; nobody sees in a crowd what comes earlier.</summary>
    static bool HasRaised(OrvAnimator animator) =>
        animator.clip is { } clip
        && clip.frames.TakeWhile(frame => string.IsNullOrEmpty(frame.enterData.stringValue)).Select(frame => frame.time).ToList() is { Count: > 0 } before
        && animator.FrameIndex >= before.IndexOf(before.Max());

    /// <summary>A boss raises the weapon for a long time; the flash before the strike is the real warning.</summary>
    static bool IsAboutToStrike(OrvAnimator animator) =>
        animator.clip is { loop: false } clip
        && animator.FrameIndex + 1 < clip.FrameLength
        && !string.IsNullOrEmpty(clip.frames[animator.FrameIndex + 1].enterData.stringValue);

    /// <summary>Helpers of a boss that must be tapped: porters to stop, altars to silence.</summary>
    public static Vector3? ToBeTapped =>
        Game.currentBoss switch
        {
            GoblinQueenBoss queen => queen.currentHelpers.Find(helper => helper is { interupted: false, dead: false })?.Effect?.Transform.Position,
            BirandiBoss elf => elf.allAlters.Find(alter => alter.IsCalled)?.bounds.Center,
            _ => null,
        };
}
