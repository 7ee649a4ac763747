namespace Emberway;

/// <summary>The monster's attributes: the values of its definition for its level, and the bonuses of an elite.</summary>
public sealed partial class Monster
{
    readonly Attributes attributes = new();

    float _shieldHp;
    float _shieldDef;
    float _shieldMDef;

    public float CurHP => GetAttributeValue(Attrib.CurrentHealth);

    public float MaxHP => GetAttributeValue(Attrib.Health);

    public float CurAP => GetAttributeValue(Attrib.CurrentAP);

    public float MaxAP => GetAttributeValue(Attrib.AbilityPoints);

    public float CurrentHPRatio => MaxHP > 0 ? CurHP / MaxHP : 0;

    public float CurrentAPRatio => MaxAP > 0 ? CurAP / MaxAP : 0;

    public override float GetMaxHP() => MaxHP;

    public override Attributes GetAttributes() => attributes;

    public override float GetAttributeValue(Attrib attribute) => attributes.GetAttributeValue(attribute);

    static EliteMonsterValues EliteValues => DefManager.monsterGlobalDataFile.eliteValues;

    void SetAttributes()
    {
        attributes.DropBonuses();
        attributes.ResetValues();
        var def = monsterDef;
        SetHealth(AtLevel(def.hp, def.hpGrowth));
        SetBase(Attrib.AbilityPoints, AtLevel(def.ap, def.apGrowth));
        SetBase(Attrib.CurrentAP, AtLevel(def.ap, def.apGrowth));
        SetBase(Attrib.AbilityPointRegen, def.apRegenRate);
        SetBase(Attrib.Damage, AtLevel(def.damage, def.damageGrowth));
        SetBase(Attrib.Defense, AtLevel(def.defenseBase, def.defenseGrowth));
        SetBase(Attrib.MagicDefense, AtLevel(def.magicDefenseBase, def.magicDefenseGrowth));
        SetBase(Attrib.CriticalResist, AtLevel(def.criticalResistBase, def.criticalResistGrowth));
        SetBase(Attrib.Accuracy, AtLevel(def.accuracyBase, def.accuracyGrowth));
        SetBase(Attrib.DodgeChance, def.dodgeChance);
        SetShield();
    }

    void SetShield()
    {
        _shieldHp = _shieldDef = _shieldMDef = 0;
        if (anims is not { hasBlock: true, blockStats: var shield })
            return;
        _shieldHp = AtLevel(shield.hpBase, shield.hpGrowth);
        _shieldDef = AtLevel(shield.defBase, shield.defGrowth);
        _shieldMDef = AtLevel(shield.mDefBase, shield.mDefGrowth);
    }

    float AtLevel(float atFirst, float growth) => atFirst + growth * (level - 1);

    void SetBase(Attrib attribute, float value) => attributes.SetBaseValue(attribute, value);

    void SetHealth(float health)
    {
        SetBase(Attrib.Health, health);
        SetBase(Attrib.CurrentHealth, health);
    }

    void RollElite(bool canBeElite)
    {
        if (forceElite || canBeElite && MayBeElite() && Utils.Random.PassesRandomRoll(EliteValues.spawnChance + HeroValue(Attrib.EliteSpawnChance)))
        {
            eliteSpawnCount = EliteValues.spawnDelayCount;
            SetElite();
        }
        eliteSpawnCount--;
    }

    bool MayBeElite() => level > EliteValues.minLevelToSpawn && eliteSpawnCount < 1 && monsterDef.canBeElite && !IsBoss;

    float HeroValue(Attrib attribute) => targetPlayer.OrNone()?.GetAttributeValue(attribute) ?? 0;

    void SetElite()
    {
        isElite = true;
        PlayPaletteAnim(Game.Def.animPaletteDefs.lightPurpleAnim, -1);
        var elite = EliteValues;
        SetHealth(MaxHP * elite.HP_Multiplier);
        foreach (
            var (attribute, factor) in ((Attrib, float)[])
                [(Attrib.Damage, elite.ATK_Multiplier), (Attrib.Defense, elite.DEFMDEF_Multiplier), (Attrib.MagicDefense, elite.DEFMDEF_Multiplier)]
        )
            SetBase(attribute, GetAttributeValue(attribute) * factor);
        Transform.LocalScale = new Vector3(elite.sizeMod);
        circleCollider.Radius = Offsets.colliderRadius * elite.sizeMod;
    }
}
