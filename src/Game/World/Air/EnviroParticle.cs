/*
 * Runs a pooled particle from Init until it is dead. Init removes what an earlier use left behind
 * and starts the first animation. Each Tick then adds up wind, wandering and fleeing, takes hits,
 * counts down the lifetime and moves the particle. Death has two stages: Kill sets dying and
 * starts the effects, and Die, often called back by a fade, clip or timer, sets dead.
 * EnviroGenerator reads dead after the tick and returns the particle to the pool.
 */
namespace Emberway;

/// <summary>A petal, a firefly or a leaf: drifts with the wind, wanders, avoids the hero and can be hit.</summary>
public sealed class EnviroParticle : Component
{
    readonly OrvSprite orvSpriteMain = new();

    Transform Sprite_T = null!;
    SpriteRenderer Sprite_SpriteRenderer = null!;
    PaletteRenderer Sprite_PaletteRenderer = null!;
    OrvAnimator Sprite_OrvAnimator = null!;

    public EnviroParticleDef curDef = null!;
    /// <summary>
    /// Ends the particle's use, whereas dying only says that its death has begun; a dying particle
    /// still ticks.
    /// </summary>
    public bool dead;
    public bool dying;

    float speedMultiplier;
    float curDeathTimer;
    bool playingIdlePaletteAnim;

    /// <summary>
    /// The root's position, without the positionOffset that is applied to the sprite's own
    /// transform.
    /// </summary>
    Vector2 Position => new(Transform.Position.X, Transform.Position.Y);

    protected override void OnCreate() => InstaFinderUtils.BindAll(this, Object);

    public void Init(EnviroParticleDef particleDef, EnviroParticleSpawnRequest request, float speedMultiplier)
    {
        playingIdlePaletteAnim = false;
        dead = false;
        dying = false;
        // Has to be set before InitMovement and ApplyAppearance, which read it.
        curDef = particleDef;
        curHeath = particleDef.maxHealth;
        lastSlashId = 0;
        orvSpriteMain.Init(Sprite_SpriteRenderer);
        // Has to be set before the first animation, because PlayIdleAnim takes its speed from the
        // field.
        this.speedMultiplier = speedMultiplier;
        curDeathTimer = Rng.Range(particleDef.deathTimeMin, particleDef.deathTimeMax);
        InitMovement(request);
        ApplyAppearance();
        if (particleDef.startClip is null)
            PlayIdleAnim();
        else
            PlayAnims(EnviroParticleDef.ANIM_START, EnviroParticleDef.ANIM_IDLE, null, speedMultiplier);
        Flash(particleDef.onStartHighlight);
    }

    void ApplyAppearance()
    {
        Sprite_SpriteRenderer.SortingLayer = curDef.sortingLayer.ToSortingLayer();
        Sprite_SpriteRenderer.SortingOrder = curDef.sortingOffset;
        Sprite_T.LocalPosition = new Vector3(curDef.positionOffset, 0);
        // Brings back the opacity that a death fade of an earlier use has taken away.
        Sprite_SpriteRenderer.Color = Color.White;
        Sprite_SpriteRenderer.Sprite = null;
        Sprite_OrvAnimator.Stop();
        // A callback left from an earlier use could be Die, which would end the new particle at
        // once.
        Sprite_OrvAnimator.onFinished = null;
        Sprite_OrvAnimator.ClearClips();
        Sprite_OrvAnimator.AddClipsIfNotNull(EnviroParticleDef.CLIPS, curDef.clips);
        Sprite_PaletteRenderer.SetPalette(curDef.paletteSprite, curDef.paletteVariation);
    }

    void Flash(OrvSprite.HighlightArgs? args)
    {
        // A highlight without a duration counts as none.
        if (args is { time: > 0 })
            orvSpriteMain.Highlight(args);
    }

