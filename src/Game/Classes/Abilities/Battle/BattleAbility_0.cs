/*
 * Hides the hero, shows the display player in his place and damages the monsters around him until
 * a timer runs out. Use turns the ability's values into a duration and two intervals, which Tick
 * counts down independently: one moves the double, the other strikes. Hide and Show must stay
 * paired because the double is the shared Game.displayPlayer, and the hidden flag ensures this
 * whether Tick or Cleanup ends the ability.
 */
namespace Emberway;

/// <summary>Eviscerate: the hero disappears, and a double strikes from every side.</summary>
public sealed class BattleAbility_0 : BattleAbility
{
    /// <summary>
    /// Offsets from Center, visited in order and at most once per use. The duration is divided by
    /// their number, so a longer list means a shorter stay at each.
    /// </summary>
    static readonly Vector2[] eviscerateLocations =
    [
        new(-1.24f, 0.26f),
        new(1.38f, 0.26f),
        new(-0.62f, 0.58f),
        new(0.79f, 0.79f),
        new(-0.6f, 0.19f),
        new(1.34f, 0.54f),
        new(-0.81f, 0.6f),
        new(0.4f, 0.87f),
        new(-1.51f, 0.32f),
        new(1.54f, 0.22f),
        new(-1.09f, 0.61f),
        new(0.33f, 0.33f),
        new(-0.64f, 0.14f),
        new(1.34f, 0.4f),
        new(-1.17f, 0.34f),
        new(0.32f, -0.01f),
        new(0.17f, 0.89f),
    ];

    static readonly string[] eviscerateAnimations =
    [
        nameof(PlayerAnimations.eviscerate_attack_1),
        nameof(PlayerAnimations.eviscerate_attack_2),
        nameof(PlayerAnimations.eviscerate_attack_3),
    ];

    DamageData damage = null!;
    float timeLeft;
    float hitRate;
    float curDamageTime;
    float teleportHitRate;
    float curTeleportTime;
    int teleportIdx;
    bool hidden;

    static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    static DisplayPlayer Double => Game.displayPlayer;

    /// <summary>
    /// Worked out at each read, so the double's places and the blows follow the hero's current
    /// position.
    /// </summary>
    Vector2 Center => player.Position + Config.eviscerateOffset;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        preventsOtherAbilityUse = true;
        // With values 5 and 3 there are 6 strikes planned, 0.5 seconds apart and starting on the
        // first Tick, while the damage is computed for 5. The added 1 also keeps hitRate from
        // dividing by zero when the value is 0.
        var hits = (int)GetValue(1) + 1;
        timeLeft = GetValue(2);
        hitRate = timeLeft / hits;
        teleportHitRate = timeLeft / eviscerateLocations.Length;
        (curDamageTime, curTeleportTime, teleportIdx) = (0, 0, 0);
        var amount = GetDamageAmount(player.GetATK(), Attrib.Enchant_EviscerateScaling, Math.Max(1, hits - 1));
        damage = CreateDamage(amount, DamageElement.Physical, Config.eviscerateDmgRadius);
        Hide();
        Game.CreateGenEffect(player.Position, GenEffectType.LargeDust);
        Audio.PlaySound(SoundFXType.AbilityEviscerateActivate);
    }

    public override void Tick(float deltaTime)
    {
        // Tested before the time is reduced, so the ending comes one Tick after the time is used
        // up.
        if (timeLeft <= 0)
        {
            Show();
            Game.CreateGenEffect(player.Position, GenEffectType.LargeDust);
            AbilityDone();
            return;
        }
        if (curTeleportTime <= 0 && teleportIdx < eviscerateLocations.Length)
        {
            Double.Transform.Position = new Vector3(Center + eviscerateLocations[teleportIdx++], 0);
            curTeleportTime = teleportHitRate;
        }
        if (curDamageTime <= 0)
        {
            Strike();
            curDamageTime = hitRate;
        }
        curDamageTime -= deltaTime;
        timeLeft -= deltaTime;
        curTeleportTime -= deltaTime;
    }

    void Strike()
    {
        Double.SetDisplayData(PlayerManager.displayData, eviscerateAnimations.RandElement()!);
        Audio.PlaySound(SoundFXType.AbilityEviscerateHit);
        Game.CreateGenEffect(Center + Rng.InsideUnitCircle * Config.eviscerateDmgRadius, GenEffectType.MinecartMedHit);
        Game.DamageMonstersInRadius(Center, damage, OnDamagedMonster);
    }

    /// <summary>
    /// Only a living monster can be stunned, and an attribute of 0.15 becomes a roll against 15.
    /// The combo hit counts for dead ones too.
    /// </summary>
    void OnDamagedMonster(Monster monster)
    {
        if (monster.IsAlive() && player.GetAttributeValue(Attrib.Enchant_StunChance) * 100 is > 0 and var chance && Utils.Random.PassesRandomRoll(chance))
        {
            var stun = new StatusEffect(StatusEffectType.Stun, player, StatusEffectLevel);
            stun.totalDuration = stun.currentDuration = Config.eviscerate_stunTime;
            monster.AddStatusEffect(stun);
        }
        player.comboAttack.Hit();
    }

    void Hide()
    {
        if (hidden)
            return;
        hidden = true;
        player.Vanish(this);
        Double.Object.SetActive(true);
        Double.UseInBattle(true);
    }

    void Show()
    {
        // Cleanup may come after Tick has already shown the hero, or without any use; the shared
        // double is then left alone.
        if (!hidden)
            return;
        hidden = false;
        player.Reappear(this);
        Double.UseInBattle(false);
        Double.Object.SetActive(false);
        Game.ResetDisplayPlayerPosition();
    }

    public override void Cleanup() => Show();
}
