namespace Emberway;

/// <summary>Sets up a projectile from the pool, with nothing left from its previous use.</summary>
public sealed partial class Projectile
{
    const float SuperReach = 15;
    const int SuperSegments = 30;
    const int FlameWaveSegments = 15;

    public void Init(ProjectileDef def, ProjectileType type, int level, Vector2 direction, float speed, Player? playerSource, Action<Monster>? onCollision)
    {
        ResetState();
        (currentDef, this.type, _level, _speed, this.playerSource) = (def, type, level, speed, playerSource);
        _boomerangHitsLeft = def.boomerangPathData.baseHitCount;
        currentSortOrderOffset = def.sortOrderOffset;
        UpdateSettings();
        ApplyAppearance(def);
        PrepareFlight(def, direction);
        if (IsMagical)
            Audio.PlaySound(SoundFXType.BattleProjectileMagical, worldSoundSource: Projectile_T);
        obstacleEmitter = def.obstacleEmitter.Init(Projectile_T);
        Charge(def);
        if (def.startClip is not null)
            PlayAnims(ProjectileDef.ANIM_STARTUP, ProjectileDef.ANIM_LOOP);
        else
            PlayAnim(ProjectileDef.ANIM_LOOP);
        if (projectileAI == ProjectileAI.Boomerang)
            Hum();
        _collisionCallback = onCollision;
    }

    void ResetState()
    {
        dead = pauseAI = fromWeaponSpecial = false;
        onMonsterCollision = null;
        destroyedCallback = null;
        _collidedObjects.Clear();
        additionalCollisionSources.Clear();
        Projectile_T.SetParent(null);
        Projectile_T.LocalScale = Vector3.One;
        Projectile_T.LocalRotation = 0;
        startPos = lastSinWavePos = Position;
        Sprite_SpriteRenderer.Color = Color.White;
        Sprite_SpriteRenderer.Sprite = null;
        Sprite_OrvAnimator.onFinished = null;
        Sprite_OrvAnimator.Stop();
        Sprite_OrvAnimator.ClearClips();
        Sprite_T.Reset();
    }

    /// <summary>Updates the hit area, the area that walls stop, and the position of the trail.</summary>
    public void UpdateSettings()
    {
        ColliderUtils.Set(Projectile_CircleCollider2D, currentDef.collisionRadius, currentDef.collisionOffset);
        ColliderUtils.Set(WallCollider_CircleCollider2D, currentDef.wallCollisionRadius, currentDef.wallCollisionOffset);
        TrailEmitPos_T.LocalPosition = new Vector3(currentDef.trailData.emitPosition, 0);
    }

    void ApplyAppearance(ProjectileDef def)
    {
        Shadow_SpriteRenderer.Sprite = def.shadowSprite;
        Shadow_T.LocalPosition = def.shadowOffset;
        Shadow_T.LocalScale = new Vector3(def.shadowScale, 1);
        Shadow_T.Rotation = def.shadowAngle;
        Sprite_OrvAnimator.AddClipsIfNotNull(def.clipAnimationKeys, def.clipAnimations);
        Sprite_PaletteRenderer.StopPaletteAnim();
        Sprite_PaletteRenderer.SetPalette(def.palette, def.paletteVariation);
        curTrailEmitTime = 0;
        curTrailEmitDelayTime = def.trailData.emitDelay;
    }

    /// <summary>Sets damage and radius, including the hero's bonuses for this type of projectile.</summary>
    void Charge(ProjectileDef def)
    {
        _pierceAmount = def.pierceAmount;
        var bonus = 0f;
        switch (type)
        {
            case ProjectileType.Slash when playerSource?.GetFirstStatusEffectOfType(StatusEffectType.Slash) is { } slash:
                _pierceAmount += (int)slash.GetAttributeValue(Attrib.SlashPierceAmount);
                break;
            case ProjectileType.VirtueStrike:
                bonus = WholeValue(Attrib.VirtueStrikeDamageIncrease);
                break;
            case ProjectileType.ShadowKnive:
                _pierceAmount += WholeValue(Attrib.ShadowKnivePierceIncrease) > 0 ? 1 : 0;
                bonus = WholeValue(Attrib.ShadowKniveDamageIncrease);
                break;
            case ProjectileType.FlameWave:
                curTrailEmitTime = FlameWaveTrailTime;
                CreateWaypointsAlongPath(def.flameWaveData.distanceBase + def.flameWaveData.distanceGrowth * (_level - 1), FlameWaveSegments);
                break;
            case ProjectileType.AdventurerSuper:
                curTrailEmitTime = def.trailData.emitRate;
                CreateWaypointsAlongPath(SuperReach, SuperSegments);
                break;
        }
        damageData = def.GetDamageData(_level, bonus);
        damageData.source = (object?)playerSource ?? this;
    }

    int WholeValue(Attrib attribute) => (int)(playerSource?.GetAttributeValue(attribute) ?? 0);

    /// <summary>Plays the flying sound until the projectile ends, even if its object is reused.</summary>
    void Hum()
    {
        var thrown = new Living<Projectile>(this);
        Audio.PlaySound(SoundFXType.BattleToolBoomerangLoop, loopCondition: _ => thrown.Exists, worldSoundSource: Projectile_T);
    }

    public void SetPaletteRow(int row) => Sprite_PaletteRenderer.SetPalette(currentDef.palette, row);

    public void SetFromWeaponSpecial(AnimPaletteType palette)
    {
        fromWeaponSpecial = damageData.isWeaponSpecial = true;
        Sprite_PaletteRenderer.PlayPaletteAnim(Game.Def.animPaletteDefs.GetPaletteByType(palette));
    }

    /// <summary>A projectile that pierces everything gets a limit by this.</summary>
    public void PierceIncreaseAmount(int amount) => _pierceAmount += amount;

    public void PlayAnim(string key, Action? callback = null)
    {
        Sprite_OrvAnimator.PlayAnimationName(key, force: false, 1, flipOnX: false, currentDef.flipOnY);
        if (callback is not null)
            Sprite_OrvAnimator.onFinished = callback;
    }

    public void PlayAnims(string key1, string key2, Action? callback = null) => PlayAnim(key1, () =>
        {
            Sprite_OrvAnimator.onFinished = null;
            PlayAnim(key2, callback);
        });
}
