/*
 * Runs a smashable object from its placing to its return to the pool. Init loads the definition
 * and resets what an earlier use left behind; Tick then collects clicks, swings, projectiles and
 * the hero's touch while the object is whole. Damage goes through TakeDamage, which shows it and
 * lets CheckForDeath break the object and fire its bundle. The state moves from Alive to Dying
 * when it breaks, and to Dead once it is below the screen, whether broken or not.
 */
namespace Emberway;

/// <summary>An object that the hero can smash. Its remains stay until they have left the screen.</summary>
public sealed class Breakable : WorldThing
{
    const float OffScreenMargin = 2;

    const string Idle = "idle";
    const string Damaged = "takeDamage";
    const string Death = "death";

    static readonly string[] CLIPS = [Idle, Damaged, Death];

    readonly OrvSprite orvSprite = new();
    readonly GridBlock block = new();

    TrailEmitter ParticleEmitter_TrailEmitter = null!;
    Transform ParticleEmitter_T = null!;

    public BreakableDef? curDef;
    public float curHeath;
    public State state;
    public bool hasTrail;
    /// <summary>
    /// The swing that hit last, handed to the next weapon query so that it can tell a new swing
    /// from this one.
    /// </summary>
    public int lastSlashId;
    public Bounds unwalkableBounds;
    public BreakableNC nodeCmp = null!;

    public enum State
    {
        Alive = 0,

        /// <summary>Broken: the pieces lie on the ground and have no effect.</summary>
        Dying = 1,

        /// <summary>Ready to return to the pool.</summary>
        Dead = 2,
    }

    public override bool IsGone => state == State.Dead;

    /// <summary>
    /// Needs a definition, so it can't be used after an Init that found none.
    /// </summary>
    public Vector2 ColliderCenter => Position + curDef!.colliderOffset;

    /// <summary>
    /// Pairs with the subscription in Init. Removing a handler that was never added does nothing,
    /// so an object without a definition can pass here too.
    /// </summary>
    protected override void OnDisable() => Game.onGlobalColorChange -= ChangeBreakableColor;

    public void Init(BreakableType type, BreakableNC nodeCmp)
    {
        state = State.Alive;
        _notifiedPlayerOfCollision = false;
        this.nodeCmp = nodeCmp;
        curDef = Game.Def.breakableDefs.GetDef(type);
        // Without a definition the object is gone at once, before it subscribes to anything or
        // blocks the ground.
        if (curDef is not { } def)
        {
            state = State.Dead;
            return;
        }
        Bind();
        curHeath = def.health;
        lastSlashId = 0;
        // Moves the object from where it was placed, so it has to be placed anew before each Init.
        // The blocked area below is measured from the moved position.
        Position += def.positionOffset;
        orvSprite.Init(Renderer_SpriteRenderer);
        Renderer_SpriteRenderer.SortingLayer = def.sortingLayer.ToSortingLayer();
        ShowWhole(def);
        CastShadow();
        unwalkableBounds = default;
        if (def.unWalkable)
            Block(def);
        Game.onGlobalColorChange += ChangeBreakableColor;
        // The event only reports changes, so the present colour has to be fetched here.
        ChangeBreakableColor(Game.globalColor);
        StartTrail(def);
    }

    /// <summary>Without an idle clip, the sprites of its life cycle are shown and no clip is played.</summary>
    void ShowWhole(BreakableDef def)
    {
        // The clips are matched to CLIPS by index, so both need the same order and length, even
        // when all clips are null.
        var clips = def.idleClip is null ? new OrvAnimationClip?[CLIPS.Length] : [def.idleClip, def.damageClip, def.deathClip];
        ApplyAppearance(CLIPS, clips, def.normalPalette, def.palleteVariation);
        if (def.idleClip is not null)
            PlayIdleAnim();
        else if (def.lifeCycle.Length > 0)
            Renderer_SpriteRenderer.Sprite = def.lifeCycle[0];
    }

    void Block(BreakableDef def)
    {
        var center = Position + def.unWalkableOffset;
        unwalkableBounds = Bounds.FromSize(new Vector3(center, 0), new Vector3(def.unWalkableSize, 0));
        // The bounds are set in either case and also serve the weapon test; only this flag closes
        // the path grid.
        if (def.makeAstarUnwalkable)
            block.Stand(center, def.unWalkableSize);
    }

