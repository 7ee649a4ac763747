namespace Emberway;

/// <summary>The hit that kills the monster.</summary>
public sealed partial class Monster
{
    static readonly FtueStep[] gruntSteps = [FtueStep.P1_DefeatGrunt1, FtueStep.P1_DefeatGrunt2, FtueStep.P1_DefeatGrunt3];

    static int _ftueGruntCount;

    /// <summary>True for the three monsters that the tutorial counts.</summary>
    bool _ftueGrunt;

    /// <summary>Kills the monster at once, without a death animation and without crediting a killer.</summary>
    public void InstaKill() => TakeDamage(new DamageData { instantKill = true, playDeathAnimation = false }, null);

    SoundFXType BeKilled(DamageData damageData, Player? hero)
    {
        GenEffect.IfNotNullKill(ref _stunEffect);
        _damageCausingDeath = damageData;
        isPlayingInstantKOEffect = damageData is { instantKill: true, playInstantKOEffect: true };
        if (hero is not null)
            BurstIntoLight(damageData, hero);
        if (KillingHero is { } killer && killer == Game.player)
            Count(damageData, killer);
        if (!IsBoss)
            StartDying(damageData);
        if (_ftueGrunt && _ftueGruntCount < gruntSteps.Length)
            MetricManager.SubmitFtue(gruntSteps[_ftueGruntCount++]);
        return SoundOfEnd(hero);
    }

    void BurstIntoLight(DamageData damageData, Player hero)
    {
        if (damageData.damageElement != DamageElement.Light)
            return;
        var place = Position.Vec2();
        if (hero.GetAttributeValue(Attrib.Purifier) is > 0 and var radius)
        {
            var burn = new StatusEffect(StatusEffectType.Burn, this, hero.ClampedPowerLevelVal(hero.WeaponInst?.level ?? 1));
            ActorFactory.AddStatusEffectToMonstersInRange(burn, place, radius);
            Game.CreateGenEffect(place, GenEffectType.FireballHitLarge);
        }
        if (hero.GetAttributeValue(Attrib.LightFireDamage) is not (> 0 and var damage))
            return;
        Game.CreateGenEffect(place, GenEffectType.LargeExplosion);
        var reach = hero.GetAttributeValue(Attrib.LightFireRadius);
        Game.DamageMonstersInRadius(
            place,
            new DamageData
            {
                amount = damage,
                damageElement = DamageElement.Light,
                minimumRadius = reach,
                maximumRadius = reach,
                creditedTo = hero,
            }
        );
    }

    void Count(DamageData damageData, Player hero)
    {
        PlayerManager.HandleMonsterDeath(monsterDef, isElite);
        EvaluateAchievementsOnDeath(damageData);
        if (hero.isCriticalHealth)
            PlayerStatManager.IncrementStat(PlayerStat.DefeatEnemiesAtCriticalHp, 1);
        if (hero.IsSuperActive())
            PlayerStatManager.IncrementStat(PlayerStat.DefeatEnemiesWhileSuperActive, 1);
        if (StatisticOfTool(damageData) is { } stat)
            PlayerStatManager.IncrementStat(stat, 1);
    }

    void StartDying(DamageData damageData)
    {
        if (damageData.playInstantKOEffect)
        {
            // The effect may outlast the run, and by then the pooled object may be another monster.
            var self = new Living<Monster>(this);
            Game.CreateGenEffect(HeadPos.Vec2(), GenEffectType.InstantKO).finishedCallback = () => self.Value?.InstantKoEffectFinished();
            _holdFrameForDamage = true;
        }
        if (LiveOps.RaidActive)
            SpecialEventCompletion.Instance?.AddDailyActivityProgress(IsEventGuest ? ActivityType.DefeatXRaidGimmicks : ActivityType.DefeatXRaidEnemies, 1);
        GoToDyingState();
        ApplyColorOffset(DEATH_FLASH_COLOR);
        _deathFlashTime = DEATH_FLASH_TIME;
    }

    void InstantKoEffectFinished() => Died();

    SoundFXType SoundOfEnd(Player? hero)
    {
        if (isElite)
        {
            if (ValueOf(hero, Attrib.EliteKillCooldownReduction) is > 0 and var reduction)
                Game.player.OrNone()?.ReduceAbilityCooldowns(reduction);
            return SoundFXType.BattleEnemyKillRare;
        }
        return monsterDef.rarity switch
        {
            MonsterRarity.Elite => SoundFXType.BattleEnemyKillElite,
            MonsterRarity.Rare => SoundFXType.BattleEnemyKillRare,
            _ => SoundFXType.BattleEnemyKillBasic,
        };
    }

    static void EvaluateAchievementsOnDeathOf(Achieve? achieve)
    {
        if (achieve is { } reached)
            PlayerManager.playerAchievements.ModProgress(reached, 1);
    }

    void EvaluateAchievementsOnDeath(DamageData damage)
    {
        if (Game.player.IsSuperActive())
            EvaluateAchievementsOnDeathOf(Achieve.Omnipotent);
        EvaluateAchievementsOnDeathOf(Achieve.BountyHunter);
        if (IsBoss)
            EvaluateAchievementsOnDeathOf(Achieve.Hero);
        EvaluateAchievementsOnDeathOf(ToolSpecificOnDeathChecks(damage));
        EvaluateAchievementsOnDeathOf(MonsterTypeSpecificOnDeathChecks());
        EvaluateAchievementsOnDeathOf(MonsterSpecificChecks());
    }

    static Achieve? ToolSpecificOnDeathChecks(DamageData damage) =>
        damage.toolInst?.toolDefId switch
        {
            0 => Achieve.HerosBestFriend,
            1 => Achieve.Sharpshooter,
            2 => Achieve.KnowledgeisPower,
            4 => Achieve.HelpfromBeyond,
            5 => Achieve.MegatonSlam,
            _ => null,
        };

    static PlayerStat? StatisticOfTool(DamageData damage) =>
        damage.toolInst?.toolDefId switch
        {
            0 => PlayerStat.BoomerangKills,
            1 => PlayerStat.MagicBowKills,
            2 => PlayerStat.ArcaneBookKills,
            4 => PlayerStat.AncientUrnKills,
            5 => PlayerStat.MegaHammerKills,
            _ => null,
        };

    Achieve? MonsterTypeSpecificOnDeathChecks() =>
        monsterDef.type switch
        {
            MonsterType.Goblin => Achieve.FamiliarFaces,
            MonsterType.Avian => Achieve.PigeonPlucking,
            MonsterType.Undead => Achieve.CurseCleanser,
            MonsterType.Kobold => Achieve.StealThis,
            _ => null,
        };

    Achieve? MonsterSpecificChecks() =>
        monsterDef.id switch
        {
            70 => Achieve.TheEnd,
            71 => Achieve.ChampionofLight,
            _ => null,
        };
}
