namespace Emberway.Tests.Combat;

/// <summary>An actor that only counts the calls that it receives.</summary>
sealed class TestActor : Actor
{
    public readonly Attributes attributes = new();
    public readonly List<DamageData> blows = [];
    public float healed;
    public Action<DamageData>? onBlow;

    public TestActor()
    {
        InitializeStatusEffects();
        attributes.SetBaseValue(Attrib.Health, 1000);
    }

    public override Attributes GetAttributes() => attributes;

    public override float GetAttributeValue(Attrib attribute) => attributes.GetAttributeValue(attribute);

    public override float GetMaxHP() => GetAttributeValue(Attrib.Health);

    public override void HealHP(float amount, bool playEffect) => healed += amount;

    public override bool TakeDamage(DamageData damageData, Action? onBlocked)
    {
        blows.Add(damageData);
        onBlow?.Invoke(damageData);
        return true;
    }
}