    public void Tick(float dt)
    {
        TryPlayIdlePaletteAnim();
        orvSpriteMain.Apply();
        var force = Wind(dt) + Wander(dt);
        // A kind without health cannot be hit, but it can still die of age or of the hero's
        // closeness.
        if (curDef.maxHealth > 0)
            TakeHits();
        force += Flee(dt);
        // Goes through Kill, so a particle that dies of age shows the same effects as one that was
        // hit.
        if (Game.DecrementTimer(ref curDeathTimer, dt))
            Kill();
        // Out of sight no effects are needed, so this skips Kill. Leaving by the sides or the top
        // does not count; such particles last until their time is up.
        if (!dead && IsBelowScreen())
            dead = true;
        if (!(dying && curDef.dontMoveWhenDying))
            Transform.Position += new Vector3(force, 0);
    }

    bool IsBelowScreen()
    {
        var bounds = Sprite_SpriteRenderer.Bounds;
        // Init removes the sprite, and empty bounds say nothing about the place, so a particle
        // without a size is not taken for one that has left the screen.
        return bounds.Extents.X > 0 && bounds.Max.Y < CameraController.Min.Y;
    }

    public void TryPlayIdlePaletteAnim()
    {
        // Waits for the idle clip, so a start clip is not recoloured. The flag lets this happen
        // once per Init.
        if (
            playingIdlePaletteAnim
            || curDef.idlePaletteAnim?.animPaletteSprite is null
            || Sprite_OrvAnimator.CurrentAnimationKey != EnviroParticleDef.ANIM_IDLE
        )
            return;
        playingIdlePaletteAnim = true;
        Sprite_PaletteRenderer.PlayPaletteAnim(curDef.idlePaletteAnim);
    }

    public void PlayIdleAnim() => PlayAnim(EnviroParticleDef.ANIM_IDLE, null, speedMultiplier, false);

    public void PlayAnim(string animationKey, Action? callback, float speedMultiplier, bool forcePlay)
    {
        // Replaces the callback of the animation before. A damage clip that interrupts the start
        // clip thus drops its step to idle, and brings PlayIdleAnim as its own.
        Sprite_OrvAnimator.onFinished = callback;
        Sprite_OrvAnimator.PlayAnimationName(animationKey, forcePlay, speedMultiplier);
    }

    public void PlayAnims(string animationKey1, string animationKey2, Action? callback, float speedMultiplier) =>
        PlayAnim(animationKey1, () => PlayAnim(animationKey2, callback, speedMultiplier, false), speedMultiplier, false);

    int lastSlashId;
    int curHeath;

    void TakeHits()
    {
        var center = Position + curDef.colliderOffset;
        var radius = curDef.colliderRadius;
        if (curDef.clickable && Game.state != GameState.CreditsRoll && Game.ClickingWithinRadius(center, radius))
            TakeDamage();
        if (curDef.slashable && Game.HitWithPlayerWeapon(new Vector3(center, 0), radius, lastSlashId, out var swing))
        {
            lastSlashId = swing;
            TakeDamage();
        }
        if (!curDef.projectilesCanHit)
            return;
        // Several projectiles can each take one health in the same tick; once the particle is
        // dying, the rest have no effect.
        foreach (var projectile in Game.ActivePlayerProjectilesHit(new Vector3(center, 0), radius))
        {
            if (projectile.ObjectCollisionCheck(this, Position))
                TakeDamage();
        }
        if (Game.player.Exists() && Game.player.IsAdventurerSuperActive() && Game.PlayerWithinRadius(center, radius))
            TakeDamage();
    }

    public void TakeDamage()
    {
        if (dying)
            return;
        curHeath--;
        if (curHeath < 1)
        {
            Kill();
            return;
        }
        Flash(curDef.onDamageHighlight);
        Audio.PlaySound(curDef.onDamageSoundFX);
        if (curDef.damageClip is not null)
            PlayAnim(EnviroParticleDef.ANIM_DAMAGE, PlayIdleAnim, 1, true);
    }

