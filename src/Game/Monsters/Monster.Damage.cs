namespace Emberway;

/// <summary>How the monster takes damage.</summary>
public sealed partial class Monster
{
    const float DAMAGE_FLASH_TIME = 0.1f;
    const float DEATH_FLASH_TIME = 0.2f;

    static readonly Vector4 DAMAGE_FLASH_COLOR = new(0.5f, 0, 0, 0);

    /// <summary>Not quite white, so that the outlines of monsters that die together can still be seen.</summary>
    static readonly Vector4 DEATH_FLASH_COLOR = new(0.6f, 0.6f, 0.6f, 0);

    /// <summary>True while an instant-kill effect is playing; nothing else can kill the monster meanwhile.</summary>
    public bool isPlayingInstantKOEffect;

    public bool diedFromCrit;
    public bool diedFromOneShot;

    DamageData? _damageCausingDeath;
    float _damageFlashTime;
    float _deathFlashTime;
    bool _holdFrameForDamage;

    void ResetHits()
    {
        isPlayingInstantKOEffect = diedFromCrit = diedFromOneShot = _hasDied = false;
        _damageCausingDeath = null;
        _damageFlashTime = _deathFlashTime = 0;
        _holdFrameForDamage = false;
        GenEffect.IfNotNullKill(ref _stunEffect);
        CleanupChronoMasterEffect();
    }

    /// <summary>Returns false when the hit was refused, blocked or parried, or dealt no damage.</summary>
    public override bool TakeDamage(DamageData damageData, Action? onBlocked)
    {
        if (CurHP <= 0 || isPlayingInstantKOEffect || IsBoss && !CanBossBeHit())
            return false;
        var hero = (damageData.source as Player).OrNone();
        if (IsBoss)
            SoftenForBoss(damageData);
        if (TryBlock(damageData))
        {
            onBlocked?.Invoke();
            if (damageData.fromPlayerWeapon)
                OnBlockedPlayerAttack?.Invoke();
            return false;
        }
        if (bossHandler.Exists() && (bossHandler.TryParry(damageData) || bossHandler.Invincible))
            return false;
        FrightenByRavens(damageData, hero);
        PassOnToChained(damageData);
        var damage = WorkOutDamage(damageData, hero);
        var skin = LetSkinAbsorb(ref damage);
        if (hero is not null)
            damage *= LiveDamageFactor;
        ApplyDamage(damageData, damage, hero);
        if (damage > 0 && hero is not null)
            AnswerHero(damageData, damage, hero);
        OnTakeDamage?.Invoke(damageData);
        return damage > 0 || skin > 0;
    }

    /// <summary>A boss can't be hit while the hero is dead or the revive prompt is shown.</summary>
    static bool CanBossBeHit() => ScreenHUD.instance is not { showingReviveUI: true } && Game.player.Exists() && Game.player.GetCurrentHP() > 0;

    void SoftenForBoss(DamageData damageData)
    {
        if (damageData.abilitySource is BattleAbility_8)
            damageData.amount *= Game.Def.boss_FirePillarDamageReduction;
        if (damageData.fromStatusEffect)
            damageData.amount = MathF.Min(damageData.amount, MaxHP * Game.Def.bossMaxStatusHPDrainPercent);
    }

    void FrightenByRavens(DamageData damageData, Player? hero)
    {
        if (damageData.abilitySource is BattleAbility_5 && hero is not null && Utils.Random.PassesRandomRoll(hero.GetAttributeValue(Attrib.Enchant_Fear) * 100))
            AddStatusEffect(new StatusEffect(StatusEffectType.Fear, damageData.source, 1));
    }

    /// <summary>Passes the hit on to all monsters with the same chain effect, and removes the effect.</summary>
    void PassOnToChained(DamageData damageData)
    {
        if (damageData.amount <= 0 || !HasStatusEffect(StatusEffectType.ChainDamage))
            return;
        RemoveStatusEffectType(StatusEffectType.ChainDamage);
        var copy = damageData.Clone();
        copy.canBeDodged = copy.canBeBlocked = copy.damageCanBeReturned = copy.instantKill = copy.playInstantKOEffect = false;
        foreach (
            var other in ActorFactory.activeMonsterList.FindAll(other =>
                other != this && other.IsAlive() && other.HasStatusEffect(StatusEffectType.ChainDamage)
            )
        )
        {
            other.RemoveStatusEffectType(StatusEffectType.ChainDamage);
            other.TakeDamage(copy, null);
        }
    }

    float WorkOutDamage(DamageData damageData, Player? hero)
    {
        var modifier = GetOverallDamageModifier(damageData, hero);
        var defense = (1 + GetAttributeValue(Attrib.DefenceMod) / 100) * GetAttributeValue(Attrib.Defense) - ValueOf(hero, Attrib.PierceDEF);
        var magicDefense = (1 + GetAttributeValue(Attrib.MagicDefenceMod) / 100) * GetAttributeValue(Attrib.MagicDefense) - ValueOf(hero, Attrib.PierceMDEF);
        if (damageData.isWeaponSpecial)
            damageData.amount += ValueOf(Game.player.OrNone(), Attrib.PowerSpecialIncrease);
        damageData.absoluteFinalModificationCallback?.Invoke(this, damageData);
        var damage = DamageCalculation(damageData, defense, magicDefense, modifier);
        if (hero is not null)
            damage *=
                PlayerManager.monsterMastery.GetFactor(monsterDef, MonsterMasteryRewardType.ATKVs)
                * (1 - DefManager.GetMonsterDamageReduction(level - hero.GetLevel()));
        if (damageData.toolInst is not null)
            damage *= 1 + ValueOf(Game.player.OrNone(), Attrib.ToolDamageIncrease) / 100;
        return damage > 0 ? MathF.Max(Game.Def.minimumDamageAmount, MathF.Round(damage)) : 0;
    }

