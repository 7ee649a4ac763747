namespace Emberway;

/// <summary>Special moves of single kinds of monsters, called from frames of their clips. Dead monsters ignore them.</summary>
public sealed partial class Monster
{
    [Message]
    public void ShamanHeal()
    {
        if (CurHP > 0)
            ActorFactory.RandomActiveMonsterOnScreen(IsPatient)?.HealHP(GetAbilityValue(0), true);
    }

    /// <summary>The monster explodes, whether it reaches the hero or not.</summary>
    [Message]
    public void Kamikaze()
    {
        if (CurHP <= 0)
            return;
        if (StrikesHero())
            targetPlayer!.TakeDamage(GetDamage(), null);
        TakeDamage(new DamageData { instantKill = true }, null);
    }

    [Message]
    public void ShamanBurst()
    {
        if (CurHP <= 0)
            return;
        Game.CreateGenEffect(AttackPos.Vec2(), GenEffectType.ShamanMagicBurst);
        if (StrikesHero())
            targetPlayer!.TakeDamage(GetDamage(), null);
    }

    /// <summary>Shows the warning effect of the attack; deals no damage.</summary>
    [Message]
    public void SuperiorPsion()
    {
        if (CurHP <= 0)
            return;
        var place = AttackPos.Vec2().AddY(-PsionDrop);
        Game.CreateGenEffect(place, GenEffectType.Rearm_BG, 1, null, PsionSpeed);
        Game.CreateGenEffect(place, GenEffectType.Rearm_FG, 1, null, PsionSpeed);
    }

    [Message]
    public void RangedBuddyAttack()
    {
        if (CurHP <= 0)
            return;
        foreach (var buddy in buddies)
        {
            if (buddy.IsAlive())
                buddy.Attack(MonsterAttackType.Ranged);
        }
    }

    [Message]
    public void ProjectileShoot()
    {
        if (CurHP > 0)
            Game.CreateEnemyProjectile(stance.Position.Vec2(), this);
    }
}