    void StartTrail(BreakableDef def)
    {
        hasTrail = def.idleTrail is { useTrail: true };
        // Set both ways, because breaking switches the emitter off and the object may be used
        // again.
        ParticleEmitter_T.Object.SetActive(hasTrail);
        if (hasTrail)
            ParticleEmitter_TrailEmitter.Init(def.idleTrail!);
    }

    /// <summary>
    /// Drops the finish callback first, so that one left by an earlier clip can't react to the idle
    /// clip.
    /// </summary>
    [Message]
    public void PlayIdleAnim()
    {
        Renderer_OrvAnimator.onFinished = null;
        Renderer_OrvAnimator.PlayAnimationName(Idle);
    }

    public void ChangeBreakableColor(Color color) => Renderer_SpriteRenderer.Color = color;

    public override void Tick(float dt)
    {
        // Stands before the state check because whole objects and pieces alike are given up below
        // the screen.
        if (IsBelowScreen(OffScreenMargin))
            state = State.Dead;
        // The flash of the last hit also has to end on the broken pieces.
        orvSprite.Apply();
        if (state != State.Alive)
            return;
        if (hasTrail)
            ParticleEmitter_TrailEmitter.Tick(dt);
        TakeHits();
        TellHero();
        SortByHeight(curDef!.sortingYOffset);
    }

    /// <summary>
    /// Frees the blocked cells. CheckForDeath calls it too, so the hero's way is open while the
    /// pieces still lie there.
    /// </summary>
    public override void DeathCleanup() => block.Clear();

    /// <summary>
    /// Cleared only by Init, so the hero is told of the first touch and not of later ones.
    /// </summary>
    bool _notifiedPlayerOfCollision;

    public bool ClickedInBreakable() => Game.ClickingWithinRadius(ColliderCenter, curDef!.colliderRadius);

    void TakeHits()
    {
        var def = curDef!;
        if (def.clickable && Game.state != GameState.CreditsRoll && ClickedInBreakable())
            TakeDamage(1);
        // The state is checked again because the click above may already have broken the object.
        // One tick can cost a point for the click, one for the swing and one for each projectile.
        if (state == State.Alive && def.slashable && Game.HitWithPlayerWeapon(ColliderCenter, def.colliderRadius, unwalkableBounds, lastSlashId, out var swing))
        {
            lastSlashId = swing;
            TakeDamage(1);
        }
        if (state == State.Alive && def.projectilesCanHit)
            TakeShots(def);
    }

    void TakeShots(BreakableDef def)
    {
        foreach (var projectile in Game.ActivePlayerProjectilesHit(new Vector3(ColliderCenter, 0), def.colliderRadius))
        {
            // The check runs for the remaining projectiles even after one has broken the object;
            // TakeDamage then ignores them.
            if (projectile.ObjectCollisionCheck(this, Position))
                TakeDamage(1);
        }
        // Costs a point in each tick that the hero stays within the radius, and only for objects
        // that projectiles can hit.
        if (Game.player.Exists() && Game.player.IsAdventurerSuperActive() && Game.PlayerWithinRadius(ColliderCenter, def.colliderRadius))
            TakeDamage(1);
    }

    void TellHero()
    {
        var player = Game.player;
        if (_notifiedPlayerOfCollision || !player.Exists() || !player.OnGround || !Game.PlayerOverlapCircle(ColliderCenter, curDef!.colliderRadius))
            return;
        _notifiedPlayerOfCollision = true;
        player.HitBreakable(this);
    }

    /// <summary>
    /// On the last blow the use sound and the damage clip are left out, since CheckForDeath brings
    /// the death sound and clip. Once broken, further damage is ignored.
    /// </summary>
    public void TakeDamage(float amount)
    {
        if (state != State.Alive)
            return;
        var def = curDef!;
        curHeath -= amount;
        if (curHeath > 0)
            Audio.PlaySound(def.onUseSoundEffect);
        if (def.damageClip is null)
            SetSpriteFromHealth();
        else if (curHeath > 0)
            PlayThen(Damaged, PlayIdleAnim, true);
        if (def.onDamageHighlight is not null)
            orvSprite.Highlight(def.onDamageHighlight);
        DropDebris();
        CheckForDeath();
    }

