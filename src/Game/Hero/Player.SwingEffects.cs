namespace Emberway;

/// <summary>Additional effects of a swing.</summary>
public sealed partial class Player
{
    const int TRUE_ATTACK_COUNT = 5;
    const float GeyserPause = 0.2f;
    const int AmongSnow = 7;

    int _staticShockAttackCounter;
    int trueAttackCounter;
    bool _freeCastWaits;

    /// <summary>Each effect is checked on its own, in this order.</summary>
    public void CheckAttackEffects()
    {
        if (Rolls(Attrib.AutoBombOnAttackChance))
            ThrowBomb((int)GetAttributeValue(Attrib.AutoBombOnAttackDefId), "A swing throws a bomb");
        if (GetFirstStatusEffectOfType(StatusEffectType.BomboldAssault) is { } assault)
            ThrowBombold(assault.level);
        if (Rolls(Attrib.FireballOnMeleeAttackChance))
            ProjectileManager.CreateFireballProjectile(LevelOf(Attrib.FireballOnMeleeAttackChance), Transform.Position, this);
        ShootByChance(Attrib.MagicJavelinOnMeleeAttackChance, ProjectileType.MagicJavelin);
        if (RollsFinely(Attrib.MeteorOnAttackChance))
            Game.SpawnBattleEffect(BattleEffectType.Meteor, this, LevelOf(Attrib.MeteorOnAttackChance), Ahead());
        if (RollsFinely(Attrib.RagnarokOnAttackChance))
            RaiseGeysers();
        ShootByChance(Attrib.FlameWaveOnMeleeAttackChance, ProjectileType.FlameWave);
        ShootByChance(Attrib.LavaBallOnMeleeAttackChance, ProjectileType.LavaBall);
        if (Rolls(Attrib.DoomOnMeleeAttackChance))
        {
            Audio.PlaySound(SoundFXType.AbilityRogueShadowStrike);
            Shoot(ProjectileType.Doom, GetLevel());
        }
        if (Rolls(Attrib.LightningBoltOnMeleeAttackChance))
            Game.SpawnBattleEffect(
                BattleEffectType.LightningBolt,
                this,
                LevelOf(Attrib.LightningBoltOnMeleeAttackChance),
                ActorFactory.currentOnScreenMonsters.RandElement()?.Position ?? Transform.Position.ModY(6)
            );
        if (RollsFinely(Attrib.FreeAbilityOnAttackChance))
            CastRandomAbilityForFree();
        CountForStaticShock();
        ShakeGround();
        BurnThoseAhead();
        CountForTrueAttack();
    }

    int LevelOf(Attrib attribute) => GetLevelForAttribEffect(attribute);

    bool RollsFinely(Attrib chance) => Utils.Random.PassesRandomRoll(GetAttributeValue(chance));

    void ShootByChance(Attrib chance, ProjectileType type)
    {
        if (Rolls(chance))
            Shoot(type, LevelOf(chance));
    }

    Projectile? Shoot(ProjectileType type, int level) => ProjectileManager.CreateProjectile(type, level, Transform.Position, this, Vector2.UnitY);

    Vector3 Ahead() => BattleEffect.GetSpawnPosRelativeToPlayer(this);

    void RaiseGeysers()
    {
        Audio.PlaySound(SoundFXType.BattleEffectRagnarok);
        var level = LevelOf(Attrib.RagnarokOnAttackChance);
        for (var i = 0; i < (int)GetAttributeValue(Attrib.RagnarokSpawnCount); i++)
            Game.DelayedInRun(() => Game.SpawnBattleEffect(BattleEffectType.LavaGeyser, this, level, Ahead()), i * GeyserPause);
    }

    void CountForStaticShock()
    {
        if (
            !HasAttribVal(Attrib.StaticShockOnAttack)
            || ++_staticShockAttackCounter < Game.Def.gearPerkTimers.staticShockAttackCounter
            || _staticShockAttackTimer > 0
        )
            return;
        _staticShockAttackCounter = 0;
        _staticShockAttackTimer = Game.Def.gearPerkTimers.staticShockAttackCooldown;
        Game.SpawnStaticShock(this, LevelOf(Attrib.StaticShockOnAttack), false);
    }