    /// <summary>Only the first call has an effect; later ones find the particle dying.</summary>
    public void Kill()
    {
        if (dying)
            return;
        // Set before the effects, so that a second cause of death in the same tick does not repeat
        // the sound or the damage.
        dying = true;
        Audio.PlaySound(curDef.onDeathSoundFX);
        // Measured from the sprite's transform, so positionOffset counts here, while TakeHits uses
        // the root plus colliderOffset.
        if (curDef.colliderRadius > 0 && curDef.deathDamageData is not null && Game.PlayerWithinRadius(Sprite_T.Position.Vec2(), curDef.colliderRadius))
            Game.player!.TakeDamage(curDef.deathDamageData, null);
        var fades = curDef.deathFadeTime > 0;
        if (fades)
            Routines.Start(
                Utils.TweenRoutines.Fade(Sprite_SpriteRenderer, 1, 0, curDef.deathFadeTime, curDef.deathFadeCurve, curDef.deathFadeDelay, Die),
                Object
            );
        // The clip takes precedence: the highlight then only accompanies it, and its duration does
        // not decide when the particle dies.
        if (curDef.dieClip is not null)
        {
            Flash(curDef.onDeathHighlight);
            PlayAnim(EnviroParticleDef.ANIM_DIE, Die, speedMultiplier, true);
        }
        else if (curDef.onDeathHighlight is { time: > 0 } highlight)
        {
            Flash(highlight);
            Routines.After(highlight.time, Die, Object);
        }
        else if (!fades)
        {
            Die();
        }
    }

    public void Die() => dead = true;

    Vector2 currentWind;
    float curWeight;
    float accel;
    float currentAccel;
    float maxAccel;
    float curRandMoveTime;
    Vector2 curRandMoveDir;

    void InitMovement(EnviroParticleSpawnRequest request)
    {
        currentWind = request.windForce;
        accel = request.windAccel;
        currentAccel = 0;
        maxAccel = request.windMaxAccel;
        // Drawn per particle, so that particles of one kind drift at different speeds in the same
        // wind.
        curWeight = Rng.Range(curDef.weightMin, curDef.weightMax);
        curRandMoveTime = 0;
        curRandMoveDir = Vector2.Zero;
    }

    Vector2 Wind(float dt)
    {
        if (curDef.windCantMove)
            return Vector2.Zero;
        if (currentAccel < maxAccel)
            currentAccel = MathF.Min(currentAccel + accel * dt, maxAccel);
        return currentWind * curWeight * (currentAccel + 1) * dt;
    }

    Vector2 Wander(float dt)
    {
        // Both times at zero turn wandering off; otherwise a new direction would be drawn in each
        // tick.
        if (curDef.randMoveTimeMin == 0 && curDef.randMoveTimeMax == 0)
            return Vector2.Zero;
        curRandMoveTime -= dt;
        // The timer starts at zero, so the first tick already picks a direction and keeps it until
        // the time runs out.
        if (curRandMoveTime <= 0)
        {
            curRandMoveTime = Rng.Range(curDef.randMoveTimeMin, curDef.randMoveTimeMax);
            // A point inside the circle, so the strength varies as well as the direction, up to
            // randomMoveForce.
            curRandMoveDir = Rng.InsideUnitCircle * curDef.randomMoveForce;
        }
        return curRandMoveDir * dt;
    }

    /// <summary>Moves away from the hero, faster at a shorter distance; some types disappear when the hero touches them.</summary>
    Vector2 Flee(float dt)
    {
        // Without a force the encounter is not checked either, so diesOnPlayerEncounter needs a
        // force other than zero.
        if (curDef.moveFromPlayerForce == 0 || !Game.player.Exists())
            return Vector2.Zero;
        var away = Position - Game.player.CenterPos;
        var distance = away.Length();
        if (distance >= curDef.moveFromPlayerDistStart)
            return Vector2.Zero;
        // A dieOPEDistance of zero or less means the whole distance at which fleeing starts.
        if (curDef.diesOnPlayerEncounter && (curDef.dieOPEDistance <= 0 || distance <= curDef.dieOPEDistance))
            Kill();
        // There is no direction to flee in, and the division below would give NaN.
        if (distance == 0)
            return Vector2.Zero;
        var direction = away / distance;
        // The direction is not normalised again: (0.6, 0.8) becomes (0.6, 0), so a hero mostly
        // below pushes the particle only weakly sideways.
        if (!curDef.unlockYMovement)
            direction.Y = 0;
        return direction * float.Lerp(curDef.moveFromPlayerForce, 0, distance / curDef.moveFromPlayerDistStart) * dt;
    }
}
