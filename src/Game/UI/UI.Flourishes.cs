/*
 * Spawns short effects on and around widgets: confetti, coins, smoke and taps. The counting
 * methods all end in ShootFromBelow, which fires its shots at once from random points, while
 * ShowFireworkLine spreads them evenly and schedules each with Game.DelayedFunction. Smoke and
 * taps are parented to labelOverlay and are left out while there is none.
 */
namespace Emberway;

/// <summary>Small rewards and flourishes around widgets.</summary>
public static partial class UI
{
    const string TapClips = "Animations/Effects/tap_effects/tap_";
    const int TapDepth = 1000;
    const int PoofDepth = 1000;
    const float PoofTime = 0.2f;

    /// <summary>Balls that burst into paper, from the widget's lower edge.</summary>
    public static void ShowFireworks(UIWidget widget, int count) => ShootFromBelow(widget, count, CmpUIAnim.ShootConfettiBall);

    public static void ShowCoinCount(UIWidget widget, int count) => ShootFromBelow(widget, count, CmpUIAnim.ShootCoin);

    /// <summary>A coin for each piece of gold, up to what looks well.</summary>
    public static void ShowCoins(UIWidget widget, int sellCost) => ShowCoinCount(widget, Math.Min(sellCost, Game.Def.maxMiniCoins));

    /// <summary>
    /// With the limiter, a count above Game.Def.maxMiniCoins is cut to it; without it, each piece
    /// gets its own shot.
    /// </summary>
    public static void ShowCurrency(CurrencyType currency, UIWidget widget, int count, bool useLimiter) =>
        ShowCount(currency, widget, useLimiter ? Math.Min(count, Game.Def.maxMiniCoins) : count, CmpUIAnim.ShootCurrency);

    /// <summary>
    /// Without a shootFunc nothing is shown.
    /// </summary>
    public static void ShowCount(CurrencyType currency, UIWidget widget, int count, Action<CurrencyType, Vector2>? shootFunc)
    {
        if (shootFunc is not null)
            ShootFromBelow(widget, count, place => shootFunc(currency, place));
    }

    /// <summary>
    /// X is random between the widget's sides and Y is its lower edge. A count of zero or less
    /// shoots nothing.
    /// </summary>
    static void ShootFromBelow(UIWidget widget, int count, Action<Vector2> shoot)
    {
        var bounds = widget.GetWorldBounds();
        for (var i = 0; i < count; i++)
            shoot(new Vector2(Rng.Range(bounds.Min.X, bounds.Max.X), bounds.Min.Y));
    }

    /// <param name="boundsMult">How much wider than the widget the line is.</param>
    public static void ShowFireworkLine(UIWidget widget, int count, float shootDelay, bool goRight, Action<Vector2>? alternativeShootFunc = null, float boundsMult = 1)
    {
        var bounds = widget.GetWorldBounds();
        // The factor applies to the extents as a whole, so it changes the height as well as the
        // width.
        ShowFireworkLine(bounds with { Extents = bounds.Extents * boundsMult }, count, shootDelay, goRight, null, alternativeShootFunc);
    }

    /// <summary>One after another along the lower edge, at even distances.</summary>
    /// <param name="onFinished">Called after the last one's delay.</param>
    public static void ShowFireworkLine(Bounds bounds, int count, float shootDelay, bool goRight, Action? onFinished, Action<Vector2>? alternativeShootFunc = null)
    {
        var shoot = alternativeShootFunc ?? CmpUIAnim.ShootConfettiBall;
        for (var i = 0; i < count; i++)
        {
            var cell = goRight ? i : count - 1 - i;
            // Half a cell is added so that each shot stands in the middle of its share. With Min.X
            // 0, width 10 and count 5, the places are 1, 3, 5, 7 and 9; going left, 9 comes first.
            var place = new Vector2(bounds.Min.X + bounds.Size.X * (cell + 0.5f) / count, bounds.Min.Y);
            Game.DelayedFunction(() => shoot(place), i * shootDelay);
        }
        // With three shots 0.1 seconds apart, the last is due at 0.2 and this at 0.3. With none it
        // is still called, with a delay of zero.
        if (onFinished is not null)
            Game.DelayedFunction(onFinished, Math.Max(count, 0) * shootDelay);
    }

    public static void ShowAnimationAt(Transform parent, Vector3 worldPos, UIAnimationType type, int depth)
    {
        if (CmpParticle.Spawn(parent, depth) is not { } particle)
            return;
        particle.PlayAnimation(type);
        particle.transform.Position = worldPos;
    }

    /// <summary>The picture goes up in smoke.</summary>
    public static IEnumerator PoofSpriteCR(UISprite sprite)
    {
        if (labelOverlay is { } overlay)
            ShowAnimationAt(overlay.Transform, sprite.Transform.Position, UIAnimationType.TrashPoof, PoofDepth);
        // The picture stays while the smoke starts, and is cleared after this wait even if there
        // was no overlay to show smoke on.
        yield return Wait.Seconds(PoofTime);
        sprite.Sprite = "";
    }

    /// <summary>Under every finger that has just touched the picture.</summary>
    static void TickTapFX()
    {
        if (!Game.gameSettings.enableTapFX)
            return;
        for (var i = 0; i < Input.Touches.Count; i++)
        {
            // Only the Began phase counts, so a finger that is held or dragged doesn't leave a
            // trail.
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
}
