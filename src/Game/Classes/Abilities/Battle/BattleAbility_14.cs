/*
 * Shoots a fixed number of arrows at even intervals while RushAbility keeps the hero fast. Use
 * sets the timers and calls SpeedUp; Tick shoots, counts down and finally calls SlowDown before
 * AbilityDone. All arrows of one use share the same damage object.
 */
namespace Emberway;

/// <summary>Spiral Arrow: shoots one arrow after another while the hero runs faster.</summary>
public sealed class BattleAbility_14 : RushAbility
{
    DamageData damage = null!;
    int arrowsLeft;
    float timeLeft;
    float fireRate;
    float curFireTime;

    static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        preventsOtherAbilityUse = true;
        var numberOfArrows = GetCount(1);
        timeLeft = GetValue(2);
        // 4 arrows in 2 seconds give one every 0.5 seconds, the first on the first Tick because
        // curFireTime starts at 0.
        fireRate = timeLeft / numberOfArrows;
        (arrowsLeft, curFireTime) = (numberOfArrows, 0);
        damage = CreateDamage(GetDamageAmount(player.GetATK(), Attrib.Enchant_SpiralArrowScaling, numberOfArrows), DamageElement.Physical, 0);
        damage.knockbackY = Config.spiralArrowKnockback;
        SpeedUp(player.GetAttributeValue(Attrib.Enchant_Haste) + GetValue(3), Config.spiralArrowAcceleration);
    }

    public override void Tick(float deltaTime)
    {
        if (timeLeft <= 0)
        {
            SlowDown();
            AbilityDone();
            return;
        }
        timeLeft -= deltaTime;
        // The count stops further shots once all arrows are gone, even if time is left.
        if (curFireTime <= 0 && arrowsLeft > 0)
        {
            arrowsLeft--;
            Shoot();
            curFireTime = fireRate;
        }
        curFireTime -= deltaTime;
        // A dead hero ends the rush through the normal path: the next Tick sees no time left,
        // slows him down and finishes.
        if (player.GetCurrentHP() <= 0)
            timeLeft = 0;
    }

    void Shoot()
    {
        var place = player.Position + Config.spiralArrowSpawnOffset.AddX(Rng.Range(-0.5f, 0.5f) * Config.spiralArrowSpawnWidth);
        ProjectileManager.CreateProjectile(ProjectileType.SpiralArrow, ProjectileLevel, new Vector3(place, 0), player, Vector2.UnitY)?.damageData = damage;
        player.ShootBowEffect();
        Audio.PlaySound(SoundFXType.BattleToolBowUse);
        Audio.PlaySound(SoundFXType.SpiralArrowProjectile);
        Game.CreateGenEffect(place.AddY(Config.spiralEffectYOffset), GenEffectType.SpiralArrowShoot);
    }
}
