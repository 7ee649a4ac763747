namespace Emberway;

/// <summary>The places that it wants to be at.</summary>
public sealed partial class Monster
{
    public Vector2 optimalAttackPosition;

    /// <summary>Where it may shoot or cast from.</summary>
    public Bounds attackBounds;

    Bounds wanderBounds;

    /// <summary>Its playground moves up the road with the hero.</summary>
    Vector3 WanderCenter()
    {
        if (!targetPlayer.Exists())
            return wanderBounds.Center;
        var neck = targetPlayer.NeckPos;
        return new Vector3(new Vector2(neck.X, neck.Y + wanderBounds.Extents.Y) + monsterDef.wanderBoxOffset, 0);
    }

    public Vector2 GetWanderPos() => wanderBounds.RandomPointWithinBounds() + Offsets.originOffset;

    /// <summary>Up the road. A monster that has left the screen is gone for good.</summary>
    public Vector2 GetRunAwayPos()
    {
        if (!spriteRenderer.Bounds.Intersects(CameraController.worldBounds))
            _currentState = MonsterState.Dead;
        return new Vector2(LaneX(LanePosition.CenterLane, Position.Y), Position.Y + CameraController.worldBounds.Extents.Y / 2);
    }

    /// <summary>Where the hero will be in a moment, by the present speed.</summary>
    public Vector2 GetMeleeFinalAttackPos()
    {
        var hero = targetPlayer!.Transform.Position;
        var lead = Game.Def.monsterPathing.playerVelocityModifier is > 0 and var modifier ? targetPlayer.finalVelocity / modifier : 0;
        var x = hero.X + Offsets.bodyOffset.X + Rng.Range(-Width / 4, Width / 4) + Offsets.originOffset.X;
        return new Vector2(x, hero.Y + ReachAboveHero + lead);
    }

    public Vector2 GetAttackPosFromPos(Vector2 pos, Vector2 offset, float randomRadius) => pos + Rng.InsideUnitCircle * randomRadius + offset;

    /// <summary>A box on a lane, that far in front of the hero.</summary>
    void SetAttackBounds(float rangeMin, float rangeMax, float width, LanePosition lane)
    {
        var y = targetPlayer!.Transform.Position.Y + Offsets.originOffset.Y + targetPlayer.finalVelocity + (rangeMin + rangeMax) / 2;
        attackBounds = Bounds.FromSize(new Vector3(LaneX(lane, y) + Offsets.originOffset.X, y, 0), new Vector3(2 * width, MathF.Abs(rangeMax - rangeMin), 0));
    }

    /// <summary>Off the road there is no lane to keep to.</summary>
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

    /// <summary>Close enough to where it wants to be.</summary>
    public bool InOptimalAttackRange() => Vector2.Distance(Position.Vec2(), optimalAttackPosition) <= 1;

    public bool InAttackBounds() => attackBounds.Contains(Position);
}