    void ShakeGround()
    {
        if (_quakeOnAttackTimer > 0 || !RollsFinely(Attrib.QuakeOnAttackChance))
            return;
        var level = LevelOf(Attrib.QuakeOnAttackChance);
        var quake = Game.Def.battleEffectDefs.quakeData;
        _quakeOnAttackTimer = Game.Def.gearPerkTimers.quakeOnAttackCooldown;
        Game.SpawnQuake(this, level, (int)(quake.numRupturesGrowth * (level - 1) + quake.numRupturesBase), false);
    }

    void BurnThoseAhead()
    {
        var timers = Game.Def.gearPerkTimers;
        if (_solarFlareAttackTimer > 0 || !RollsFinely(Attrib.SolarFlareOnAttackChance))
            return;
        foreach (var monster in ActorFactory.GetMonstersInRadius(Position + timers.solarFlareCollisionOffset, timers.solarFlareCollisionRadius))
        {
            _solarFlareAttackTimer = timers.solarFlareCooldown;
            Game.SpawnSolarFlare(this, monster, LevelOf(Attrib.SolarFlareOnAttackChance), false);
        }
    }

    void CountForTrueAttack()
    {
        if (!HasStatusEffect(StatusEffectType.TrueAttack) || ++trueAttackCounter < TRUE_ATTACK_COUNT)
            return;
        trueAttackCounter = 0;
        Shoot(ProjectileType.TrueAttack, GetLevel());
    }

    /// <summary>Throws a bomb that isn't taken from the bag.</summary>
    /// <param name="debugMessage">Written into the log at its most detailed level.</param>
    public void ThrowBomb(int bombDefId, string debugMessage)
    {
        Log.Debug(debugMessage);
        if (BattleItem.Create(new ItemInst { itemDefId = bombDefId, count = 1 }) is not { } bomb)
            return;
        bomb.SetPlayer(this);
        bomb.UseItem(true);
    }

    void ThrowBombold(int level)
    {
        var assault = Game.Def.battleEffectDefs.bomboldAssaultData;
        BattleItemBomb
            .SpawnBomb(this, BattleItemType.BomboldBomb, Transform.Position, Rng.Range(2f, 4f), place =>
                Game.CreateGenEffect(place.Vec2(), GenEffectType.PerkExplosion)
            )
            .SetDamageDataAndRadiusIncrease(assault.damageData.GetGrowthClone(level), assault.radiusIncrease);
    }

    /// <summary>
    /// Abilities that need a target wait for the player. A swing in progress ends first, because the ability's clip would interrupt it.
    /// </summary>
    public void CastRandomAbilityForFree()
    {
        _freeCastWaits = _isNormalAttack && IsAttacking;
        if (
            !_freeCastWaits
            && _currentAbility is null
            && _abilities.Where(ability => ability is not null && !ability.IsOnCooldown() && !ability.IsTargetable()).ToList().RandElement() is { } ready
        )
            ready.Use(true);
    }

    public void ShootRandomProjectile()
    {
        var choices = Game.Def.randomProjectiles;
        if (choices.ClampedElement(Utils.Array.Weights([.. choices.Select(choice => choice.weight)])) is { type: not ProjectileType.None } drawn)
            Shoot(drawn.type, GetLevel());
    }

    /// <summary>Relics with an effect on swings.</summary>
    void RollRelics()
    {
        if (
            GetAttributeValue(Attrib.Relic_SnowballDamage) is > 0 and var snow
            && _snowballRelicTimer <= 0
            && Utils.Random.PassesRandomRoll(Game.Def.snowballRelicChance)
        )
        {
            _snowballRelicTimer = Game.Def.snowballRelicTimer;
            Audio.PlaySound(SoundFXType.EnemyFireballSmall);
            Shoot(ProjectileType.Snowball, 1)?.damageData = new DamageData
            {
                amount = snow,
                ignoresDefense = true,
                knockBack = true,
                knockbackY = 0.1f,
                hitEffect = GenEffectType.SnowballExplosion,
                hitEffectVariation = AmongSnow,
                creditedTo = this,
            };
        }
        if (
            GetAttributeValue(Attrib.Relic_AncientVineDamage) is > 0 and var vine
            && _rootRelicTimer <= 0
            && Utils.Random.PassesRandomRoll(Game.Def.rootRelicChance)
        )
        {
            _rootRelicTimer = Game.Def.rootRelicTimer;
            BattleAbility_22.Cast(this, null, vine);
        }
    }
}
