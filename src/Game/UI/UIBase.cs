namespace Emberway;

/// <summary>
/// The base of every screen, sub-screen and popup. The screen manager makes a view once, drives it through the operations below
/// and ticks it; it is never destroyed, only switched off. Fields that are called like parts of the template, such as
/// <c>Title_OrvLabel</c>, are filled before <see cref="OnMade"/>.
/// </summary>
public abstract partial class UIBase : Component
{
    readonly List<Collider2D> quieted = [];

    public UIType type;
    public UISubType subType;
    public State state;

    /// <summary>Off from the moment the view is told to close.</summary>
    public bool canClick = true;

    public UIPanel panel = null!;

    /// <summary>It is the view that the player's clicks and keys are meant for.</summary>
    public bool hasFocus;

    public bool noSounds;

    /// <summary>Where the view rests.</summary>
    public Vector3 mainPosition;

    public bool inTrans => state is State.TransIn or State.TransOut;

    /// <summary>
    /// For buttons: nothing answers while any view opens or closes. A popup only asks itself, since some views wait for popups while they close.
    /// </summary>
    public bool CanClick() => canClick && !(type == UIType.Popup ? inTrans : UI.TransitionInProgress());

    /// <summary>Escape was pressed and is meant for this view. True once a press, for one view.</summary>
    protected bool BackPressed() => hasFocus && state == State.Active && UIBackKey.UsePress();

    /// <summary>Who plays by keys turns pages with them too.</summary>
    /// <param name="wasRead">The key of the weapon counts only then: it may still be hammered from a fight.</param>
    protected bool OnwardPressed(bool wasRead) =>
        hasFocus && state == State.Active && (Input.WasPressed(Key.Space) || Input.WasPressed(Key.Enter) || wasRead && Input.WasPressed(Key.D));

    protected sealed override void OnCreate()
    {
        UIComponents.Bind(this, Object);
        OnMade();
    }

    /// <summary>Once, when the view has been made.</summary>
    protected virtual void OnMade() { }

    /// <summary>Takes what the view is opened with.</summary>
    public virtual void SetContent(UIRequest request) { }

    /// <summary>Called at each opening, after <see cref="SetContent"/>.</summary>
    public virtual void Init()
    {
        panel ??= Object.GetOrAdd<UIPanel>();
        FindEventParent();
        mainPosition = Vector3.Zero;
        Transform.LocalPosition = mainPosition;
        canClick = true;
    }

    /// <summary>For views that lie over others of their layer.</summary>
    public virtual void SetAlternateSortOrder() { }

    /// <summary>For views that leave room for the hub's bars; see <see cref="OffsetTopAndBottomAnchors"/>.</summary>
    public virtual void SetTopAndBottomAnchors() { }

    public virtual void Tick(float dt)
    {
        if (!showingCmpEvent && cmpEvents.Count > 0)
            ShowEvent();
    }

    /// <summary>Prepares what would be seen to load at the first opening.</summary>
    public virtual void Preload() { }

    /// <summary>Called when the view has closed: gives back what it has taken from pools.</summary>
    public virtual void Cleanup()
    {
        cmpEvent?.Destroy();
        cmpEvent = null;
        showingCmpEvent = false;
    }

    /// <summary>A view without colliders has no focus to gain or to lose.</summary>
    public virtual void SetFocus(bool focus)
    {
        if (focus == hasFocus || Object.GetInChildren<Collider2D>(true) is null)
            return;
        hasFocus = focus;
        EnableColliders(focus);
    }

    /// <summary>Quiets every collider of the view, and wakes those that were quieted. One that was off by itself stays off.</summary>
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

    public virtual void LocalizationChanged(LocalizedLanguage newLanguage) => OrvLabel.RefreshAll(Object);

    /// <summary>Whether the world beneath this screen takes taps.</summary>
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
