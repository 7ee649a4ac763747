using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>
/// A hand that points at one element of the interface until the player has touched it. The rest of the screen is dark and blocked. The hand follows a
/// moving target, and disappears when the target does.
/// </summary>
public sealed class UIGuideHand
{
    const string Template = "UI/Parts/GuideHand";
    const float ShieldAlpha = 0.3f;
    const float ShieldTime = 0.1f;

    /// <summary>Seconds that the hand takes to reach its target; with 0 it appears there.</summary>
    const float TravelDuration = 0;

    /// <summary>The shield's size in interface pixels: large enough to cover the screen wherever the hand is.</summary>
    const int ShieldSize = 8192;

    /// <summary>Elements that are wider than this in interface pixels have words on them.</summary>
    const int Wide = 32;

    /// <summary>The fingertip's distance from the edges of a wide element.</summary>
    const int FromEdge = 8;

    /// <summary>The room that the hand needs beside its fingertip.</summary>
    const int HandWidth = 16;

    /// <summary>How far the bright part of the screen reaches beyond the element, in interface pixels.</summary>
    const int Margin = 2;

    /// <summary>The bright part's smallest width and height.</summary>
    const int SmallestLight = 20;

    /// <summary>The width of the frame around the bright part.</summary>
    const int FrameWidth = 2;

    /// <summary>How far beside the target a touch still counts, in interface pixels.</summary>
    const float Near = 6;

    /// <summary>Seconds for which the hand must have pointed before it can be refused: the tap may have been meant for something else.</summary>
    const float Reading = 1;

    /// <summary>Seconds until the skip button appears.</summary>
    const float BeforeSkip = 3;

    /// <summary>The skip button's height in interface pixels from the middle of the screen: above the hub's tabs, or higher when the hand is there.</summary>
    const int SkipHeight = -110;
    const int HigherSkip = 60;

    static readonly Color shieldColor = new(0.05f, 0.01f, 0.08f, 0.75f);

    readonly Transform transform;
    readonly Transform handPlace;
    readonly Vector3 inTheMiddle;
    readonly UITexture shieldBG;
    readonly UISprite frame;
    readonly UIEventListener shield;
    readonly UIOrvAnimator animator;
    readonly CircleCollider2D clickCollider;
    readonly UIPassthrough passthrough;
    readonly OrvButton skip;

    GuideHandState state;
    GuideHandFlags flags;
    Func<Vector3?>? getTargetPos;
    float pointedFor;

    /// <summary>The target costs something: a tap beside it dismisses the hand.</summary>
    public bool canBeRefused;

    /// <summary>True when the player touched the last target.</summary>
    public bool WasFollowed { get; private set; }

    public bool IsActive => state != GuideHandState.Inactive;

    public bool IsMoving => state == GuideHandState.Moving;

    public bool HasReachedTarget => state == GuideHandState.AtTarget;

    public UIGuideHand(Transform parent)
    {
        var hand = Scene.Instantiate(Game.LoadRes<SceneObject>(Template) ?? throw new ContentException(Template, 0, "there is no guiding hand"));
        transform = hand.Transform;
        transform.SetParent(parent, false);
        shieldBG = hand.Find("Background")!.Get<UITexture>()!;
        frame = hand.Find("Frame")!.Get<UISprite>()!;
        SetUpShield();
        LightUp(Vector2.Zero);
        shield = UIEventListener.On(shieldBG.Object);
        shield.Click += TouchedShield;
        handPlace = hand.Find("HandPlace")!.Transform;
        inTheMiddle = handPlace.LocalPosition;
        animator = hand.Find("HandPlace/Hand")!.Get<UIOrvAnimator>()!;
        var area = hand.Find("Background/ClickArea")!;
        clickCollider = area.Get<CircleCollider2D>()!;
        passthrough = area.Add<UIPassthrough>();
        var button = area.Get<OrvButton>()!;
        button.Subscribe(Touched, SoundFXType.None);
        button.hoverCallback = _ =>
        {
            if (flags.HasFlag(GuideHandFlags.EndOnHover))
                Touched();
        };
        skip = hand.Find("SkipButton")!.Get<OrvButton>()!;
        skip.Subscribe(Hide);
        Hide();
    }

    void SetUpShield()
    {
        shieldBG.Size = new Vector2(ShieldSize);
        shieldBG.Color = shieldColor;
        shieldBG.Object.GetOrAdd<BoxCollider2D>().Size = new Vector2(ShieldSize);
    }

    /// <summary>Leaves an element of that size bright. The shield's texture has a hole that is half as wide and half as high as the texture.</summary>
    void LightUp(Vector2 element)
    {
        var light = Vector2.Max(element + new Vector2(2 * Margin), new Vector2(SmallestLight));
        shieldBG.UV = Rect.FromCenter(new Vector2(0.5f), new Vector2(ShieldSize) / (2 * light));
        frame.Size = light + new Vector2(2 * FrameWidth);
    }

    public IEnumerator PointAt(Component? target, GuideHandFlags flags) => PointAt(target?.Transform, null, flags);

