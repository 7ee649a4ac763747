namespace Emberway;

/// <summary>Starting an attack. The frames of the clip decide when it hits.</summary>
public sealed partial class Monster
{
    /// <summary>The percentage of melee attacks that use the first attack clip when there are two.</summary>
    const int FirstBlowShare = 50;

    const int HealerId = 2;

    MonsterAbilityData? currentAbility;
    int currentAbilityIndex;

    public void Attack(MonsterAttackType type)
    {
        StopPathing();
        ClearQueueAnimation();
        switch (type)
        {
            case MonsterAttackType.Melee:
                _currentMeleeAttackIndex = orvAnimator.HasClip(MonsterAnimations.MELEEATTACK2) && Rng.Range(0, 100) > FirstBlowShare ? 1 : 0;
                PlayActionAnimation(_currentMeleeAttackIndex == 1 ? MonsterAnimations.MELEEATTACK2 : MonsterAnimations.MELEEATTACK);
                break;
            case MonsterAttackType.Ranged:
                PlayActionAnimation(MonsterAnimations.RANGEATTACK);
                if (DoingAction)
                    ModifyAP(-monsterDef.rangedData.apCostPerUse, playGainEffect: true, showNegativeDmgNumber: false);
                break;
            case MonsterAttackType.Ability when currentAbility is { } ability:
                Cast(ability, currentAbilityIndex == 1 ? MonsterAnimations.ABILITY_1 : MonsterAnimations.ABILITY_0);
                break;
        }
    }

    void Cast(MonsterAbilityData ability, string key)
    {
        if (!MeetsAbilitySpecifics(key))
        {
            _abilityAttackTimer = ability.abilityAttackRate;
            return;
        }
        PlayActionAnimation(key);
        if (DoingAction)
            ModifyAP(-ability.apCostPerUse, playGainEffect: true, showNegativeDmgNumber: false);
    }

    public void ClearQueueAnimation() => orvAnimator.ClearQueued();

    /// <summary>A healer uses its ability only while a monster on the screen needs healing.</summary>
    bool MeetsAbilitySpecifics(string abilityKey) =>
        monsterDef.id != HealerId || abilityKey != MonsterAnimations.ABILITY_0 || ActorFactory.currentOnScreenMonsters.Exists(IsPatient);

    static bool IsPatient(Monster monster) => monster.monsterDef.id != HealerId && monster.IsAlive() && monster.CurHP < monster.MaxHP;

    public bool CanUseAbility() =>
        !DoingAction && _abilityAttackTimer <= 0 && anims is { hasAbility: true } && (CanPay(anims.ability_0) || CanPay(anims.ability_1));

    bool CanPay(MonsterAbilityData ability) => ability.animation is not null && CurAP > ability.apCostPerUse;

    public void ModifyAP(float amount, bool playGainEffect, bool showNegativeDmgNumber)
    {
        SetBase(Attrib.CurrentAP, Math.Clamp(CurAP + amount, 0, MaxAP));
        if (amount > 0 && playGainEffect)
        {
            EffectManager.PlayFgEffect(EffectType.ap_gain, stance.Position, stance);
            PlayPaletteAnim(Game.Def.animPaletteDefs.blueAnim, 1);
        }
        if (amount > 0 || amount < 0 && showNegativeDmgNumber)
            Game.CreateDamageLabel(BodyPos, amount, DamageFontType.HealAP);
    }

    /// <summary>
    /// Called when the hero makes noise nearby: wakes the monster. A monster that the hero has passed sleeps on, because awake it would be moved in
    /// front of the hero at once.
    /// </summary>
    void PlayerMadeNoise()
    {
        if (
            !innocent
            || !targetPlayer.Exists()
            || !IsBoss && Position.Y < targetPlayer.Position.Y
            || Vector3.DistanceSquared(Transform.Position, targetPlayer.Transform.Position) >= monsterDef.innocentTriggerRadius
        )
            return;
        Game.CreateBuffLabel(HeadPos, "!", UIInGameLabelType.Block);
        innocent = false;
        targetPlayer.OnNoiseMade -= PlayerMadeNoise;
    }
}
