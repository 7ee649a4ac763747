using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Scrolls the content of its clipped panel: by dragging (<see cref="UIDragScrollView"/>), with the wheel, with a scroll bar, and with momentum after
/// a drag. Distances are in the panel's pixels. It must be on the panel's object.
/// </summary>
public sealed partial class UIScrollView : UIMotion, IWheelScrolled
{
    /// <summary>The fraction of its speed that a scrolling list loses each second.</summary>
    const float Friction = 5;
    const float SpringBack = 12;
    const float SlowestGlide = 6;
    const float WheelStep = 24;

    /// <summary>Seconds within which a short movement still belongs to the click of a mouse that hurries on.</summary>
    const float HastyClick = 0.25f;

    bool settling;

    /// <summary>True when the finger has stopped a spring.</summary>
    bool interrupted;
    bool boundsKnown;
    Rect bounds;
    Vector2 thrown;
    int restingSteps;
    float notches;

    internal bool IsDragged { get; private set; }

    public UIMovement Movement { get; set; }

    /// <summary>The content keeps moving when it is released.</summary>
    public bool Momentum { get; set; } = true;

    /// <summary>The content can be pulled beyond its ends, and springs back.</summary>
    public bool Elastic { get; set; } = true;

    public event Action? DragStarted;

    public event Action? DragFinished;

    /// <summary>A click that moves the content counts as a drag, however quick it is. For lists where a click pays.</summary>
    public bool ClicksOnlyAtRest { get; set; }

    /// <summary>True while a movement of the finger may still turn out to be a hasty click.</summary>
    internal bool MayBeClicked => !ClicksOnlyAtRest && UIPointer.MayClick && UIPointer.HeldFor < HastyClick;

    /// <summary>Centres a child after each drag.</summary>
    public IUICentering? Centering { get; set; }

    /// <summary>Returns the size of the content; without it, the size is measured from the widgets.</summary>
    public Func<Rect>? ContentSource { get; set; }

    public UIPanel Panel => Object.Get<UIPanel>() ?? throw new InvalidOperationException($"{Name}: a scroll view needs a panel beside it");

    public bool MovesX => Movement != UIMovement.Vertical;

    public bool MovesY => Movement != UIMovement.Horizontal;

    /// <summary>How far the content would still move by itself.</summary>
    public Vector2 Coast => thrown / Friction;

    /// <summary>The area that can be scrolled to, in the panel's own pixels.</summary>
    public Rect ContentBounds
    {
        get
        {
            if (!boundsKnown || ContentSource is not null)
                bounds = ContentSource?.Invoke() ?? UIBounds.Relative(Transform);
            boundsKnown = true;
            return bounds;
        }
    }

    /// <summary>Called when the content has changed, so that it is measured again when needed. Grids and new widgets call it themselves.</summary>
    public void ForgetBounds() => boundsKnown = false;

    public void MoveBy(Vector2 distance)
    {
        distance = new Vector2(MovesX ? distance.X : 0, MovesY ? distance.Y : 0);
        if (distance == Vector2.Zero)
            return;
        Slide(distance);
        ShowOnBars();
    }

    /// <summary>Moves the panel one way and its clip area the other, whatever <see cref="Movement"/> is set to.</summary>
    void Slide(Vector2 distance)
    {
        var scale = Transform.LocalScale;
        Transform.LocalPosition += new Vector3(distance.X * scale.X, distance.Y * scale.Y, 0);
        Panel.ClipOffset -= distance;
    }

    /// <summary>Scrolls back to the first row.</summary>
    public void ResetPosition()
    {
        Stop();
        ForgetBounds();
        var (seen, content) = (Panel.ClipArea, ContentBounds);
        MoveBy(new Vector2(seen.X - content.X, seen.Top - content.Top));
        ShowOnBars();
    }

    /// <summary>Scrolls to the last row, for text that grows.</summary>
    public void ShowEnd()
    {
        ForgetBounds();
        Position = Vector2.One;
        ShowOnBars();
    }

    /// <summary>Moves the content back inside its limits, at once or smoothly. Returns true when it was outside.</summary>
    public bool Restrict(bool instant = true)
    {
        var excess = Excess();
        if (excess == Vector2.Zero)
            return false;
        if (instant)
            MoveBy(excess);
        else
            settling = true;
        return true;
    }

