namespace Emberway;

/// <summary>Health and ability points: the current values are attributes too, in the base value of their own.</summary>
public sealed partial class Player
{
    public float _hpRatio;
    public float _apRatio;

    public override float GetMaxHP() => GetAttributeValue(Attrib.Health);

    public float GetMaxAP() => GetAttributeValue(Attrib.AbilityPoints);

    public float GetCurrentHP() => GetAttributeValue(Attrib.CurrentHealth);

    public float GetCurrentAP() => GetAttributeValue(Attrib.CurrentAP);

    public void ModifyAP(float amount, bool playGainEffect, bool showNegativeDmgNumber, bool showNumber)
    {
        attributes.SetBaseValue(Attrib.CurrentAP, Math.Clamp(GetCurrentAP() + amount, 0, GetMaxAP()));
        _apRatio = Ratio(GetCurrentAP(), GetMaxAP());
    }

    public void ClampCurrentHp() => MaxCurValueClamp(Attrib.CurrentHealth, Attrib.Health, ref _hpRatio);

    public void ClampCurrentAp() => MaxCurValueClamp(Attrib.CurrentAP, Attrib.AbilityPoints, ref _apRatio);

    void MaxCurValueClamp(Attrib current, Attrib maximum, ref float ratio)
    {
        var most = GetAttributeValue(maximum);
        attributes.SetBaseValue(current, MathF.Min(GetAttributeValue(current), most));
        ratio = Ratio(GetAttributeValue(current), most);
    }

    /// <summary>A maximum of 0 is an empty bar.</summary>
    static float Ratio(float current, float maximum) => maximum > 0 ? current / maximum : 0;
}
