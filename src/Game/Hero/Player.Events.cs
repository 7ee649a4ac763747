namespace Emberway;

/// <summary>The hero's events.</summary>
public sealed partial class Player
{
    public event Action<MapNodeDef>? OnOutpostArrival;
    public event Action<bool>? OnOutpostAtCenter;
    public event Action? OnOutpostLeave;
    public event Action? OnAreaSplitArrival;
    public event Action? OnAreaSplitLeave;
    public event Action? OnWarpZoneArrival;
    public event Action? OnWarpZoneLeave;
    public event Action? OnNoiseMade;
    public event Action? OnFinishLaneSwap;
    public event Action? OnBossArrival;
    public event Action? OnDeath;
    public event Action? OnRevive;
    public event Action<Bounds>? OnFallInHole;
    public event Action<MapNodeDef?, MapNodeDef?>? OnEnterNewNode;
    public event Action<Obstacle>? OnCollisionObstacle;
    public event Action<Pickup>? OnPickupCollected;
    public event Action<Breakable>? OnCollisionBreakable;
    public event Action? onPlayerInput;

    /// <summary>Called when a monster's attack reaches the hero; a listener that returns true has blocked it.</summary>
    public event Func<Monster, bool>? OnMonsterAttackAttempt;

    /// <summary>Set by the minecart: whether the hero is between two lanes.</summary>
    public Func<bool>? CustomIsSwitchingLanes;

    public Func<bool>? CustomLaneSwapLeft;
    public Func<bool>? CustomLaneSwapRight;

    /// <summary>An object that circles the hero has taken the hit.</summary>
    public bool CollisionWithProtection(Monster? monster)
    {
        if (!monster.Exists() || OnMonsterAttackAttempt is not { } asked)
            return false;
        var taken = false;
        foreach (var protection in Delegate.EnumerateInvocationList(asked))
            taken |= protection(monster);
        return taken;
    }

    public void MadeNoise() => OnNoiseMade?.Invoke();

    public void FallInHole(Bounds hole) => OnFallInHole?.Invoke(hole);

    public void HitObstacle(Obstacle obstacle) => OnCollisionObstacle?.Invoke(obstacle);

    public void CollectedPickup(Pickup pickup) => OnPickupCollected?.Invoke(pickup);

    public void HitBreakable(Breakable breakable) => OnCollisionBreakable?.Invoke(breakable);

    /// <summary>The player has made an input: automatic play starts to wait again.</summary>
    public void CausedInput()
    {
        if (Game.autoModeEnabled)
            onPlayerInput?.Invoke();
    }
}
