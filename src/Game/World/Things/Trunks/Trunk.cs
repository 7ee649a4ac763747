namespace Emberway;

/// <summary>
/// A chest at an outpost. It opens when the hero comes near with gear or chests, collects what the bags have room for and closes: its contents aren't
/// lost when the hero dies.
/// </summary>
public sealed class Trunk : WorldThing
{
    const float OffScreenMargin = 1;

    /// <summary>Makes falling loot pass in front of the chest's back and behind its front.</summary>
    const float Depth = 0.8f;

    const float TRIMLY_YOFFSET_START = 1.1f;
    const float TRIMLY_YOFFSET_END = 1.5f;
    const float TRIMLY_FADE_DURATION = 0.2f;
    const float TRIMLY_FADE_DELAY = 0.72f;

    const string ANIM_IDLE = "ANIM_IDLE";
    const string ANIM_OPEN = "ANIM_OPEN";
    const string ANIM_ITEM_ENTER = "ANIM_ITEM_ENTER";
    const string ANIM_CLOSE = "ANIM_CLOSE";

    static readonly string[] animationKeys = [ANIM_IDLE, ANIM_OPEN, ANIM_ITEM_ENTER, ANIM_CLOSE];
    static readonly string[] frontKeys = [ANIM_IDLE, ANIM_ITEM_ENTER];

    SpriteRenderer Front_SpriteRenderer = null!;
    PaletteRenderer Front_PaletteRenderer = null!;
    OrvAnimator Front_OrvAnimator = null!;
    SpriteRenderer TrimlyIcon_SpriteRenderer = null!;
    OrvAnimator TrimlyIcon_OrvAnimator = null!;
    Transform TrimlyIcon_T = null!;
    TapMark TapMark_TapMark = null!;

    bool dead;
    public TrunkState state;

    /// <summary>The number of items that have been thrown but haven't reached the chest.</summary>
    public int totalIncomingGear;
    public int totalSecured;

    public event Action<Trunk>? OnTrunkOpen;

    public override bool IsGone => dead;

    public void Init(TrunkNC component)
    {
        OnTrunkOpen = null;
        totalIncomingGear = totalSecured = 0;
        var def = TrunkDefs.GetDef(component.trunkType);
        dead = def is null;
        if (def is null)
            return;
        Bind();
        TapMark_TapMark.Restart();
        Position += def.positionOffset;
        ApplyAppearance(animationKeys, [def.idle, def.open, def.itemEnter, def.close], def.normalPalette, def.palleteVariation);
        Front_OrvAnimator.ClearClips();
        Front_OrvAnimator.AddClipsIfNotNull(frontKeys, [def.idleFG, def.itemEnterFG]);
        Front_PaletteRenderer.SetPalette(def.normalPalette, def.palleteVariation);
        Front_SpriteRenderer.Object.SetActive(false);
        TrimlyIcon_T.Object.SetActive(false);
        Renderer_OrvAnimator.PlayAnimationName(ANIM_IDLE);
        CastShadow();
        state = TrunkState.Idle;
    }

    public override void Tick(float dt)
    {
        dead = IsBelowScreen(OffScreenMargin);
        SortByHeight(Depth);
        Game.SetSortOrderDepending(Front_SpriteRenderer, Transform);
        var rests = state is TrunkState.Idle or TrunkState.Closed && !CanCollect;
        if (rests)
            TapMark_TapMark.Tick(dt, Renderer_SpriteRenderer);
        if (rests && Game.player.IsResting && IsTouched() && TapMark_TapMark.IsMeant)
        {
            TapMark_TapMark.NoteTap();
            var body = Game.TEXT(CarriesLoot ? "ui_trunk_full" : "ui_trunk_info");
            UI.labelOverlay?.ShowInfoThing(Game.TEXT("ui_char_full_name_12"), body, UI.WorldToUI(Transform.Position).Vec2());
        }
        if (
            state == TrunkState.Idle
            && !CutSceneManager.cutSceneActiveOrSuspended
            && Vector2.Distance(Position, Game.player.Position) < Game.Def.trunkDefs.trunkOpenDistance
            && CanCollect
        )
            Open();
    }

