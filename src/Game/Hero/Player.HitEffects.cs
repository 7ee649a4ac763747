namespace Emberway;

/// <summary>Effects of gear, skills and relics after a hit with the weapon.</summary>
public sealed partial class Player
{
    const float MagicOfHands = 0.2f;
    const float SmiteDelay = 0.24f;

    static readonly (Attrib Chance, StatusEffectType Effect)[] ailments =
    [
        (Attrib.WeaponBleedChance, StatusEffectType.Bleed),
        (Attrib.Weapon_BurnChance, StatusEffectType.Burn),
        (Attrib.Weapon_PoisonChance, StatusEffectType.Poison),
        (Attrib.Weapon_FearChance, StatusEffectType.Fear),
        (Attrib.Weapon_FrostChance, StatusEffectType.Frost),
    ];

    static readonly (Attrib Amount, DamageElement Element)[] additions =
    [
        (Attrib.Weapon_AdditionalIceDamage, DamageElement.Ice),
        (Attrib.Weapon_AdditionalFireDamage, DamageElement.Fire),
        (Attrib.Weapon_AdditionalEarthDamage, DamageElement.Earth),
        (Attrib.Weapon_AdditionalLightDamage, DamageElement.Light),
        (Attrib.Weapon_AdditionalDarknessDamage, DamageElement.Darkness),
        (Attrib.Weapon_AdditionalPoisonDamage, DamageElement.Poison),
    ];

    void OnHitEffects(DamageData d, Monster m)
    {
        StrikeAgain(d, m);
        foreach (var (chance, effect) in ailments)
        {
            if (m.IsAlive() && Utils.Random.PassesRandomRoll((int)GetAttributeValue(chance)))
                m.AddStatusEffect(new StatusEffect(effect, this, effect == StatusEffectType.Poison ? GetModifiedPoisonValue(1) : 1));
        }
        var lightning =
            GetAttributeValue(Attrib.Weapon_AdditionalLightningDamage) + (HasStatusEffect(StatusEffectType.LightningHands) ? GetMATK() * MagicOfHands : 0);
        AddElement(m, lightning, DamageElement.Lightning);
        foreach (var (amount, element) in additions)
            AddElement(m, GetAttributeValue(amount), element);
        StrikeOthers();
    }

    void StrikeAgain(DamageData d, Monster m)
    {
        var chance = GetAttributeValue(Attrib.DoubleAttackChance);
        if (WeaponInst?.GearDef.subtype == GearSubtype.Dagger)
            chance += GetAttributeValue(Attrib.DaggerDoubleAttackChance) * 100;
        if (!m.IsAlive() || !Utils.Random.PassesRandomRoll(chance))
            return;
        var again = d.Clone();
        again.amount /= 2;
        again.knockbackY = 0;
        again.knockBack = false;
        m.TakeDamage(again, null);
    }

    /// <summary>Adds damage of an element only, without the bonuses for the hero's own hits; a kill counts as the hero's.</summary>
    void AddElement(Monster m, float amount, DamageElement element)
    {
        if (amount > 0 && m.IsAlive())
            m.TakeDamage(
                new DamageData
                {
                    amount = amount,
                    damageElement = element,
                    ignoresDefense = true,
                    creditedTo = this,
                },
                null
            );
    }

    void StrikeOthers()
    {
        if (Rolls(Attrib.Weapon_LunarChance) && RandomTarget() is { } moonlit)
            Game.SpawnLunarBeam(this, GetLevel(), moonlit.BodyPos, moonlit, true);
        if (Rolls(Attrib.Weapon_SmiteChance) && _smiteRelicTimer <= 0 && RandomTarget() is { } smitten)
            Smite(smitten);
        if (
            GetAttributeValue(Attrib.ArtilleryDamage) is > 0 and var shell
            && Utils.Random.PassesRandomRoll(Game.Def.artilleryRelicChance)
            && _artilleryRelicTimer <= 0
        )
        {
            _artilleryRelicTimer = Game.Def.artilleryRelicTimer;
            Game.SpawnArtillery(
                1,
                false,
                new DamageData
                {
                    amount = shell,
                    attackType = AttackType.Ranged,
                    ignoresDefense = true,
                    knockBack = true,
                    knockbackY = 0.15f,
                    hitEffect = GenEffectType.TrueAttackHit,
                    creditedTo = this,
                }
            );
        }
        if (Rolls(Attrib.IceOnMeleeDamageChance) && RandomTarget() is { } frozen)
            Game.SpawnBattleEffect(BattleEffectType.Ice, this, GetLevel(), frozen.BodyPos);
    }

    bool Rolls(Attrib chance) => Utils.Random.PassesRandomRoll((int)GetAttributeValue(chance));

    internal static Monster? RandomTarget() => ActorFactory.RandomActiveMonsterOnScreen(monster => monster.IsAlive());

    void Smite(Monster m)
    {
        _smiteRelicTimer = Game.Def.smiteRelicTimer;
        Game.CreateGenEffect(m.Position.Vec2(), GenEffectType.Smite, followTransform: m.originTransform);
        var target = new Living<Monster>(m);
        Game.DelayedInRun(
            () =>
            {
                if (target.Value is not { } still)
                    return;
                Game.CreateGenEffect(still.originTransform.Position.Vec2(), GenEffectType.EmergencyResponse, 0);
                still.TakeDamage(
                    new DamageData
                    {
                        amount = Game.Def.smiteRelicDamage,
                        ignoresDefense = true,
                        knockBack = true,
                        knockbackY = 0.1f,
                        creditedTo = this,
                    },
                    null
                );
            },
            SmiteDelay
        );
    }

    /// <summary>Called when the weapon has reduced a monster's health.</summary>
    public void OnMonsterTakeMeleeDamage(float hpRemoved)
    {
        if (Utils.Random.PassesRandomRoll(GetAttributeValue(Attrib.GainHpOnMonsterDamageChance)))
            HealHP(MathF.Max(GetAttributeValue(Attrib.GainHpOnMonsterDamagePercent) / 100 * hpRemoved, 1), true);
    }
}
