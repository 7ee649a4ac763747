namespace Emberway;

/// <summary>The steps that all abilities go through when they are used.</summary>
public partial class BattleAbility
{
    /// <summary>This use is the free repeat of the previous one.</summary>
    bool _wasDoubleCasted;

    /// <param name="freeCast">The use costs nothing and isn't counted.</param>
    public virtual void Use(bool freeCast)
    {
        isActive = true;
        var cost = GetApCost();
        StartCooldown();
        player.SetCurrentAbility(this);
        Channel();
        if (!freeCast)
            player.ModifyAP(-cost, playGainEffect: false, showNegativeDmgNumber: false, showNumber: false);
        player.FlashForItemOrAbilityUse();
        if (player.GetAttributeValue(Attrib.ReduceOtherAbilityCooldownsValue) is > 0 and var seconds)
            player.ReduceOtherAbilitiesCooldown(this, seconds);
        if (player.HasAttribVal(Attrib.StrStatusOnAbilityCast))
            player.AddStatusEffect(new StatusEffect(StatusEffectType.StrUp, null, player.GetLevel()));
        if (player.HasAttribVal(Attrib.BlockOnCast))
            player.Block(true);
        if (player.HasAttribVal(Attrib.Inspiration))
            player.AddStatusEffect(new StatusEffect(StatusEffectType.IntUp, null, player.GetLevel()));
        ChainRandomMonsters();
        if (player == Game.player)
            Count(freeCast);
    }

    void Channel()
    {
        var channelled = player.GetAttributeValue(Attrib.AbilityChannelling);
        if (channelled > 0 && DefManager.GetStatusEffect(StatusEffectType.Channelling) is { attributes: [{ baseValue: > 0 and var aLevel }, ..] })
            player.AddStatusEffect(new StatusEffect(StatusEffectType.Channelling, this, (int)(channelled / aLevel)));
    }

    /// <summary>Links some monsters at random: damage to one of them also hits the others.</summary>
    void ChainRandomMonsters()
    {
        if (player.theAbsoluteEffectTimer > 0 || !player.HasAttribVal(Attrib.TheAbsoluteEffect) || ActorFactory.currentOnScreenMonsters.Count == 0)
            return;
        var timers = Game.Def.gearPerkTimers;
        var monsters = ActorFactory.currentOnScreenMonsters.ToList();
        monsters.Shuffle();
        foreach (var monster in monsters.Take(timers.theAbsoluteEffectNumRandomEnemies))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.ChainDamage, player, player.GetLevelForAttribEffect(Attrib.TheAbsoluteEffect)));
        player.theAbsoluteEffectTimer = timers.theAbsolultedEffectCooldown;
    }

    void Count(bool freeCast)
    {
        PlayerStatManager.IncrementStat(PlayerStat.UseAbilities, 1);
        if (player.isCriticalHealth)
            PlayerStatManager.IncrementStat(PlayerStat.UseAbilityBerserkAtCriticalHp, 1);
        PlayerManager.playerAchievements.ModProgress(Achieve.Talented, 1);
        if (player.IsSuperActive() && player.GetCharacterClass() == CharacterClass.Mage)
            player.PlaySuperAnimation(SuperAnimationRefs.ANIM_ATTACK, 1);
        if (!freeCast && AbilityDef is { } used)
            PlayerManager.IncreaseUsageCount(UsageType.Abilities, used.id, 1);
    }

    /// <summary>
    /// Called when the ability's effect has been released or has ended. By chance it is cast once more for free, unless the hero is already using
    /// another ability.
    /// </summary>
    public void AbilityDone()
    {
        isActive = false;
        if (player._currentAbility == this)
            player.SetCurrentAbility(null);
        if (
            _wasDoubleCasted
            || IsTargetable()
            || player._currentAbility is not null
            || !Utils.Random.PassesRandomRoll(player.GetAttributeValue(Attrib.DoubleCastAbilityChance))
        )
        {
            _wasDoubleCasted = false;
            return;
        }
        _wasDoubleCasted = true;
        Use(true);
    }
}
