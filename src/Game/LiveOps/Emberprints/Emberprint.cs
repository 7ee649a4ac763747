namespace Emberway;

/// <summary>An emberprint: the remains of an old fire. It glows while the hero is near, and keeps burning after it has given a bonus.</summary>
public sealed class Emberprint : WorldThing
{
    const float OffScreenMargin = 1;
    const float LoopDelay = 0.2f;

    const string ANIM_ACTIVE = "ANIM_ACTIVE";
    const string ANIM_DISABLED = "ANIM_DISABLED";
    const string ANIM_PRINT_START = "ANIM_PRINT_START";
    const string ANIM_PRINT_LOOP = "ANIM_PRINT_LOOP";

    static readonly string[] animationKeys = [ANIM_ACTIVE, ANIM_DISABLED, ANIM_PRINT_START, ANIM_PRINT_LOOP];

    /// <summary>The emberprint that was created last.</summary>
    public static Emberprint? instance;

    public EmberprintDef? curDef;
    public EmberprintNC currentNodeCmp = null!;
    public EmberprintState state;
    bool dead;

    public override bool IsGone => dead;

    public void Init(EmberprintNC component)
    {
        currentNodeCmp = component;
        curDef = EmberprintDefs.GetDef(component.emberprintType);
        dead = curDef is null;
        if (curDef is not { } def)
            return;
        Bind();
        instance = this;
        Position += def.positionOffset;
        ApplyAppearance(animationKeys, [def.activeClip, def.disabledClip, def.printStart, def.printLoop], def.normalPalette, def.palleteVariation);
        state = HasGiven ? EmberprintState.Printed : EmberprintState.Disabled;
        Renderer_OrvAnimator.PlayAnimationName(HasGiven ? ANIM_PRINT_LOOP : ANIM_DISABLED);
    }

    /// <summary>True when it has given a bonus in this run, even if the hero has been elsewhere since.</summary>
    public bool HasGiven => Game.currentStats?.printedEmbers.Contains(currentNodeCmp.mapNodeId) == true;

    /// <summary>True when it has offered bonuses in this run, whether or not the player accepted.</summary>
    public bool HasOffered => Game.currentStats?.offeredEmbers.Contains(currentNodeCmp.mapNodeId) == true;

    public void SetState(EmberprintState newState)
    {
        if (newState == EmberprintState.Active)
        {
            Renderer_OrvAnimator.PlayAnimationName(ANIM_ACTIVE);
            Audio.PlaySound(SoundFXType.OutpostEmberprintAwoken);
            Game.DelayedInRun(() => Audio.PlaySound(SoundFXType.OutpostEmberprintLoop, loopCondition: EmberPrintActive), LoopDelay);
        }
        else if (newState == EmberprintState.Disabled)
        {
            Renderer_OrvAnimator.PlayAnimationName(ANIM_DISABLED);
        }
        else if (state != EmberprintState.Printed)
        {
            PlayThen(ANIM_PRINT_START, BurnOn, true);
            Game.currentStats?.printedEmbers.Add(currentNodeCmp.mapNodeId);
        }
        state = newState;
    }

    /// <summary>Called when the hero has got its bonuses.</summary>
    public void EmberPrinted()
    {
        ScreenHUD.OnSucessfulEmberprint -= EmberPrinted;
        if (!dead)
            SetState(EmberprintState.Printed);
    }

    void BurnOn()
    {
        Renderer_OrvAnimator.onFinished = null;
        Renderer_OrvAnimator.PlayAnimationName(ANIM_PRINT_LOOP);
        Audio.PlaySound(SoundFXType.OutpostEmberprintActivate);
    }

    /// <param name="runningTime">How long the sound has been playing.</param>
    public bool EmberPrintActive(float runningTime) => !dead && state == EmberprintState.Active && Game.focus == GameFocus.AdventureMode;

    public override void Tick(float dt)
    {
        dead = IsBelowScreen(OffScreenMargin);
        SortByHeight(curDef!.sortOrderOffset);
        var near = Game.PlayerWithinRadius(Position, curDef.stepOnRadius);
        if (state == EmberprintState.Disabled && near)
        {
            SetState(EmberprintState.Active);
        }
        else if (state == EmberprintState.Active && !near)
        {
            Audio.PlaySound(SoundFXType.OutpostEmberprintShutdown);
            SetState(EmberprintState.Disabled);
        }
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}

/// <summary>Where a loop of the road began, and the bonuses that were taken along.</summary>
public sealed class EmberPrint
{
    public int startingNodeId = -1;
    public int loopCount;
    public int[] loopingBonusIds = [];

    public static EmberPrint? GetClone(EmberPrint? other) =>
        other is null
            ? null
            : new()
            {
                startingNodeId = other.startingNodeId,
                loopCount = other.loopCount,
                loopingBonusIds = [.. other.loopingBonusIds],
            };
}
