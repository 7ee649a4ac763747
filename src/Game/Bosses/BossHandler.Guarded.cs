namespace Emberway;

/// <summary>How bosses react to the hero's shield.</summary>
public partial class BossHandler
{
    /// <summary>The state in which a blocked hit leaves the boss; -1 for a boss that can't be stunned like this.</summary>
    protected virtual int StateAfterBlock => -1;

    /// <summary>Called when the hero has blocked one of the boss's hits. Nothing happens in states whose hits can't be blocked.</summary>
    public virtual void OnPlayerBlocked()
    {
        if (currentState is { canBeBlocked: false })
            return;
        CameraController.TinyScreenShake();
        if (StateAfterBlock != -1)
            SetStateToSpecific(StateAfterBlock);
    }

    /// <summary>Hits around the boss's weapon or jaws, as <see cref="DoDamage"/> does, and reacts when the hero blocks.</summary>
    protected void StrikeAtShield(Action? onHit = null) =>
        Game.DamagePlayersInRadius(monster.AttackPos.Vec2(), monsterDef.offsets.attackRadius, monster, GetDamageData(false), onHit, OnPlayerBlocked);
}
