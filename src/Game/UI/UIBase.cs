namespace Emberway;

/// <summary>
/// The base of every screen, sub-screen and popup. The screen manager creates a view once, controls it through the methods below and ticks it; views
/// are never destroyed, only deactivated. Fields that are named like parts of the template, such as <c>Title_OrvLabel</c>, are assigned before <see
/// cref="OnMade"/>.
/// </summary>
public abstract partial class UIBase : Component
{
    const float FingerTip = 1e-4f;

    readonly List<Collider2D> quieted = [];

    public UIType type;
    public UISubType subType;
    public State state;

    /// <summary>False as soon as the view is told to close.</summary>
    public bool canClick = true;

    public UIPanel panel = null!;

    /// <summary>True for the view that receives the player's clicks and keys.</summary>
    public bool hasFocus;

    public bool noSounds;

    /// <summary>The view's resting position.</summary>
    public Vector3 mainPosition;

    public bool inTrans => state is State.TransIn or State.TransOut;

    /// <summary>
    /// Checked by buttons: false while any view opens or closes. A popup only checks itself, since some views wait for popups while they close.
    /// </summary>
    public bool CanClick() => canClick && !(type == UIType.Popup ? inTrans : UI.TransitionInProgress());

    /// <summary>True when Escape was pressed for this view. Each press is reported once, to one view; an open info bubble takes it first.</summary>
    protected bool BackPressed() => hasFocus && state == State.Active && UIBackKey.UsePress() && !UI.DismissInfo();

    /// <summary>Seconds until a player who is fighting has noticed a new view. Earlier presses are meant for the fight.</summary>
    const float ReactionTime = 0.7f;

    static readonly Key[] onwardKeys = [Key.D, Key.Space, Key.Enter];

    float openFor;
    int openings;

    /// <summary>True for a view that covers a run, but not for one over a merchant's stall.</summary>
    protected static bool CoversRun => Game.focus != GameFocus.MainMenu && !UI.IsScreenActive(UISubType.ScreenShop);

    /// <summary>True while keys and held fingers are probably still meant for the fight that the view has interrupted.</summary>
    protected bool IsUnnoticed => CoversRun && openFor < ReactionTime;

    /// <summary>True for a button that may appear in a fight and costs something when it is clicked by accident.</summary>
    protected internal virtual bool InterruptsFight(OrvButton button) => CoversRun && !button.answersAtOnce && button != OnlyButton;

    /// <summary>True when the player turns the page with a key. The run doesn't see the key's press, whether it turns the page or not.</summary>
    /// <param name="wasRead">The attack key only counts when this is true: the player may still be pressing it from a fight.</param>
    protected bool OnwardPressed(bool wasRead)
    {
        var pressed = false;
        foreach (var key in hasFocus ? onwardKeys : [])
        {
            if (!Input.WasPressed(key))
                continue;
            Input.Use(key);
            pressed |= state == State.Active && !IsUnnoticed && (wasRead || key != Key.D);
        }
        return pressed;
    }

    /// <summary>The button of a card that can only be closed: D, Space and Enter press it. Null when the view offers a choice or a purchase.</summary>
    protected virtual OrvButton? OnlyButton => null;

    /// <summary>
    /// The rows of a list are the same to a player who taps on, a second question isn't. Cards that can only be closed are the same among themselves, and
    /// in the hub they close at each tap. There, windows are also left one after another.
    /// </summary>
    public object? MeaningOf(OrvButton button)
    {
        if (button == OnlyButton)
            return CoversRun ? nameof(OnlyButton) : null;
        return button.Name == "Close" && !CoversRun ? button.Name : (this, openings, button.Name, button.meaning);
    }

    protected sealed override void OnCreate()
    {
        UIComponents.Bind(this, Object);
        OnMade();
    }

    /// <summary>Called once, when the view has been created.</summary>
    protected virtual void OnMade() { }

    /// <summary>Receives the request with which the view is opened.</summary>
    public virtual void SetContent(UIRequest request) { }

    /// <summary>Called at each opening, after <see cref="SetContent"/>.</summary>
    public virtual void Init()
    {
        panel ??= Object.GetOrAdd<UIPanel>();
        FindEventParent();
        mainPosition = Vector3.Zero;
        Transform.LocalPosition = mainPosition;
        (canClick, openFor) = (true, 0);
        openings++;
    }

    /// <summary>Overridden by views that lie above others of their layer.</summary>
    public virtual void SetAlternateSortOrder() { }

    /// <summary>Overridden by views that leave space for the hub's bars; see <see cref="OffsetTopAndBottomAnchors"/>.</summary>
    public virtual void SetTopAndBottomAnchors() { }

    public virtual void Tick(float dt)
    {
        if (state == State.Active)
            openFor += dt;
        if (!showingCmpEvent && cmpEvents.Count > 0)
            ShowEvent();
        if (OnlyButton is { Object.ActiveInTree: true } only && OnwardPressed(wasRead: true))
            only.RunButtonCode();
    }

    /// <summary>Prepares in advance whatever would cause a visible delay at the first opening.</summary>
    public virtual void Preload() { }

    /// <summary>Called when the view has closed: returns pooled objects, which must react again wherever they are used next.</summary>
    public virtual void Cleanup()
    {
        EnableColliders(true);
        cmpEvent?.Destroy();
        cmpEvent = null;
        showingCmpEvent = false;
    }

    /// <summary>Views without colliders can't gain or lose focus.</summary>
    public virtual void SetFocus(bool focus)
    {
        if (focus == hasFocus || Object.GetInChildren<Collider2D>(true) is null)
            return;
        hasFocus = focus;
        EnableColliders(focus);
    }

    /// <summary>Disables all colliders of the view, or enables those that were disabled this way. Colliders that were already off stay off.</summary>
    public void EnableColliders(bool enabled)
    {
        if (enabled)
        {
            foreach (var collider in quieted)
                collider.Enabled = true;
            quieted.Clear();
            return;
        }
        foreach (var collider in Object.GetAllInChildren<Collider2D>())
        {
            if (!collider.Enabled)
                continue;
            collider.Enabled = false;
            quieted.Add(collider);
        }
    }

    /// <summary>True when a part of the view would take a tap at that position if no other view lay over it.</summary>
    public bool IsCoveredAt(Vector3 place)
    {
        foreach (var collider in quieted)
        {
            if (collider.Exists() && collider.Object.ActiveInTree && collider.OverlapsCircle(place.Vec2(), FingerTip))
                return true;
        }
        return false;
    }

    public virtual void LocalizationChanged(LocalizedLanguage newLanguage) => OrvLabel.RefreshAll(Object);

    /// <summary>Whether the world behind this screen reacts to taps.</summary>
    public virtual bool SceneCanBeClicked() => true;

    protected virtual void OpenSound()
    {
        if (!noSounds && type == UIType.Popup)
            Audio.PlaySound(SoundFXType.UiPopupAppear);
    }

    protected virtual void CloseSound()
    {
        if (!noSounds)
            Audio.PlaySound(SoundFXType.UiClose);
    }

    public enum State
    {
        Active = 0,
        NotActive = 1,
        TransIn = 2,
        TransOut = 3,
    }
}
