/*
 * Connects a roadside trigger to the battle tool that its definition names. Init sets up the look
 * and ends with Arm, which hooks into projectile creation, the hammer's collision checks or the
 * use event of the hero's tool. All of these lead to OnTriggerExecution, which marks the node as
 * triggered, counts a secret and opens the map's conditional way. DeathCleanup must undo the
 * hooks, as they sit in objects outside the trigger.
 */
namespace Emberway;

/// <summary>Stands beside the road until the hero's battle tool triggers it. Heroes without the right tool run past.</summary>
public sealed class MapTrigger : WorldThing
{
    const float OffScreenMargin = 1;
    const string ANIM_IDLE = "ANIM_IDLE";
    const string ANIM_TRIGGERED = "ANIM_TRIGGERED";
    const string ANIM_ACTIVE = "ANIM_ACTIVE";

    static readonly string[] animationKeys = [ANIM_IDLE, ANIM_TRIGGERED, ANIM_ACTIVE];

    public TriggerDef? curDef;
    TriggerNC currentNodeCmp = null!;
    /// <summary>
    /// The tool whose use event was subscribed to, kept so that cleanup unsubscribes from the same
    /// one even if the hero holds another by then.
    /// </summary>
    BattleTool? armedBy;
    BattleTool? hammer;
    /// <summary>
    /// The very object given to the hammer; GetCircleCollisionObj makes a new one on each call, so
    /// cleanup needs this one.
    /// </summary>
    CircleCollisionObj? struckByHammer;
    bool hearsProjectiles;
    bool dead;

    public override bool IsGone => dead;

    public void Init(TriggerNC component)
    {
        currentNodeCmp = component;
        curDef = TriggerDefs.GetDef(component.triggerStyle);
        dead = curDef is null;
        if (curDef is not { } def)
            return;
        Bind();
        Position += def.positionOffset;
        ApplyAppearance(animationKeys, [def.idleClip, def.triggeredClip, def.activeClip], def.normalPalette, def.palleteVariation);
        if (def.idleClip is not null)
            Renderer_OrvAnimator.PlayAnimationName(ANIM_IDLE);
        CastShadow();
        SortByHeight(def.sortOrderOffset);
        // Comes after the position offset, because the hammer's circle is computed from Position
        // at this moment.
        Arm(def.enabler);
    }

    void Arm(TriggerEnabler enabler)
    {
        switch (enabler)
        {
            case TriggerEnabler.Boomerang:
                // Boomerangs don't exist yet when the trigger is set up, so it listens for new
                // projectiles and adds itself to each fitting one.
                ProjectileManager.onProjectileCreation += ProjectileBoomerangCollision;
                hearsProjectiles = true;
                break;
            // If the hero has no hammer at this moment, no case matches and the trigger stays
            // unarmed.
            case TriggerEnabler.MegaHammer when Game.player.OrNone()?.battleTool is { currentType: BattleToolType.MegaHammer } tool:
                (hammer, struckByHammer) = (tool, GetCircleCollisionObj());
                tool.additionalCollisionChecks.Add(struckByHammer);
                break;
            case TriggerEnabler.ArcaneBook:
                BattleToolTypeUseActivation(BattleToolType.ArcaneSpellbook);
                break;
            case TriggerEnabler.AncientUrn:
                BattleToolTypeUseActivation(BattleToolType.AncientUrn);
                break;
            case TriggerEnabler.MagicBow:
                BattleToolTypeUseActivation(BattleToolType.MagicBow);
                break;
        }
    }

    /// <summary>
    /// Makes any use of the tool fire the trigger, with no collision test; only the screen check in
    /// OnTriggerExecution limits it. Does nothing if the hero carries no tool or one of another
    /// type.
    /// </summary>
    public void BattleToolTypeUseActivation(BattleToolType toolType)
    {
        if (Game.player.OrNone()?.battleTool is not { } tool || tool.currentType != toolType)
            return;
        armedBy = tool;
        tool.onBattleToolUse += OnTriggerExecution;
    }

    public void ProjectileBoomerangCollision(Projectile projectile)
    {
        // Other projectiles get no collision source, so they pass through without effect.
        if (projectile.type is ProjectileType.Boomerang or ProjectileType.BoomerangHeavy or ProjectileType.BoomerangSharp or ProjectileType.BoomerangLightning)
            projectile.AddCollisionSource(GetCircleCollisionObj());
    }

    public CircleCollisionObj GetCircleCollisionObj() => new(curDef!.collisionRadius, Position + curDef.collisionOffset, OnTriggerExecution, null, default);

    public override void Tick(float dt) => dead = IsBelowScreen(OffScreenMargin);

    public void OnTriggerExecution()
    {
        // A trigger fires once per node, and not before the view reaches its circle. For a node at
        // y 20 with radius 1, uses are ignored until the top of the view is above 19.
        if (currentNodeCmp.triggered || CameraController.Max.Y <= currentNodeCmp.WorldPos.Y - currentNodeCmp.radius)
            return;
        PlayThen(ANIM_TRIGGERED, StayActive, true);
        // Set before the way is opened, so the map can already see the trigger as done; further
        // hits are ignored too.
        currentNodeCmp.triggered = true;
        if (currentNodeCmp.secretType != SessionSecretType.None)
            SessionSecretDefs.IncrementType(currentNodeCmp.secretType, Transform, curDef!.sessUIOffset, 1);
        Map.OpenConditionalWay();
    }

    void StayActive()
    {
        // Cleared before the active clip starts, so its end doesn't call this method again.
        Renderer_OrvAnimator.onFinished = null;
        Renderer_OrvAnimator.PlayAnimationName(ANIM_ACTIVE);
    }

    public override void DeathCleanup()
    {
        // Each hook is undone only if it was made, and the fields are reset afterwards, so a
        // second call does nothing.
        if (hearsProjectiles)
            ProjectileManager.onProjectileCreation -= ProjectileBoomerangCollision;
        if (armedBy is not null)
            armedBy.onBattleToolUse -= OnTriggerExecution;
        if (struckByHammer is not null)
            hammer!.additionalCollisionChecks.Remove(struckByHammer);
        (hearsProjectiles, armedBy, hammer, struckByHammer) = (false, null, null, null);
    }
}