    /// <summary>The correction that keeps the content within its limits. Content smaller than the window stays at its upper left.</summary>
    Vector2 Excess()
    {
        var (seen, content) = (Panel.ClipArea, ContentBounds);
        var x = content.Width <= seen.Width ? seen.X - content.X : Math.Clamp(0, seen.Right - content.Right, seen.X - content.X);
        var y = content.Height <= seen.Height ? seen.Top - content.Top : Math.Clamp(0, seen.Top - content.Top, seen.Y - content.Y);
        return new Vector2(MovesX ? x : 0, MovesY ? y : 0);
    }

    /// <summary>Stops all automatic movement.</summary>
    public void Stop()
    {
        thrown = Vector2.Zero;
        settling = false;
        Object.Get<UISpringPanel>()?.Stop();
    }

    internal void Press()
    {
        interrupted = Object.Get<UISpringPanel>() is { Moving: true };
        Stop();
        ForgetBounds();
    }

    /// <summary>A tap that stopped the content between two children lets it move on; after a drag, <see cref="DragEnds"/> does.</summary>
    internal void LetGo()
    {
        if (interrupted && !IsDragged)
            Centering?.Recenter();
        interrupted = false;
    }

    /// <summary>True when the finger has moved far enough for a drag in a direction in which the content can be moved.</summary>
    internal bool Follows(Vector2 drag) => !Fits && new Vector2(MovesX ? drag.X : 0, MovesY ? drag.Y : 0).Length() > UICamera.Current?.DragThreshold;

    /// <summary>True when everything in the list can be seen at once. The content then stays where it is.</summary>
    bool Fits
    {
        get
        {
            var (seen, content) = (Panel.ClipArea, ContentBounds);
            return MovesX != MovesY && (MovesX ? content.Width <= seen.Width : content.Height <= seen.Height);
        }
    }

    internal void DragBegins()
    {
        IsDragged = true;
        thrown = Vector2.Zero;
        DragStarted?.Invoke();
    }

    internal void Drag(Vector2 distance)
    {
        var before = Excess();
        if (before.X != 0)
            distance.X /= 2;
        if (before.Y != 0)
            distance.Y /= 2;
        MoveBy(distance);
        if (!Elastic)
            Restrict();
        thrown = Vector2.Lerp(thrown, distance / Clock.StepLength, 0.5f);
        restingSteps = 0;
    }

    internal void DragEnds()
    {
        if (!IsDragged)
            return;
        IsDragged = false;
        // When the finger rests before the release, or has only clicked, the content doesn't keep moving.
        if (!Momentum || restingSteps > 3 || MayBeClicked)
            thrown = Vector2.Zero;
        settling = true;
        Centering?.Recenter();
        DragFinished?.Invoke();
    }

    public void Wheel(float amount)
    {
        ForgetBounds();
        if (Fits)
            return;
        if (Movement == UIMovement.Horizontal && Centering is { } pages)
        {
            TurnPages(pages, amount);
            return;
        }
        Stop();
        MoveBy(Movement == UIMovement.Horizontal ? new Vector2(amount * WheelStep, 0) : new Vector2(0, -amount * WheelStep));
        Restrict();
        Centering?.Recenter();
    }

    /// <summary>Turns one page for each notch. Touchpads send small parts of a notch, which are added up.</summary>
    void TurnPages(IUICentering pages, float amount)
    {
        notches += amount;
        if (MathF.Abs(notches) < 1)
            return;
        pages.Turn(-Math.Sign(notches));
        notches = 0;
    }

    protected override void Advance(float dt)
    {
        if (!boundsKnown)
            ShowOnBars();
        if (IsDragged)
        {
            restingSteps++;
            return;
        }
        if (!settling)
            return;
        var excess = Excess();
        if (excess != Vector2.Zero)
        {
            thrown *= MathF.Exp(-4 * Friction * dt);
            MoveBy(excess.LengthSquared() < 0.1f ? excess : excess * (1 - MathF.Exp(-SpringBack * dt)));
        }
        if (thrown.LengthSquared() > SlowestGlide * SlowestGlide)
        {
            MoveBy(thrown * dt);
            thrown *= MathF.Exp(-Friction * dt);
            if (!Elastic && Restrict())
                thrown = Vector2.Zero;
            return;
        }
        thrown = Vector2.Zero;
        if (excess != Vector2.Zero)
            return;
        settling = false;
        RestOnPixels();
    }

    void RestOnPixels()
    {
        var offset = Panel.ClipOffset;
        MoveBy(new Vector2(offset.X - MathF.Round(offset.X), offset.Y - MathF.Round(offset.Y)));
    }
}
