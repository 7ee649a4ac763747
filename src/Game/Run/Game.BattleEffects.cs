namespace Emberway;

/// <summary>Calls up battle effects: by their type, or with whatever else one kind wants to know.</summary>
public sealed partial class Game
{
    const int StormRolls = 99;

    /// <summary>Nothing for a type that wants to know more than a place.</summary>
    /// <param name="overrideDamage">Takes the place of what the effect would deal by itself.</param>
    public static void SpawnBattleEffect(BattleEffectType type, Player? playerSource, int level, Vector3 targetPosition, bool fromWeaponSpecial = false, Monster? target = null, DamageData? overrideDamage = null)
    {
        if (!playerSource.Exists())
            return;
        if (type == BattleEffectType.ArcaneStorm)
            type = DrawStorm(Rng.Range(0, StormRolls));
        if (Make(type, playerSource, level, targetPosition.Vec2(), fromWeaponSpecial, target) is not { } made)
            return;
        made.finalDamageData = overrideDamage ?? made.finalDamageData;
        battleEffects.Add(made);
    }

    /// <summary>A third each.</summary>
    public static BattleEffectType DrawStorm(int roll) => roll switch
    {
        < 33 => BattleEffectType.Meteor,
        < 66 => BattleEffectType.LightningBolt,
        _ => BattleEffectType.Ice,
    };

    static BattleEffect? Make(BattleEffectType type, Player hero, int level, Vector2 place, bool special, Monster? target) => type switch
    {
        BattleEffectType.Dark => new Dark(hero, level, place, special),
        BattleEffectType.Explode => new Explode(hero, level, place, special),
        BattleEffectType.Ice => new Ice(hero, level, place, special),
        BattleEffectType.LightningBolt => new LightningBolt(hero, level, special),
        BattleEffectType.Meteor => new Meteor(hero, level, place, special),
        BattleEffectType.EarthRupture => new EarthRupture(hero, level, place, special),
        BattleEffectType.Shock => new Shock(hero, level, place, special),
        BattleEffectType.LavaGeyser => new LavaGeyser(hero, level, place, special),
        BattleEffectType.Excalibur => new Excalibur(hero, level, place, special),
        BattleEffectType.GrandFinale => new AetherGrandFinale(hero, level, special),
        BattleEffectType.GrandFinaleEnemyEffect when target is not null => new GrandFinaleEnemyEffect(hero, level, target, special),
        BattleEffectType.EdgeOfDawn => new EdgeOfDawn(hero, level, place, special),
        BattleEffectType.Sandstorm => new SandStorm(hero, level, special),
        BattleEffectType.AttackChain_SwordChargedShot => new AttackChain_SwordChargedShot(hero, level),
        BattleEffectType.AttackChain_StaffMultishot => new AttackChain_StaffMultishot(hero, level),
        BattleEffectType.AttackChain_DaggerThrow => new AttackChain_DaggerThrow(hero, level),
        BattleEffectType.MegaCool => new MegaCool(hero, level, place, special),
        _ => null,
    };

    /// <summary>What bosses call down on the hero.</summary>
    public static void SpawnEnemyBattleEffect(BattleEffectType type, int level, Monster monsterSource, DamageData baseDamageData, Vector2 targetPosition)
    {
        if (type == BattleEffectType.MonsterLightning)
            battleEffects.Add(new MonsterLightningBolt(monsterSource, level, targetPosition, baseDamageData));
        else if (type == BattleEffectType.MonsterLunarBeam)
            battleEffects.Add(new MonsterLunarBeam(monsterSource, level, baseDamageData, targetPosition));
    }
}
