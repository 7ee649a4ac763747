namespace Emberway;

/// <summary>The positions that the monster moves to.</summary>
public sealed partial class Monster
{
    public Vector2 optimalAttackPosition;

    /// <summary>The area from which the monster may shoot or cast.</summary>
    public Bounds attackBounds;

    Bounds wanderBounds;

    /// <summary>The centre of the area in which the monster wanders. It moves up the road with the hero.</summary>
    Vector3 WanderCenter()
    {
        if (!targetPlayer.Exists())
            return wanderBounds.Center;
        var neck = targetPlayer.NeckPos;
        return new Vector3(new Vector2(neck.X, neck.Y + wanderBounds.Extents.Y) + monsterDef.wanderBoxOffset, 0);
    }

    public Vector2 GetWanderPos() => wanderBounds.RandomPointWithinBounds() + Offsets.originOffset;

    /// <summary>The target of a fleeing monster, up the road. Once off the screen, the monster is removed.</summary>
    public Vector2 GetRunAwayPos()
    {
        if (!spriteRenderer.Bounds.Intersects(CameraController.worldBounds))
            _currentState = MonsterState.Dead;
        return new Vector2(LaneX(LanePosition.CenterLane, Position.Y), Position.Y + CameraController.worldBounds.Extents.Y / 2);
    }

    /// <summary>The position for a melee attack, allowing for the hero's current speed.</summary>
    public Vector2 GetMeleeFinalAttackPos()
    {
        var hero = targetPlayer!.Transform.Position;
        var lead = Game.Def.monsterPathing.playerVelocityModifier is > 0 and var modifier ? targetPlayer.finalVelocity / modifier : 0;
        var x = hero.X + Offsets.bodyOffset.X + Rng.Range(-Width / 4, Width / 4) + Offsets.originOffset.X;
        return new Vector2(x, hero.Y + ReachAboveHero + lead);
    }

    public Vector2 GetAttackPosFromPos(Vector2 pos, Vector2 offset, float randomRadius) => pos + Rng.InsideUnitCircle * randomRadius + offset;

    /// <summary>Sets the attack area: a box on a lane, at the given range in front of the hero.</summary>
    void SetAttackBounds(float rangeMin, float rangeMax, float width, LanePosition lane)
    {
        var y = targetPlayer!.Transform.Position.Y + Offsets.originOffset.Y + targetPlayer.finalVelocity + (rangeMin + rangeMax) / 2;
        attackBounds = Bounds.FromSize(new Vector3(LaneX(lane, y) + Offsets.originOffset.X, y, 0), new Vector3(2 * width, MathF.Abs(rangeMax - rangeMin), 0));
    }

    /// <summary>The lane's X position at that height. Off the road it is the hero's X position.</summary>
    float LaneX(LanePosition lane, float y) =>
        Map.GetCurrentSection(new Vector3(0, y, 0)).OrNone() is { } section
            ? section.PosOnPathFromWorldPos(new Vector3(0, y, 0), lane, out _).X
            : targetPlayer.OrNone()?.Transform.Position.X ?? Position.X;

    public Vector2 GetRangeOptimalAttackPos()
    {
        if (!targetPlayer.Exists())
            return Vector2.Zero;
        SetAttackBounds(monsterDef.rangedData.rangeMin, monsterDef.rangedData.rangeMax, Width, LanePosition.CenterLane);
        return attackBounds.RandomPointWithinBounds();
    }

    public Vector2 GetAbilityOptimalAttackPos()
    {
        if (!targetPlayer.Exists() || currentAbility is not { } ability)
            return Vector2.Zero;
        SetAttackBounds(ability.rangeMin, ability.rangeMax, ability.rangeWidth, ability.usePlayerLane ? targetPlayer.currentLane : LanePosition.CenterLane);
        return attackBounds.RandomPointWithinBounds();
    }

    void TryGoToOptimalAttackRange() => GoTo(new Vector3(optimalAttackPosition, 0), false);

    /// <summary>True when the monster is close enough to its attack position.</summary>
    public bool InOptimalAttackRange() => Vector2.Distance(Position.Vec2(), optimalAttackPosition) <= 1;

    public bool InAttackBounds() => attackBounds.Contains(Position);
}
