namespace Emberway;

/// <summary>The shield with which the monster blocks until it breaks.</summary>
public sealed partial class Monster
{
    public bool IsShieldBroken => _shieldHp == 0;

    /// <summary>Returns true when the shield blocks the hit; the shield then takes the damage.</summary>
    public bool TryBlock(DamageData damageData)
    {
        if (!damageData.canBeBlocked || damageData.instantKill || !Blocks())
            return false;
        var hero = (damageData.source as Player).OrNone();
        _shieldHp -= DamageCalculation(damageData, _shieldDef, _shieldMDef, GetOverallDamageModifier(damageData, hero));
        ShowHit(damageData);
        if (_shieldHp <= 0)
        {
            Audio.PlaySound(SoundFXType.BattleBreak, worldSoundSource: Transform);
            _shieldHp = 0;
        }
        var clip = IsShieldBroken && orvAnimator.HasClip(MonsterAnimations.SHIELD_BREAK) ? MonsterAnimations.SHIELD_BREAK : MonsterAnimations.BLOCK;
        return IsBoss || (DoingAction = TryPlayAnimation(clip, Lower));
    }

    bool Blocks() =>
        !IsShieldBroken && anims is { hasBlock: true } && Utils.Random.PassesRandomRoll(anims.blockStats.blockChance)
        || bossHandler.Exists() && bossHandler.blocking;

    void Lower()
    {
        DoneDoingAction();
        Game.CreateGenEffect(BodyPos.Vec2(), GenEffectType.White_Burst);
        Game.CreateDropletsAllVariants(Position, LootItemTypes.shield_debris, -1, 0, null);
    }
}
