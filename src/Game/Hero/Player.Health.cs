namespace Emberway;

/// <summary>Health and ability points. The current values are attributes too, stored as base values.</summary>
public sealed partial class Player
{
    const float LOW_RATIO = 0.35f;
    const float CRITICAL_RATIO = 0.25f;

    public float _hpRatio;
    public float _apRatio;
    public bool _invincible;

    /// <summary>Hits are calculated and displayed, but cost no health.</summary>
    public bool DebugNoDamage { get; set; }

    public bool isLowHealth => _hpRatio <= LOW_RATIO;

    public bool isLowAP => _apRatio <= LOW_RATIO;

    public bool isCriticalHealth => _hpRatio <= CRITICAL_RATIO;

    public bool isCriticalAP => _apRatio <= CRITICAL_RATIO;

    public bool isFullHealth => _hpRatio >= 1;

    public bool isFullAP => _apRatio >= 1;

    public bool Invincible
    {
        get => _invincible || protectors.Count > 0 || HasStatusEffect(StatusEffectType.Invulnverable);
        set => _invincible = value;
    }

    public override float GetMaxHP() => GetAttributeValue(Attrib.Health);

    public float GetMaxAP() => GetAttributeValue(Attrib.AbilityPoints);

    public float GetCurrentHP() => GetAttributeValue(Attrib.CurrentHealth);

    public float GetCurrentAP() => GetAttributeValue(Attrib.CurrentAP);

    public float GetHPRatio() => _hpRatio;

    public float GetAPRatio() => _apRatio;

    public bool IsAlive() => GetCurrentHP() > 0 || Invincible;

    public bool IsDeadOrDying() => state is PlayerState.Dying or PlayerState.Dead or PlayerState.DeadWait;

    /// <summary>False for a dead hero during the run. Rewards in the hub count again.</summary>
    public bool CanGainXP() => Game.focus != GameFocus.AdventureMode || !IsDeadOrDying();

    public void SetCurrentHP(float health)
    {
        attributes.SetBaseValue(Attrib.CurrentHealth, MathF.Max(0, health));
        ClampCurrentHp();
    }

    public void SetCurrentAP(float points)
    {
        attributes.SetBaseValue(Attrib.CurrentAP, MathF.Max(0, points));
        ClampCurrentAp();
    }

    public void RefreshRatios()
    {
        _hpRatio = Ratio(GetCurrentHP(), GetMaxHP());
        _apRatio = Ratio(GetCurrentAP(), GetMaxAP());
    }

    /// <summary>0 for a maximum of 0.</summary>
    static float Ratio(float current, float maximum) => maximum > 0 ? current / maximum : 0;

    public void ClampCurrentHp() => MaxCurValueClamp(Attrib.CurrentHealth, Attrib.Health, ref _hpRatio);

    public void ClampCurrentAp() => MaxCurValueClamp(Attrib.CurrentAP, Attrib.AbilityPoints, ref _apRatio);

    /// <summary>Limits a current value to its maximum.</summary>
    void MaxCurValueClamp(Attrib current, Attrib maximum, ref float ratio)
    {
        var most = MathF.Max(0, GetAttributeValue(maximum));
        var value = MathF.Min(GetAttributeValue(current), most);
        attributes.SetBaseValue(current, value);
        ratio = Ratio(value, most);
    }

    public void ResetHP() => SetCurrentHP(GetMaxHP());

    public void ResetAP() => SetCurrentAP(GetMaxAP());

    /// <summary>True on the later floors of a raid, which all belong to one run.</summary>
    static bool GoesOn => Game.currentStartGameParams?.type == StartGameType.Raid && MapRaids.currentFloor != 1;

    /// <summary>For a new run. Between the floors of a raid the hero keeps health and ability points.</summary>
    public void ResetHPAndAP()
    {
        if (GoesOn)
            return;
        ResetHP();
        ResetAP();
    }
}