    /// <summary>Large objects lose pieces at every hit.</summary>
    void DropDebris()
    {
        // Gives the item, its last variant and the height above the object. The default has height
        // 0, which means no debris, so a new entry needs a height other than 0.
        var (item, last, height) = curDef!.type switch
        {
            BreakableType.GoblinGate => (LootItemTypes.goblin_gate_debris, 3, 1),
            BreakableType.QueenChair => (LootItemTypes.queenthrone_debris, 2, -1),
            BreakableType.Sands_LargePot => (LootItemTypes.shifting_pot_debris, 2, -1),
            _ => default,
        };
        if (height != 0)
            Game.CreateDropletsVariantRange(Transform.Position + new Vector3(0, height, 0), item, nodeCmp.AreaId, 0, last, 0.5f);
    }

    /// <summary>The more health is lost, the later the sprite; halves are rounded to the even index.</summary>
    public void SetSpriteFromHealth()
    {
        var sprites = curDef!.lifeCycle;
        if (sprites.Length == 0)
            return;
        // With 4 health and 3 sprites, losses of 1, 2, 3 and 4 show the sprites 0, 1, 2 and 2. The
        // clamp keeps the index valid when a blow takes more than was left.
        var lost = Math.Clamp(1 - curHeath / curDef.health, 0, 1);
        Renderer_SpriteRenderer.Sprite = sprites[(int)MathF.Round(lost * (sprites.Length - 1))];
    }

    /// <summary>Breaks the object at once, whatever its health, but still shows the damage.</summary>
    public void InstaKill()
    {
        if (state != State.Alive)
            return;
        if (curDef!.damageClip is null || !Renderer_OrvAnimator.HasClip(Damaged))
        {
            TakeDamage(curHeath);
            return;
        }
        if (curDef.onDamageHighlight is not null)
            orvSprite.Highlight(curDef.onDamageHighlight);
        // The object counts as alive until the clip has finished and BreakNow runs.
        PlayThen(Damaged, BreakNow, true);
    }

    void BreakNow()
    {
        Renderer_OrvAnimator.onFinished = null;
        // Taking exactly the health that is left brings it to 0. If a hit has broken the object
        // meanwhile, TakeDamage does nothing.
        TakeDamage(curHeath);
    }

    /// <summary>
    /// Doesn't check the state itself: TakeDamage lets it through once per life, and another call
    /// at no health would count and spawn everything again.
    /// </summary>
    public void CheckForDeath()
    {
        if (curHeath > 0)
            return;
        var def = curDef!;
        // Comes before the bundle is fired, so damage that arrives during the steps below is
        // ignored.
        state = State.Dying;
        ParticleEmitter_T.Object.SetActive(false);
        Renderer_OrvAnimator.onFinished = null;
        nodeCmp.broken = true;
        if (nodeCmp.secretType != SessionSecretType.None)
            SessionSecretDefs.IncrementType(nodeCmp.secretType, Transform, def.sessUIOffset, 1);
        Map.OpenConditionalWay();
        DisableComponents();
        def.spawnables?.Spawn(Transform.Position, nodeCmp.AreaId);
        Audio.PlaySound(def.deathSoundEffect);
        DeathCleanup();
        Renderer_SpriteRenderer.SortingLayer = def.deathSortingLayer.ToSortingLayer();
        CastShadow();
        // The death palette belongs to the death clip; if that doesn't play, the sprite and
        // palette stay as the last hit left them.
        if (def.deathClip is not null && Renderer_OrvAnimator.PlayAnimationName(Death, true))
            Renderer_PaletteRenderer.SetPalette(def.deathPalette, def.deathPaletteVariation);
        PlayerManager.playerAchievements.ModProgress(Achieve.CollateralDamage, 1);
    }

    void DisableComponents()
    {
        foreach (var id in nodeCmp.onBreakCmpsToDisable)
        {
            // An unknown ID or a component that isn't active is passed over, so one that has yet
            // to spawn isn't stopped by this.
            if (nodeCmp.FindOther(id) is { state: NodeComponent.State.Active } component)
                component.state = NodeComponent.State.Dead;
        }
    }
}
