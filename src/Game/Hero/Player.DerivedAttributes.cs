namespace Emberway;

/// <summary>Bonuses from strength, intelligence, vitality and dexterity to other attributes.</summary>
public sealed partial class Player
{
    /// <summary>A status effect may have changed an attribute that others depend on.</summary>
    void RefreshDerivedValues()
    {
        if (_classInst is null)
            return;
        foreach (var old in derived)
            attributes.RemoveRawBonus(old);
        derived.Clear();
        Derive(attributes, derived);
        ClampCurrentHp();
    }

    /// <summary>Every full ten points give a little more, for strength twice as much.</summary>
    static void Derive(Attributes set, List<RawAttributeBonus> given)
    {
        var def = Game.Def;
        var toBoth = Value(Attrib.STRandINT);
        Give(Attrib.Intelligence, toBoth);
        Give(Attrib.Strength, toBoth);
        var toDefences = Value(Attrib.DEFandMDEF);
        Give(Attrib.Defense, toDefences);
        Give(Attrib.MagicDefense, toDefences);

        var intelligence = Value(Attrib.Intelligence);
        var strength = Value(Attrib.Strength);
        Give(
            Attrib.MagicDamage,
            intelligence * (def.intelligenceMATKIncrease + Tens(intelligence) * def.intelligencePer10Bonus + MathF.Max(0, Value(Attrib.INTtoMATK)))
                + MathF.Max(0, Value(Attrib.ConvertSTRtoMATK)) * strength
        );
        Give(Attrib.Damage, strength * (def.strengthATKIncrease + 2 * Tens(strength) * def.strengthPer10Bonus));
        Give(Attrib.Damage, MathF.Max(0, Value(Attrib.ConvertINTtoATK)) * intelligence);

        var vitality = MathF.Max(0, Value(Attrib.Vitality));
        Give(Attrib.Health, vitality * (1 + 0.01f * Tens(vitality)));
        Give(Attrib.Defense, DefenceOf(vitality));
        Give(Attrib.MagicDefense, DefenceOf(vitality));
        Give(Attrib.CriticalDamage, MathF.Max(0, Value(Attrib.Dexterity)) * def.dexCritDamageFactor);

        float Value(Attrib attribute) => set.GetAttributeValue(attribute);

        void Give(Attrib attribute, float value)
        {
            if (value == 0)
                return;
            given.Add(new RawAttributeBonus(attribute, value, 0, false));
            set.AddRawBonus(given[^1]);
        }
    }

    static float Tens(float points) => MathF.Floor(points / 10);

    static float DefenceOf(float vitality) => 2 * vitality + 0.05f * Tens(vitality);

    /// <summary>The defence from vitality.</summary>
    public float GetVitIncrease()
    {
        var vitality = GetAttributeValue(Attrib.Vitality);
        return vitality > 0 ? DefenceOf(vitality) : vitality;
    }
}
