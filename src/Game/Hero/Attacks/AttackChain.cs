namespace Emberway;

/// <summary>A chain of special swings: each one that hits unlocks the next.</summary>
public sealed class AttackChain
{
    Player? p;
    public AttackChainDef? def;
    public AttackChainPhase? curPhase;
    public int curIndex;

    /// <summary>The current swing may still unlock the next one.</summary>
    public bool canIncrease;
    float resetTime;
    float curResetTime;

    public void Init(AttackChainDef def, Player p, float resetTime)
    {
        (this.def, this.p, this.resetTime) = (def, p, resetTime);
        SetPhase(0);
    }

    public void Reset() => SetPhase(0);

    public void SetPhase(int index)
    {
        curIndex = index;
        curPhase = def is not null && index >= 0 && index < def.phases.Length ? def.phases[index] : null;
        curResetTime = resetTime;
    }

    /// <summary>The swing to play now. After the last one the chain starts again, whether it hits or not.</summary>
    public AttackChainPhase? UseCurrent()
    {
        var used = curPhase;
        if (p.Exists())
            used?.spawnables.Spawn(new(p.CenterPos, 0), Map.currentArea?.id ?? -1);
        canIncrease = def is not null && curIndex + 1 < def.phases.Length;
        if (!canIncrease)
            SetPhase(0);
        return used;
    }

    /// <summary>Counts once per swing, however many monsters it hits.</summary>
    public void Hit()
    {
        if (!canIncrease || def is null)
            return;
        canIncrease = false;
        SetPhase((curIndex + 1) % def.phases.Length);
    }

    public void Tick(float dt)
    {
        if (curIndex > 0 && Game.DecrementTimer(ref curResetTime, dt))
            SetPhase(0);
    }
}