    static float ValueOf(Player? hero, Attrib attribute) => hero?.GetAttributeValue(attribute) ?? 0;

    /// <summary>By the hit's element, and by what the hero and the monster carry.</summary>
    public float GetOverallDamageModifier(DamageData damageData, Player? hero)
    {
        var modifier = GetElementModifier(damageData.damageElement);
        if (hero is not null)
        {
            modifier += hero.GetDamageTypeModifer(damageData.damageElement) / 100;
            modifier += MathF.Max(0, hero.GetAttributeValue(Attrib.SoulStackDamageMod)) * hero.SoulStacks / 100;
            modifier += MathF.Max(0, hero.GetAttributeValue(Attrib.HarvestorStackDamageMod)) * hero.HarvesterStacks / 100;
        }
        modifier += Game.player.OrNone()?.GetFirstStatusEffectOfType(StatusEffectType.PotionPowerIncrease)?.GetAttributeValue(Attrib.PotionPowerIncrease) ?? 0;
        return modifier + GetReceiveDamageTypePercentModifiers(damageData) / 100;
    }

    /// <summary>The strengths and weaknesses that the handbook shows replace the general rules between elements.</summary>
    float GetElementModifier(DamageElement element) =>
        monsterDef.GetDamageModifier(element) is not 0 and var own ? own / 100 : Game.Def.elementTable.GetFinalDamageModifier(element, monsterDef.element);

    /// <summary>Reduces the damage by what the snake skin absorbs, and returns the skin's remaining strength.</summary>
    float LetSkinAbsorb(ref float damage)
    {
        if (GetFirstStatusEffectOfType(StatusEffectType.SnakeSkin) is not { } skin || skin.GetAttributeValue(Attrib.SnakeSkin) is not (> 0 and var strength))
            return 0;
        orvSprite.Highlight(Game.Def.onQuickShowHighlight);
        var left = strength - damage;
        damage = MathF.Max(0, -left);
        if (left > 0)
            skin.SetAttributeValue(Attrib.SnakeSkin, left);
        else
            RemoveStatusEffectType(StatusEffectType.SnakeSkin);
        return left;
    }

    void ApplyDamage(DamageData damageData, float damage, Player? hero)
    {
        var before = CurHP;
        diedFromOneShot = before - damage <= 0 && before >= MaxHP;
        var after =
            monsterDef.immortal ? before
            : damageData.instantKill || damage > before ? 0
            : before - damage;
        if (Game.currentStats is { } run)
            run.damageDealt += damage;
        SetBase(Attrib.CurrentHealth, after);
        ShowHit(damageData);
        if (damage > 0 && !monsterDef.immortal)
            Game.CreateDamageLabel(DamageNumberPosition, damage, damageData.GetInGameLabelType());
        if (!monsterDef.immortal && !IsBoss && after > 0 && CurHP < MaxHP && hpBar is null)
            ShowHPBar();
        if (!IsBoss)
            AddDamageForce(new Vector2(damageData.knockbackX, damageData.knockbackY), true);
        Audio.PlaySound(after <= 0 ? BeKilled(damageData, hero) : BeHurt(damageData), worldSoundSource: Transform);
    }

    void ShowHit(DamageData damageData) =>
        Game.PlayHitEffectOnActor(damageData, stance.Position, new Vector3(Offsets.hitEffectOffset, 0), Offsets.hitEffectRadius, this);

    void AnswerHero(DamageData damageData, float damage, Player hero)
    {
        if (damageData.attackType == AttackType.Melee)
            Game.player.OrNone()?.OnMonsterTakeMeleeDamage(damage);
        if (Utils.Random.PassesRandomRoll(hero.GetAttributeValue(Attrib.BrackenChance)))
            AddStatusEffect(new StatusEffect(StatusEffectType.Muddle, hero, hero.WeaponInst?.level ?? 1));
        if (curOnDamageSpeedBoost <= 0 && monsterDef.moveSpeedOnDmgBonus > 0)
            curOnDamageSpeedBoost = monsterDef.moveSpeedOnDmgBonus;
    }

    SoundFXType BeHurt(DamageData damageData)
    {
        ApplyColorOffset(DAMAGE_FLASH_COLOR);
        _damageFlashTime = DAMAGE_FLASH_TIME;
        _holdFrameForDamage = !IsBoss && (_holdFrameForDamage || damageData.shouldPauseFrame);
        if (damageData.damageElement == DamageElement.Physical && damageData.isCriticalHit)
        {
            ApplyColorOffset(DEATH_FLASH_COLOR);
            diedFromCrit = true;
        }
        if (damageData.fromDot)
            return SoundFXType.None;
        if (damageData.damageElement != DamageElement.Physical)
            return SoundFXType.BattleEnemyHitMagical;
        return damageData.isCriticalHit ? SoundFXType.BattleEnemyHitPhysicalCritical : SoundFXType.BattleEnemyHitPhysical;
    }
}