    /// <summary>Finds that are in the bags already need no room. Without the trunk they would come back after they are sold.</summary>
    static bool CanCollect =>
        Game.currentStats?.collectedLoot.Exists(drop =>
            drop is GearInstance or ChestInst && (!PlayerManager.IsCarried(drop) || PlayerManager.HasEnoughRoomForNewGear(1))
        ) == true;

    static bool CarriesLoot => Game.currentStats?.collectedLoot.Exists(drop => drop is GearInstance or ChestInst) == true;

    void Open()
    {
        state = TrunkState.Opening;
        PlayThen(ANIM_OPEN, ChestOpened, true);
    }

    void ChestOpened()
    {
        Renderer_OrvAnimator.onFinished = null;
        state = TrunkState.CanRecieveItems;
        OnTrunkOpen?.Invoke(this);
        Front_SpriteRenderer.Object.SetActive(true);
        Front_OrvAnimator.PlayAnimationName(ANIM_IDLE, true);
        Game.player.OnNearbyTrunkOpen(this);
    }

    /// <summary>Called when an item has dropped into the chest. One that arrives during the swallowing animation is included in it.</summary>
    public void ItemEntered()
    {
        if (state != TrunkState.CanRecieveItems || Renderer_OrvAnimator is { IsPlaying: true, CurrentAnimationKey: ANIM_ITEM_ENTER })
            return;
        Renderer_OrvAnimator.PlayAnimationName(ANIM_ITEM_ENTER, true);
        Front_OrvAnimator.PlayAnimationName(ANIM_ITEM_ENTER, true);
    }

    public void Close()
    {
        state = TrunkState.Closed;
        Front_OrvAnimator.PlayAnimationName(ANIM_IDLE, true);
        PlayThen(ANIM_CLOSE, ShowTrimly);
    }

    /// <summary>The trunk rests when its current animation has finished.</summary>
    public void PlayIdleAfter() => Renderer_OrvAnimator.onFinished = PlayIdle;

    void PlayIdle()
    {
        Renderer_OrvAnimator.onFinished = null;
        Renderer_OrvAnimator.PlayAnimationName(ANIM_IDLE);
    }

    /// <summary>Trimly tells the player how much loot has been stored.</summary>
    void ShowTrimly()
    {
        PlayIdle();
        // What the bags had no room for is collected when the hero has sold something.
        if (CarriesLoot)
            state = TrunkState.Idle;
        Game.CreateUpFadeLabel(
            Transform.Position,
            Game.TEXT("ui_trunk_secured_total").Replace("{VALUE}", totalSecured.ToCommaString()),
            UIInGameLabelType.Block
        );
        Audio.PlaySound(SoundFXType.OutpostTrimlyAppear);
        TrimlyIcon_T.Object.SetActive(true);
        TrimlyIcon_SpriteRenderer.Color = Color.White;
        Game.SetSortOrderDepending(TrimlyIcon_SpriteRenderer, Transform, -1);
        TrimlyIcon_OrvAnimator.onFinished = () => TrimlyIcon_T.Object.SetActive(false);
        TrimlyIcon_OrvAnimator.Play();
        var rise = Utils.TweenRoutines.Move(
            place => TrimlyIcon_T.LocalPosition = place,
            new Vector3(0, TRIMLY_YOFFSET_START, 0),
            new Vector3(0, TRIMLY_YOFFSET_END, 0),
            TrimlyIcon_OrvAnimator.CurrentClipTotalTime,
            Game.Def.curves.hugeOverShoot
        );
        Routines.Start(rise, Object);
        Routines.Start(Utils.TweenRoutines.Fade(TrimlyIcon_SpriteRenderer, 1, 0, TRIMLY_FADE_DURATION, null, TRIMLY_FADE_DELAY), Object);
    }
}
