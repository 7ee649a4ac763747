namespace Emberway;

/// <summary>The base of obstacles, pickups, breakables and similar objects: a pooled object with one animated sprite.</summary>
public abstract class WorldThing : Component
{
    protected SpriteRenderer Renderer_SpriteRenderer = null!;
    protected PaletteRenderer Renderer_PaletteRenderer = null!;
    protected OrvAnimator Renderer_OrvAnimator = null!;
    protected Transform Renderer_T = null!;
    protected SpriteRenderer Shadow_SpriteRenderer = null!;

    /// <summary>True when the object is finished and can return to its pool.</summary>
    public abstract bool IsGone { get; }

    public Vector2 Position
    {
        get => new(Transform.Position.X, Transform.Position.Y);
        set => Transform.Position = new Vector3(value, Transform.Position.Z);
    }

    public abstract void Tick(float dt);

    public virtual void DeathCleanup() { }

    /// <summary>True when a finger came down on the object in this step and no interface element covers it.</summary>
    protected bool IsTouched()
    {
        if (!UI.sceneStuffCanBeClicked || UIPointer.IsOnInterface || !CameraController.mainCam.Exists() || ScreenHUD.instance.OrNone()?.InCircleWipe == true)
            return false;
        var picture = Renderer_SpriteRenderer.PaintedBounds;
        foreach (var touch in Input.Touches)
        {
            var place = CameraController.mainCam.ScreenToWorld(touch.Position);
            if (touch.Phase == TouchPhase.Began && picture.Contains(place with { Z = picture.Center.Z }))
                return true;
        }
        return false;
    }

    protected void Bind()
    {
        if (Renderer_T is not null)
            return;
        InstaFinderUtils.BindAll(this, Object);
        Renderer_OrvAnimator.onEnterFrame += (_, frame, _) => Tell(frame.enterData.stringValue);
    }

    /// <summary>Receives messages from clips, such as the moment at which a trap strikes.</summary>
    void Tell(string? message)
    {
        if (Game.state == GameState.Playing && !string.IsNullOrEmpty(message))
            Object.SendMessage(message);
    }

    /// <summary>Resets everything that the object's previous use has changed on the sprite, and sets the new clips.</summary>
    protected void ApplyAppearance(string[] keys, OrvAnimationClip?[] clips, Palette? palette, int variation)
    {
        Renderer_SpriteRenderer.Sprite = null;
        Renderer_SpriteRenderer.Color = Color.White;
        Renderer_OrvAnimator.onFinished = null;
        Renderer_OrvAnimator.Stop();
        Renderer_OrvAnimator.ClearClips();
        Renderer_OrvAnimator.AddClipsIfNotNull(keys, clips);
        Renderer_PaletteRenderer.SetPalette(palette, variation);
    }

    /// <summary>Standing objects have a shadow of about their own width; flat ones have none.</summary>
    protected void CastShadow()
    {
        var stands = Renderer_SpriteRenderer.SortingLayer == SortingLayer.Default && Renderer_SpriteRenderer.Sprite is not null;
        Shadow_SpriteRenderer.Sprite = stands ? Shadows.MinBy(shadow => MathF.Abs(shadow.Source.Width - Renderer_SpriteRenderer.Sprite!.Source.Width)) : null;
    }

    static Sprite[] Shadows => Resources.Load<SpriteSet>("Sprites/effects/shadows")?.Sprites ?? [];

    /// <summary>Plays a clip, then calls the next action once.</summary>
    protected void PlayThen(string key, Action next, bool force = false, bool flipX = false)
    {
        Renderer_OrvAnimator.onFinished = next;
        Renderer_OrvAnimator.PlayAnimationName(key, force, 1, flipX);
    }

    protected void SortByHeight(float offset) => Game.SetSortOrderDepending(Renderer_SpriteRenderer, Transform, offset);

    protected bool IsBelowScreen(float margin) => Transform.Position.Y < CameraController.Min.Y - margin;
}
