namespace Emberway;

/// <summary>What it lives on.</summary>
public abstract partial class BattleSuperAbility
{
    float _currentCharge;

    /// <summary>What counts as full: more than usual when the hero went into his form with more.</summary>
    float _calculatedMaxCharge;

    public float CurrentCharge
    {
        get => _currentCharge;
        set => _currentCharge = Math.Clamp(value, 0, Defs.maxCharge);
    }

    /// <summary>Above 1 while gains come in during the form.</summary>
    public float ChargeRatio => _calculatedMaxCharge > 0 ? _currentCharge / _calculatedMaxCharge : 0;

    public float GetChargePercent() => Math.Clamp(ChargeRatio, 0, 1);

    public bool CanUse() => _currentCharge >= Defs.maxCharge;

    void ChargeUp(float dt)
    {
        if (CanUse() || _player.OnSpecialNode)
            return;
        var mind = MathF.Min(_player.GetAttributeValue(Attrib.Intelligence), Game.Def.intelligenceMaxAttributeAmount) * Game.Def.intelligenceSuperChargeFactor;
        var percent = mind + _player.GetAttributeValue(Attrib.SuperChargeIncrease);
        CurrentCharge += _player.GetAttributeValue(Attrib.SuperChargeRate) * (1 + percent / 100) * dt;
        if (CanUse())
            _button?.PlaySuperReadyEffect();
    }

    public void ModifySuper(float amount)
    {
        if (IsNotActive())
            CurrentCharge += amount;
        else
            _currentCharge += amount;
        if (amount > 0)
            _button?.PlaySuperGainEffect();
    }

    /// <summary>The last of it ends the form.</summary>
    public void UseSuperCharge(float amount)
    {
        _currentCharge -= amount;
        if (_currentCharge <= 0)
            SuperDeactivated();
    }

    public void DeactivateSuper()
    {
        _currentCharge = 0;
        SuperDeactivated();
    }
}
