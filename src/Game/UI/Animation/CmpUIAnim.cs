using Emberway.Utils;

namespace Emberway;

/// <summary>A short animation above the whole interface: it follows an object, falls like a thrown coin, or moves along an arc.</summary>
public sealed class CmpUIAnim : OrvCmp
{
    public const string CMP_NAME = "CmpUIAnim";

    static readonly List<CmpUIAnim> currentAnims = [];

    UISprite Renderer_UISprite = null!;
    UIOrvAnimator Renderer_UIOrvAnimator = null!;
    Transform? followTransform;
    Vector2 followOffset;
    FlyingUIThing? flyingUIThing;
    bool useFlyingUIThing;
    BezierPathFollow? bezierPathFollow;

    public UISprite Sprite => Renderer_UISprite;

    public UIOrvAnimator Animator => Renderer_UIOrvAnimator;

    /// <summary>Returns null when there is no clip.</summary>
    /// <param name="position">The position in the interface's world.</param>
    /// <param name="followTransform">The object that the animation follows, at its current offset.</param>
    /// <param name="playLoop">When false, the animation disappears at the end of its clip.</param>
    public static CmpUIAnim? Spawn(
        Transform parent,
        Vector3 position,
        UIOrvAnimClip? clip,
        int order,
        float speed = 1,
        float scale = 1,
        Transform? followTransform = null,
        bool playLoop = false
    )
    {
        if (clip is null || UIComponents.ObjFromTemplate<CmpUIAnim>(CMP_NAME, parent) is not { } anim)
            return null;
        anim.Begin(position, order, scale, followTransform);
        if (playLoop)
            anim.PlayLoopAnim(clip, speed);
        else
            anim.PlayOneShotAnim(clip, speed);
        currentAnims.Add(anim);
        return anim;
    }

    void Begin(Vector3 position, int order, float scale, Transform? follow)
    {
        bezierPathFollow = null;
        useFlyingUIThing = Animator.reverse = false;
        (Sprite.Depth, Sprite.Color) = (order, Color.White);
        followTransform = follow;
        followOffset = follow is null ? default : position.Vec2() - follow.Position.Vec2();
        transform.LocalScale = new Vector3(scale, scale, 1);
        transform.Position = position;
    }

    public void PlayLoopAnim(UIOrvAnimClip clip, float speed = 1) => Animator.PlayLoopAnim(clip, speed);

    public void PlayOneShotAnim(UIOrvAnimClip clip, float speed = 1) => Animator.PlayOneShotAnim(clip, speed, Destroy);

    public void MakeFlying(FlyingUIThingData flyingData, Action? onDeath)
    {
        useFlyingUIThing = true;
        flyingUIThing ??= new FlyingUIThing(transform);
        flyingUIThing.Init(flyingData, onDeath);
    }

    public void FollowBezierPath(BezierPathFollow path) => bezierPathFollow = path;

