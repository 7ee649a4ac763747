namespace Emberway;

/// <summary>A strike, a storm or an aura of the fight that is nobody's body. It is ticked until it says that it is dead.</summary>
public abstract class BattleEffect
{
    /// <summary>It has finished: the next update cleans it up and lets go of it.</summary>
    public bool dead;

    /// <summary>The hero who has caused it. Effects of monsters have a monster instead.</summary>
    public readonly Player playerSource = null!;
    public readonly Monster? monsterSource;

    /// <summary>Every value grows with the levels above 1.</summary>
    public readonly int level;

    /// <summary>It was let loose by a weapon's special.</summary>
    public readonly bool fromWeaponSpecial;

    /// <summary>What it deals. Who calls it up may give it another packet before it strikes.</summary>
    public DamageData? finalDamageData;

    protected BattleEffect(Player playerSource, int level, bool fromWeaponSpecial, SoundFXType spawnSound = SoundFXType.None)
    {
        (this.playerSource, this.level, this.fromWeaponSpecial) = (playerSource, level, fromWeaponSpecial);
        Audio.PlaySound(spawnSound);
    }

    protected BattleEffect(Monster monsterSource, int level, DamageData baseDamageData, SoundFXType spawnSound = SoundFXType.None)
    {
        (this.monsterSource, this.level, finalDamageData) = (monsterSource, level, baseDamageData.GetGrowthClone(level));
        Audio.PlaySound(spawnSound);
    }

    protected static BattleEffectDefs Defs => Game.Def.battleEffectDefs;

    public virtual void Tick(float dt) { }

    /// <summary>Lets go of what it still shows and holds.</summary>
    public virtual void Cleanup() { }

    /// <summary>A packet of its own, made after the template.</summary>
    /// <param name="radiusGrowth">What each level adds to both radii.</param>
    protected DamageData GetDamageData(DamageData damageDataToClone, float damageBase, float damageGrowth, float radiusGrowth = 0)
    {
        var damage = damageDataToClone.Clone();
        damage.amount = damageBase + damageGrowth * (level - 1);
        damage.source = playerSource;
        damage.isWeaponSpecial = fromWeaponSpecial;
        Widen(damage, radiusGrowth);
        return damage;
    }

    /// <summary>The same for templates that say themselves how they grow.</summary>
    protected DamageData GetGrownDamage(DamageData template)
    {
        var damage = template.GetGrowthClone(level);
        damage.source = playerSource;
        damage.isWeaponSpecial = fromWeaponSpecial;
        return damage;
    }

    protected void Widen(DamageData damage, float radiusGrowth)
    {
        damage.minimumRadius += radiusGrowth * (level - 1);
        damage.maximumRadius += radiusGrowth * (level - 1);
    }

    /// <summary>Somewhere in front of the hero, further at higher speed.</summary>
    public static Vector3 GetSpawnPosRelativeToPlayer(Player player) =>
        player.Transform.Position + new Vector3(Rng.Range(-2f, 2f), Rng.Range(1f, 6f) + player.finalVelocity, 0);
}
