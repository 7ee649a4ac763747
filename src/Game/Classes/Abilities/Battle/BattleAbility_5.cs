/*
 * Releases ravens one by one over a set time. Use fixes their number, interval and shared damage,
 * and Tick counts down and spawns them. Claw runs through the damage's callback when a raven hits,
 * and may add fear.
 */
namespace Emberway;

/// <summary>Raven Claw: several ravens, each with its own target.</summary>
public sealed class BattleAbility_5 : BattleAbility
{
    DamageData damage = null!;
    float fearChance;
    float timeLeft;
    float fireRate;
    float curFireTime;
    int birdsLeft;

    public BattleAbility_5() => canUseWeaponDuring = true;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        birdsLeft = GetCount(1);
        timeLeft = Game.Def.abilityAdjustments.ravenClawSpawnDuration;
        // With a duration of 2 and 4 ravens, one comes every 0.5; the zero below lets the first
        // come on the first tick.
        fireRate = timeLeft / birdsLeft;
        curFireTime = 0;
        // Both sources add up as fractions: 0.1 and 0.15 make a roll of 25 percent in Claw.
        fearChance = player.GetAttributeValue(Attrib.Ability_RavenFearChance) + player.GetAttributeValue(Attrib.Enchant_Fear);
        damage = CreateDamage(GetDamageAmount(player.GetMATK(), Attrib.Enchant_RavenClawScaling, birdsLeft), DamageElement.Darkness, 1);
        damage.absoluteFinalModificationCallback = Claw;
        Audio.PlaySound(SoundFXType.BossElfBird);
    }

    void Claw(Monster monster, DamageData blow)
    {
        Audio.PlaySound(SoundFXType.AbilityAdventurerSuperProjectile);
        if (fearChance > 0 && Utils.Random.PassesRandomRoll(fearChance * 100))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Fear, Game.player, StatusEffectLevel));
    }

    public override void Tick(float deltaTime)
    {
        if (timeLeft < 0)
        {
            AbilityDone();
            return;
        }
        timeLeft -= deltaTime;
        // Stops at the planned number even if time is left.
        if (curFireTime <= 0 && birdsLeft > 0)
        {
            Game.SpawnRavenClaw(BattleEffectLevel, false, damage);
            birdsLeft--;
            curFireTime = fireRate;
        }
        curFireTime -= deltaTime;
    }
}
