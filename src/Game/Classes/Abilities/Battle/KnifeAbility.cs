namespace Emberway;

/// <summary>Throws knives one after another in a fan around the running direction.</summary>
public abstract class KnifeAbility : BattleAbility
{
    const float WidestFan = 90;

    int totalKnives;
    int kniveNumber;
    float knifeThrowTime;
    float knifeThrowRate;
    float angleBetweenBlades;
    float angleOffset;
    int pierceIncreaseAmount;

    bool isThrowingKnives;

    /// <param name="knives">The number of knives; at least one is thrown.</param>
    /// <param name="angle">The angle between two knives; it is reduced when the fan would become too wide.</param>
    /// <param name="wait">Seconds before the first knife.</param>
    protected void StartThrowing(int knives, float angle, float wait, float rate)
    {
        player.PlayAnimation(nameof(PlayerAnimations.blade_shot));
        totalKnives = knives + (int)player.GetAttributeValue(Attrib.BladeShotIncrease);
        (kniveNumber, knifeThrowTime, knifeThrowRate, isThrowingKnives) = (0, wait, rate, true);
        angleBetweenBlades = angle * totalKnives > WidestFan ? WidestFan / totalKnives : angle;
        angleOffset = 90 - angleBetweenBlades * (totalKnives - 1) / 2;
        pierceIncreaseAmount = Utils.Random.PassesRandomRoll((int)Game.player.GetAttributeValue(Attrib.PPSharpenedKnivesPierceChance)) ? 1 : 0;
        if (player == Game.player)
            PlayerStatManager.IncrementStat(PlayerStat.UseAbilityBladeShot, 1);
    }

    public override void Tick(float deltaTime)
    {
        if (!isThrowingKnives)
            return;
        knifeThrowTime -= deltaTime;
        if (knifeThrowTime > 0)
            return;
        var direction = Vector2.UnitX.Rotate(angleOffset + angleBetweenBlades * kniveNumber);
        if (ProjectileManager.CreateProjectile(ProjectileType.BladeShot, ProjectileLevel, new Vector3(ThrowFrom(), 0), player, direction) is { } knife)
        {
            knife.PierceIncreaseAmount(pierceIncreaseAmount);
            OnThrow(knife);
        }
        isThrowingKnives = ++kniveNumber < totalKnives;
        knifeThrowTime = knifeThrowRate;
        if (!isThrowingKnives)
            OnLastKnife();
    }

    protected abstract Vector2 ThrowFrom();

    protected virtual void OnThrow(Projectile knife) { }

    protected virtual void OnLastKnife() { }
}