    /// <param name="passTarget">The object that receives the touch; null for the target itself.</param>
    public IEnumerator PointAt(Transform? pointTarget, Transform? passTarget, GuideHandFlags flags)
    {
        if (pointTarget is null)
            return Enumerable.Empty<object>().GetEnumerator();
        handPlace.LocalPosition = inTheMiddle + new Vector3(Fingertip(pointTarget), 0);
        LightUp(pointTarget.Object.Get<UIWidget>()?.Size ?? Vector2.Zero);
        return PointAt(() => GetTargetPosition(pointTarget), passTarget ?? pointTarget, flags);
    }

    static Vector3? GetTargetPosition(Transform target) => target.Exists() && target.Object.ActiveInTree ? MiddleOf(target) : null;

    /// <summary>The middle of the element's own picture: a notification dot at its edge doesn't count.</summary>
    static Vector3 MiddleOf(Transform element) =>
        element.Object.Get<UIWidget>() is { Width: > 0, Height: > 0 } own ? own.Corners.Center : UIBounds.Absolute(element).Center;

    /// <summary>
    /// What the finger touches, in interface pixels from the element's middle. On a wide button it is the lower right corner: words and a price stay
    /// readable.
    /// </summary>
    static Vector2 Fingertip(Transform element)
    {
        if (element.Object.Get<UIWidget>() is not { Width: > Wide } wide)
            return Vector2.Zero;
        var room = UI.cachedSize.X / 2 - HandWidth - UI.Main_T.InverseTransformPoint(MiddleOf(element)).X;
        return new Vector2(Math.Min(wide.Width / 2 - FromEdge, room), FromEdge - wide.Height / 2);
    }

    /// <summary>The same place in the interface's world.</summary>
    internal static Vector3 FingerPlace(Transform element) =>
        UI.Main_T.TransformPoint(UI.Main_T.InverseTransformPoint(MiddleOf(element)) + new Vector3(Fingertip(element), 0));

    /// <summary>Ends when the hand has disappeared.</summary>
    public IEnumerator PointAt(Func<Vector3?> getTargetPos, Transform passTarget, GuideHandFlags flags)
    {
        (this.flags, this.getTargetPos, passthrough.target) = (flags, getTargetPos, passTarget);
        var button = passTarget.Object.Get<OrvButton>();
        var actedOnPress = button?.activeOnPress == true;
        button?.activeOnPress = false;
        if (flags.HasFlag(GuideHandFlags.FromCenter))
            transform.LocalPosition = Vector3.Zero;
        Show();
        yield return TweenRoutines.MoveItWorld(transform, getTargetPos, TravelDuration, curve: UI.curves.transIn);
        // The player may have dismissed the hand in the meantime.
        if (IsMoving)
            (state, clickCollider.Enabled) = (GuideHandState.AtTarget, true);
        yield return Wait.While(() => IsActive);
        button.OrNone()?.activeOnPress = actedOnPress;
    }

    void Show()
    {
        (state, clickCollider.Enabled, WasFollowed) = (GuideHandState.Moving, false, false);
        (pointedFor, shield.Enabled) = (0, false);
        skip.Object.SetActive(false);
        transform.SetActive(true);
        animator.PlayLoopAnim(Game.LoadRes<UIOrvAnimClip>("UI/UIAnimClips/hand_tap"));
        var dark = !flags.HasFlag(GuideHandFlags.HideShield);
        shieldBG.Enabled = frame.Enabled = shieldBG.Object.Get<BoxCollider2D>()!.Enabled = dark;
        if (dark)
            Routines.Start(TweenRoutines.Fade(shieldBG, 0, ShieldAlpha, ShieldTime), transform.Object);
    }

    public void Tick()
    {
        if (!IsActive)
            return;
        if (getTargetPos?.Invoke() is not { } place || UIBackKey.UsePress())
            Hide();
        else if (HasReachedTarget)
            transform.Position = place;
        pointedFor += Game.dt;
        // A shield that can't be seen yet would let taps through if it had a function.
        shield.Enabled = pointedFor > ShieldTime;
        if (pointedFor > BeforeSkip && shieldBG.Enabled)
            ShowSkip();
    }

    void ShowSkip()
    {
        var hand = transform.LocalPosition;
        var height = Math.Abs(hand.Y - SkipHeight) < HandWidth ? HigherSkip : SkipHeight;
        skip.Transform.LocalPosition = new Vector3(0, height, 0) - hand;
        skip.Object.SetActive(true);
    }

    /// <summary>Called when the player taps beside the hole. All of the target reacts, not only what the hole shows.</summary>
    void TouchedShield()
    {
        if (!HasReachedTarget)
            return;
        if (passthrough.target.Exists() && IsNear(passthrough.target))
        {
            passthrough.OnClick();
            Touched();
        }
        else if (canBeRefused && pointedFor > Reading)
        {
            Hide();
        }
    }

    static bool IsNear(Transform target)
    {
        var (size, place) = (target.Object.Get<UIWidget>()?.Size ?? Vector2.Zero, UI.Main_T.InverseTransformPoint(MiddleOf(target)).Vec2());
        var distance = Vector2.Abs(UIPointer.LocalPosition - place) - size / 2;
        return Math.Max(distance.X, distance.Y) < Near;
    }

    /// <summary>Called when the player touches the target, which has already received the touch.</summary>
    void Touched()
    {
        if (!HasReachedTarget)
            return;
        WasFollowed = true;
        Hide();
    }

    public void Hide()
    {
        state = GuideHandState.Inactive;
        transform.SetActive(false);
    }
}