    public override void Destroy()
    {
        base.Destroy();
        currentAnims.Remove(this);
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    /// <summary>Moves all animations. One that arrives leaves the list, and may create new ones.</summary>
    public static void Tick(float dt)
    {
        for (var i = 0; i < currentAnims.Count; )
        {
            var anim = currentAnims[i];
            anim.Move(dt);
            if (i < currentAnims.Count && currentAnims[i] == anim)
                i++;
        }
    }

    void Move(float dt)
    {
        if (followTransform.Exists())
            transform.Position = new Vector3(followTransform.Position.Vec2() + followOffset, 0);
        else if (useFlyingUIThing)
            flyingUIThing!.Tick(dt);
        else
            bezierPathFollow?.FollowBezierPath(dt);
    }

    [StaticReset]
    internal static void ResetStatics() => currentAnims.Clear();

    // Flying icons. All are drawn above the whole interface; positions are in the interface's world.

    const string Clips = "UI/UIAnimClips/";
    const string TapClips = "Animations/Effects/tap_effects/";
    const int BurstDepth = 1000;
    const int FlightDepth = 10000;

    static UIOrvAnimClip? Clip(string path) => Game.LoadRes<UIOrvAnimClip>(path);

    static UIOrvAnimClip? CurrencyClip(CurrencyType type) =>
        type switch
        {
            CurrencyType.Gold => Clip(Clips + "mini_coin"),
            CurrencyType.Gem => Clip(Clips + "mini_gem"),
            CurrencyType.Energy => Clip(Clips + "icon_energy"),
            CurrencyType.Gift => Clip(Clips + "mini_gift"),
            CurrencyType.Seed => Clip(Clips + "mini_seed"),
            _ => null,
        };

    static UIOrvAnimClip? ChestClip(ICollectable chest) =>
        chest switch
        {
            MysteryChestInst { chestType: MysteryChestType.SuperMystery } => Clip(Clips + "super_mystery_chest"),
            MysteryChestInst => Clip(Clips + "mystery_chest"),
            ProgressChestInst { ChestDef: { } def } => Clip($"{Clips}chest_{def.id}"),
            _ => null,
        };

    public static void ShowStarBurst(Vector2 position, Transform? follow = null)
    {
        if (UI.labelOverlay is { } overlay)
            Spawn(overlay.Transform, new Vector3(position, 0), Clip("UI/UIAnimClips/ui_upgrade_icon_burst"), BurstDepth, followTransform: follow);
    }

    /// <summary>
    /// An icon flies to its counter, which jumps a little. Gold, gems and energy fly to the top bar when it is visible; gifts and seeds fly to the
    /// given position.
    /// </summary>
    /// <param name="onComplete">Called when the icon has arrived.</param>
    public static void MakeCurrencyCollectBurst(CurrencyType currencyType, Vector2 startPos, Action? onComplete = null, Transform? endTransform = null)
    {
        var target = currencyType switch
        {
            CurrencyType.Gold => CmpTopInfo.instance?.Gold_T,
            CurrencyType.Gem => CmpTopInfo.instance?.Gems_T,
            CurrencyType.Energy => CmpTopInfo.instance?.Energy_T,
            _ => endTransform,
        };
        if (!target.Exists() || CurrencyClip(currencyType) is not { } clip)
            return;
        var settings = Game.Def.uiSettings;
        var start = new Vector3(startPos.RandomXYOffset(new Vector2(settings.currencyCollectStaringOffset)), 0);
        target.LocalScale = Vector3.One;
        MoveClipAlongBezierCurve(clip, start, target.Position with { Z = 0 }, settings.currencyCollectSpeed, () =>
        {
            onComplete?.Invoke();
            if (target.Exists())
                TweenRoutines.Pop(target);
        });
    }

    /// <param name="onComplete">Called when the chest has arrived, or at once when there is no picture of it.</param>
    public static void FlyChest(ICollectable chest, Vector3 startPos, Vector3 endPos, Action onComplete)
    {
        if (MoveClipAlongBezierCurve(ChestClip(chest), startPos, endPos, Game.Def.uiSettings.currencyCollectSpeed, onComplete) is null)
            onComplete();
    }

    /// <summary>Moves a clip along an arc that bends towards the right side of the screen.</summary>
    public static CmpUIAnim? MoveClipAlongBezierCurve(
        UIOrvAnimClip? clip,
        Vector3 startPos,
        Vector3 endPos,
        float speed,
        Action? onComplete = null,
        float scale = 1
    )
    {
        if (UI.labelOverlay is not { } overlay || Spawn(overlay.Transform, startPos, clip, FlightDepth, scale: scale, playLoop: true) is not { } anim)
            return null;
        var (start, end) = (startPos.Vec2(), endPos.Vec2());
        var way = start == end ? Vector2.Zero : Vector2.Normalize(end - start);
        var aside = new Vector2(way.Y, -way.X) * (way.Y < 0 ? -1 : 1);
        var path = new BezierPathFollow
        {
            onBezierPathFinished = () =>
            {
                anim.Destroy();
                onComplete?.Invoke();
            },
        };
        path.SetFollowBezier(
            new BezierPathData
            {
                transform = anim.transform,
                speed = speed,
                startPosition = start,
                controlPoint = (start + end) / 2 + aside * UI.CurrentSettings!.currencyCollectMidPointOffset,
                endPosition = end,
                apexSpeedMod = 1,
            }
        );
        anim.FollowBezierPath(path);
        return anim;
    }

    public static void ShootCoin(Vector2 position) => ShootCurrency(CurrencyType.Gold, position);

    /// <summary>An icon that jumps up and falls off the screen.</summary>
    public static void ShootCurrency(CurrencyType type, Vector2 position) => Shoot(CurrencyClip(type), position, Game.Def.miniCoinFlyData);

    public static void ShootWallPebble(Vector2 position) => Shoot(Clip(Clips + "wall_pebble"), position, Game.Def.wallPebbleFlyData);

    public static void ShootConfettiBall(Vector2 position)
    {
        var colour = Rng.Range(0, 3);
        ShootBall("confetti_ball_idle_" + colour, "confetti_ball_death_" + colour, position);
    }

    public static void ShootSnowBall(Vector2 position) => ShootBall("confetti_snow_ball_idle", "confetti_snow_ball_death", position);

    public static void ShootSeedBall(Vector2 position) => ShootBall("confetti_seed_ball_idle", "confetti_seed_ball_death", position);

    /// <summary>A ball that bursts in the air while it keeps flying.</summary>
    static void ShootBall(string idle, string death, Vector2 position)
    {
        if (Shoot(Clip(TapClips + idle), position, Game.Def.confettiData.flyingData) is { } ball && Clip(TapClips + death) is { } burst)
            ball.flyingUIThing!.onDeath = () => ball.PlayOneShotAnim(burst);
    }

    static CmpUIAnim? Shoot(UIOrvAnimClip? clip, Vector2 position, FlyingUIThingData data)
    {
        if (UI.labelOverlay is not { } overlay || Spawn(overlay.Transform, new Vector3(position, 0), clip, FlightDepth, playLoop: true) is not { } anim)
            return null;
        anim.MakeFlying(data, anim.Destroy);
        return anim;
    }
}
