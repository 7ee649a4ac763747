namespace Emberway;

/// <summary>Its rest. Items of one group rest together.</summary>
public abstract partial class BattleItem
{
    /// <summary>Seconds left; 0 is ready.</summary>
    float _cooldown;

    public bool IsOnCooldown() => _cooldown > 0;

    /// <summary>What is left of its own rest, 1 to 0.</summary>
    public float CooldownPercent() => ItemDef.cooldownSeconds > 0 ? _cooldown / ItemDef.cooldownSeconds : 0;

    public virtual void Tick(float deltaTime)
    {
        var rate = _player.isCriticalHealth ? 1 + _player.GetAttributeValue(Attrib.PPTimeOfNeedItemCooldownDecrease) / 100 : 1;
        if (Game.DecrementTimer(ref _cooldown, rate * deltaTime))
            button?.PlayButtonFlashEffect();
    }

    /// <summary>The shorter rest counts. What rests already isn't disturbed.</summary>
    public void SetSharedCooldownTime(ItemSharedCooldownType group, float cooldown)
    {
        if (ItemDef.sharedCooldownType != group || IsOnCooldown())
            return;
        _cooldown = MathF.Min(ItemDef.cooldownSeconds, cooldown);
        if (ItemDef.subtype == ItemSubtype.Potion)
            _cooldown *= MathF.Max(0, 1 - _player.GetAttributeValue(Attrib.DecreasePotionCooldown) / 100);
    }

    public void ReduceCooldown(float amount) => _cooldown = MathF.Max(_cooldown - amount, 0);

    public void ReduceCurrentCooldownByPercentOfBaseCooldown(float fraction) => ReduceCooldown(ItemDef.cooldownSeconds * fraction);
}
