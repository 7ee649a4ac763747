namespace Emberway;

/// <summary>Coroutines that move interface elements, also while the game is paused.</summary>
public static partial class UI
{
    /// <summary>The end callback is called even when the target disappears on the way. Without a target at the start nothing happens.</summary>
    public static IEnumerator MoveItLocalCR(Transform? Target, Displacement D, float Duration, Curve? Curve = null, Action? OnFinished = null)
    {
        if (!Target.Exists())
            yield break;
        var from = Target.LocalPosition;
        var to = D.From(from);
        for (var t = 0f; Duration > 0 && Utils.TweenRoutines.Running(t, 1) && Target.Exists(); )
        {
            t += Clock.UnscaledDelta / Duration;
            Target.LocalPosition = from + (to - from) * (Curve?.Evaluate(t) ?? Math.Min(t, 1));
            yield return null;
        }
        if (Target.Exists())
            Target.LocalPosition = to;
        OnFinished?.Invoke();
    }

    /// <summary>Moves an object up and down around its place; one cycle takes four times as long as the speed says.</summary>
    /// <param name="Condition">Checked before each cycle; by default the motion goes on while the object is visible.</param>
    public static IEnumerator HoverItWhileCR(Transform It, float Amount, float Speed, Func<bool>? Condition = null, Action? OnDone = null)
    {
        var (place, quarter) = (It.LocalPosition, 1 / Speed);
        Condition ??= () => It.Exists() && It.Object.ActiveInTree;
        while (It.Exists() && Condition())
        {
            yield return MoveItLocalCR(It, ToOffsetY(-Amount / 2), quarter);
            yield return MoveItLocalCR(It, ToOffsetY(Amount), 2 * quarter);
            yield return MoveItLocalCR(It, ToOffsetY(-Amount / 2), quarter);
        }
        if (It.Exists())
            It.LocalPosition = place;
        OnDone?.Invoke();
    }

    /// <summary>Used for tab icons; <see cref="SetTabSelected(bool, UISprite, Transform, TweenPosition)"/> switches them on and off.</summary>
    public static TweenPosition AddTweenFromTo(SceneObject obj, Vector2 from, Vector2 to, Curve curve)
    {
        var tween = obj.Add<TweenPosition>();
        (tween.From, tween.To, tween.Curve, tween.Repeat) = (new Vector3(from, 0), new Vector3(to, 0), curve, UITweenRepeat.Loop);
        return tween;
    }

    /// <summary>A movement to a position or by an offset. Values that aren't given stay unchanged.</summary>
    public readonly record struct Displacement(float? PositionX = null, float? PositionY = null, float? OffsetX = null, float? OffsetY = null)
    {
        /// <summary>When a position is given, offsets are ignored.</summary>
        public Vector3 From(Vector3 place) =>
            PositionX is not null || PositionY is not null
                ? place with
                {
                    X = PositionX ?? place.X,
                    Y = PositionY ?? place.Y,
                }
                : place with
                {
                    X = place.X + (OffsetX ?? 0),
                    Y = place.Y + (OffsetY ?? 0),
                };
    }

    public static Displacement ToOffset(float x, float y) => new(OffsetX: x, OffsetY: y);

    public static Displacement ToOffset(Vector2 offset) => ToOffset(offset.X, offset.Y);

    public static Displacement ToOffsetX(float x) => new(OffsetX: x);

    public static Displacement ToOffsetY(float y) => new(OffsetY: y);

    public static Displacement ToPosition(float x, float y) => new(x, y);

    public static Displacement ToPosition(Vector2 position) => new(position.X, position.Y);

    public static Displacement ToPositionX(float x) => new(PositionX: x);

    public static Displacement ToPositionY(float y) => new(PositionY: y);

    public static Displacement ToZero() => new(0, 0);

    public static Displacement ToZeroX() => new(PositionX: 0);

    public static Displacement ToZeroY() => new(PositionY: 0);

    // Small reward effects around widgets.

    const string TapClips = "Animations/Effects/tap_effects/tap_";
    const int TapDepth = 1000;
    const int PoofDepth = 1000;
    const float PoofTime = 0.2f;

    /// <summary>Fireworks that rise from the widget's lower edge and burst into confetti.</summary>
    public static void ShowFireworks(UIWidget widget, int count) => ShootFromBelow(widget, count, CmpUIAnim.ShootConfettiBall);

    public static void ShowCoinCount(UIWidget widget, int count) => ShootFromBelow(widget, count, CmpUIAnim.ShootCoin);

    /// <summary>One coin for each piece of gold, up to a maximum.</summary>
    public static void ShowCoins(UIWidget widget, int sellCost) => ShowCoinCount(widget, Math.Min(sellCost, Game.Def.maxMiniCoins));

