namespace Emberway;

/// <summary>Bonuses for using abilities soon after one another.</summary>
public sealed partial class Player
{
    const int LongestChain = 3;
    const int NoAbility = -1;

    int _chainCastSkillLastAbilityDefId = NoAbility;
    int _chainCastSkillCastAmount;
    BattleAbility? _currentPyromaniacAbility;

    public void SetCurrentAbility(BattleAbility? ability)
    {
        _currentAbility = ability;
        if (ability is null)
            return;
        if (HasAttribVal(Attrib.ChainCast))
            ChainCast(ability);
        if (GetAttributeValue(Attrib.MindSurge) is > 0 and var points)
            Surge(points);
        if (this == Game.player && ability.AbilityDef?.element == DamageElement.Fire)
            PlayWithFire(ability);
    }

    /// <summary>Casting the same ability repeatedly reduces its cooldown each time.</summary>
    void ChainCast(BattleAbility ability)
    {
        var id = ability.AbilityDef?.id ?? NoAbility;
        _chainCastSkillCastAmount = id == _chainCastSkillLastAbilityDefId ? Math.Min(_chainCastSkillCastAmount + 1, LongestChain) : 0;
        _chainCastSkillLastAbilityDefId = id;
        ability.ReduceCooldown(MathF.Max(BattleAbility.GetModifiedCooldownTime(this, ability.AbilityDef) * 0.1f, 1) * _chainCastSkillCastAmount);
    }

    /// <summary>Two abilities in quick succession restore points.</summary>
    void Surge(float points)
    {
        if (_mindSurgeSkillTimer <= 0)
        {
            _mindSurgeSkillTimer = Game.Def.mindSurgeSkillTimer;
            return;
        }
        _mindSurgeSkillTimer = 0;
        ModifyAP(points, playGainEffect: true, showNegativeDmgNumber: false, showNumber: true);
    }

    void PlayWithFire(BattleAbility ability)
    {
        if (_currentPyromaniacAbility is not { } before)
        {
            (_currentPyromaniacAbility, _currentPyromaniacTimer) = (ability, Game.Def.pyromaniacPerkTimer);
            return;
        }
        if (before.AbilityDef?.id == ability.AbilityDef?.id)
            return;
        PlayerStatManager.IncrementStat(PlayerStat.UseAbilityFireWithinOneSecond, 1);
        (_currentPyromaniacAbility, _currentPyromaniacTimer) = (null, 0);
    }

    void TickCasts(float dt)
    {
        Game.DecrementTimer(ref _mindSurgeSkillTimer, dt);
        if (Game.DecrementTimer(ref _currentPyromaniacTimer, dt))
            _currentPyromaniacAbility = null;
    }

    void ResetCasts()
    {
        _chainCastSkillLastAbilityDefId = NoAbility;
        _chainCastSkillCastAmount = 0;
        _mindSurgeSkillTimer = _currentPyromaniacTimer = 0;
        _currentPyromaniacAbility = null;
    }
}
