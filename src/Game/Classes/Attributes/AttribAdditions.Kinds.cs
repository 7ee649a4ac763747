namespace Emberway;

public static partial class AttribAdditions
{
    static readonly Dictionary<Type, Attrib[]> byKind = new()
    {
        [Type.FlatNoD] =
        [
            Attrib.Strength, Attrib.Vitality, Attrib.Dexterity, Attrib.Intelligence, Attrib.Damage, Attrib.MagicDamage, Attrib.Health,
            Attrib.Defense, Attrib.MagicDefense, Attrib.CriticalRate, Attrib.Relic_AncientVineDamage, Attrib.ReflectDamageIncrease,
        ],
        [Type.Percent100OneD] =
        [
            Attrib.PoisonChance, Attrib.DamageMod, Attrib.DefenceMod, Attrib.FireDamageIncrease, Attrib.EarthDamageIncrease, Attrib.IceDamageIncrease,
            Attrib.DarkDamageIncrease, Attrib.LightningDamageIncrease, Attrib.LightDamageIncrease, Attrib.PoisonDamageIncrease, Attrib.ChargeSpecialIncrease,
            Attrib.EliteSpawnChance, Attrib.Enchant_EnhanceLightning, Attrib.GoldDropIncrease, Attrib.AttackTimeDecrease, Attrib.StunChanceOnMelee,
            Attrib.BlockProjectileChance, Attrib.MoveSpeedModifier, Attrib.WeaponBleedChance, Attrib.Weapon_PoisonChance, Attrib.Weapon_FearChance,
            Attrib.Weapon_SmiteChance, Attrib.EndureChance, Attrib.BonusHealingPercent,
        ],
        [Type.Percent100NoD] =
        [
            Attrib.AbilityCooldownDecrease, Attrib.IncreaseComboPower, Attrib.DoubleAttackChance, Attrib.FreezeEnemyOnTakeDamageChance, Attrib.Weapon_BurnChance,
            Attrib.Weapon_LunarChance, Attrib.Weapon_FrostChance, Attrib.IceOnMeleeDamageChance, Attrib.BlockOnCast, Attrib.StandardEnemyInstantKillChance,
            Attrib.DoomOnMeleeAttackChance, Attrib.PotionAttackSpeedBonus, Attrib.FreezingShieldChance, Attrib.CandyCane,
        ],
        [Type.Percent1TwoD] = [Attrib.INTtoMATK, Attrib.PhysicalCritUp, Attrib.Enchant_AncientVineRootChance, Attrib.Enchant_AncientVineDrainChance],
        [Type.Percent1OneD] =
        [
            Attrib.EliteDropChanceIncrease, Attrib.EliteXPIncrease, Attrib.Enchant_EviscerateScaling, Attrib.Enchant_HellfireScaling, Attrib.Enchant_PoisonBombScaling,
            Attrib.Enchant_LightningRodScaling, Attrib.Enchant_MegaHammerScaling, Attrib.Enchant_RavenClawScaling, Attrib.Enchant_SlashScaling,
            Attrib.Enchant_LightningArmorScaling, Attrib.Enchant_FirePillarScaling, Attrib.Enchant_PoisonFlowScaling, Attrib.Enchant_BladeShotScaling,
            Attrib.Enchant_ExplosiveArrowScaling, Attrib.Enchant_BlackHoleScaling, Attrib.Enchant_RagnarokScaling, Attrib.Enchant_SpiralArrowScaling,
            Attrib.Enchant_BurnChance, Attrib.Enchant_StunChance, Attrib.Enchant_BleedChance, Attrib.Enchant_Fear, Attrib.Enchant_EnchantDefenses,
            Attrib.Enchant_Haste, Attrib.Enchant_VenomConvert, Attrib.ShieldLinger, Attrib.StunChanceOnBlock, Attrib.DaggerDoubleAttackChance,
            Attrib.AutoDefenseChance, Attrib.AttackChainPowerMultiplier, Attrib.EmergencyResponseHPPercent, Attrib.PotionPowerIncrease, Attrib.ConvertINTtoATK,
            Attrib.ConvertSTRtoMATK, Attrib.BonusDamageHPThreshold, Attrib.AbilityPowerIncrease, Attrib.Enchant_SnowBallScaling, Attrib.Enchant_IceBombScaling,
            Attrib.Enchant_SnowRollerScaling, Attrib.Enchant_MegaCoolScaling, Attrib.Enchant_SnowballFrostChance, Attrib.Enchant_IceBombBonusFrostDamage,
            Attrib.Enchant_SnowRollerBonusFrostDamage, Attrib.Enchant_LogRollerScaling, Attrib.Enchant_QuakeScaling, Attrib.Enchant_BloomBombScaling,
            Attrib.Enchant_AncientVineScaling, Attrib.Enchant_BloomBombDrainDamage,
        ],
        [Type.Percent1NoD] =
        [
            Attrib.CriticalDamage, Attrib.Ability_PBombPoisonChance, Attrib.Ability_RavenFearChance, Attrib.Ability_VenomChance, Attrib.Ability_BurnChance,
            Attrib.PotionPower, Attrib.BonusAbilityPowerIncrease, Attrib.Enchant_SnowRollerSpeedBoost, Attrib.SnowballChance, Attrib.OnMeleeDamageHPGainPercent,
            Attrib.DrainChance, Attrib.RaidGoldDropIncrease, Attrib.Enchant_LogRollerRootDamage, Attrib.Enchant_LogRollerHaste, Attrib.Enchant_BloomBombRootChance,
        ],
        [Type.SecondsOneD] = [Attrib.StatusEffectIncrease, Attrib.PotionCooldown, Attrib.EliteKillCooldownReduction],
        [Type.SecondsNoD] = [Attrib.Enchant_LightningHands],
    };

    /// <summary>Attributes that are not here are written as they are, with one decimal at most.</summary>
    public static readonly Dictionary<Attrib, Addon> addons =
        byKind.SelectMany(kind => kind.Value, (kind, attribute) => (kind.Key, attribute)).ToDictionary(entry => entry.attribute, entry => new Addon(entry.Key));
}