    public static void ShowCurrency(CurrencyType currency, UIWidget widget, int count, bool useLimiter) =>
        ShowCount(currency, widget, useLimiter ? Math.Min(count, Game.Def.maxMiniCoins) : count, CmpUIAnim.ShootCurrency);

    public static void ShowCount(CurrencyType currency, UIWidget widget, int count, Action<CurrencyType, Vector2>? shootFunc)
    {
        if (shootFunc is not null)
            ShootFromBelow(widget, count, place => shootFunc(currency, place));
    }

    static void ShootFromBelow(UIWidget widget, int count, Action<Vector2> shoot)
    {
        var bounds = widget.GetWorldBounds();
        for (var i = 0; i < count; i++)
            shoot(new Vector2(Rng.Range(bounds.Min.X, bounds.Max.X), bounds.Min.Y));
    }

    /// <param name="boundsMult">The line's width as a multiple of the widget's.</param>
    public static void ShowFireworkLine(
        UIWidget widget,
        int count,
        float shootDelay,
        bool goRight,
        Action<Vector2>? alternativeShootFunc = null,
        float boundsMult = 1
    )
    {
        var bounds = widget.GetWorldBounds();
        ShowFireworkLine(bounds with { Extents = bounds.Extents * boundsMult }, count, shootDelay, goRight, null, alternativeShootFunc);
    }

    /// <summary>Fireworks one after another along the lower edge, evenly spaced.</summary>
    /// <param name="onFinished">Called after the delay of the last firework.</param>
    public static void ShowFireworkLine(
        Bounds bounds,
        int count,
        float shootDelay,
        bool goRight,
        Action? onFinished,
        Action<Vector2>? alternativeShootFunc = null
    )
    {
        var shoot = alternativeShootFunc ?? CmpUIAnim.ShootConfettiBall;
        for (var i = 0; i < count; i++)
        {
            var cell = goRight ? i : count - 1 - i;
            var place = new Vector2(bounds.Min.X + bounds.Size.X * (cell + 0.5f) / count, bounds.Min.Y);
            Game.DelayedFunction(() => shoot(place), i * shootDelay);
        }
        if (onFinished is not null)
            Game.DelayedFunction(onFinished, Math.Max(count, 0) * shootDelay);
    }

    /// <summary>The effects on show, each with the life of its pooled object.</summary>
    static readonly List<(CmpParticle Particle, int Life)> particleAnimations = [];

    public static void ShowAnimationAt(Transform parent, Vector3 worldPos, UIAnimationType type, int depth)
    {
        if (CmpParticle.Spawn(parent, depth) is not { } particle)
            return;
        particle.PlayAnimation(type);
        particle.transform.Position = worldPos;
        particleAnimations.Add((particle, particle.gameObject.Life));
    }

    /// <summary>Ends the effects whose view has closed: otherwise they would play again when it opens the next time.</summary>
    static void EndHiddenAnimations() =>
        particleAnimations.RemoveAll(static effect =>
        {
            var item = effect.Particle.gameObject;
            if (!item.Exists() || item.Life != effect.Life)
                return true;
            if (item.ActiveInTree)
                return false;
            effect.Particle.Destroy();
            return true;
        });

    /// <summary>Makes the sprite disappear in a puff of smoke.</summary>
    public static IEnumerator PoofSpriteCR(UISprite sprite)
    {
        if (labelOverlay is { } overlay)
            ShowAnimationAt(overlay.Transform, sprite.Transform.Position, UIAnimationType.TrashPoof, PoofDepth);
        yield return Wait.Seconds(PoofTime);
        sprite.Sprite = "";
    }

    /// <summary>Shows an effect under every finger that has just touched the screen.</summary>
    static void TickTapFX()
    {
        if (!Game.gameSettings.enableTapFX)
            return;
        for (var i = 0; i < Input.Touches.Count; i++)
        {
            if (Input.Touches[i].Phase == TouchPhase.Began)
                ShowTapFX(camera.ScreenToWorld(Input.Touches[i].Position).Vec2());
        }
    }

    internal static void ShowTapFX(Vector2 place)
    {
        var clip = Game.LoadRes<UIOrvAnimClip>(TapClips + Rng.Range(1, 4));
        if (labelOverlay is { } overlay)
            CmpUIAnim.Spawn(overlay.Transform, new Vector3(place, 0), clip, TapDepth, Game.Def.tapFX.speed, Game.Def.tapFX.scale);
    }

    /// <summary>A screen transition from the settings.</summary>
    /// <param name="index">Below 0 picks a random one; past the end uses the last one.</param>
    public static TransitionDef GetTransition(int index)
    {
        var kinds = currentSettings?.Transitions;
        return kinds.ClampedElement(index < 0 ? kinds.RandomIndex() : index) ?? TransitionDef.Default;
    }
}
