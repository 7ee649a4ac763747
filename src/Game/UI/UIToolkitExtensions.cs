namespace Emberway;

/// <summary>Small helpers for widgets, in addition to those of the toolkit: keeping them inside the screen.</summary>
public static class UIToolkitExtensions
{
    public static Bounds GetWorldBounds(this UIWidget widget) => widget.Corners.Bounds;

    public static void ClampWithinCamBounds(this UIWidget widget, float paddingX, float paddingY)
    {
        widget.ClampWithinCamXBounds(paddingX);
        widget.ClampWithinCamYBounds(paddingY);
    }

    /// <summary>
    /// Moves a widget that extends beyond the screen back inside, with the padding. The widget's pivot is assumed to be its centre.
    /// </summary>
    public static void ClampWithinCamXBounds(this UIWidget widget, float padding)
    {
        var (own, picture) = (widget.GetWorldBounds(), UI.CamBounds());
        widget.Transform.Position = widget.Transform.Position with
        {
            X = Inside(widget.Transform.Position.X, own.Min.X, own.Max.X, picture.Min.X, picture.Max.X, padding),
        };
    }

    public static void ClampWithinCamYBounds(this UIWidget widget, float padding)
    {
        var (own, picture) = (widget.GetWorldBounds(), UI.CamBounds());
        widget.Transform.Position = widget.Transform.Position with
        {
            Y = Inside(widget.Transform.Position.Y, own.Min.Y, own.Max.Y, picture.Min.Y, picture.Max.Y, padding),
        };
    }

    static float Inside(float place, float low, float high, float from, float to, float padding)
    {
        var half = (high - low) / 2;
        return low < from ? from + half + padding
            : high > to ? to - half - padding
            : place;
    }

    // Sparkles, colours and rows of icons.

    const int SparkleDepth = 20;

    /// <summary>Shows glints at random places of the widget, one after another.</summary>
    /// <param name="max">Exclusive, unless it equals the minimum.</param>
    public static void Sparkle(this UIWidget widget, int min, int max, float spawnDelay, Transform? alternateParent = null)
    {
        var bounds = widget.GetWorldBounds();
        var count = Rng.Range(min, max);
        for (var i = 0; i < count; i++)
            Game.DelayedFunction(() => Glint(bounds, alternateParent), i * spawnDelay);
    }

    static void Glint(Bounds bounds, Transform? alternateParent)
    {
        if ((alternateParent.OrNone() ?? UI.labelOverlay?.Transform) is not { } parent)
            return;
        var kind = ScreenBattleOver.glintAnimations[ScreenBattleOver.glintAnimations.RandomIndex()];
        UI.ShowAnimationAt(parent, new Vector3(bounds.RandomPointWithinBounds(), 0), kind, SparkleDepth);
    }

    public static void SetColorOnAll(this UIWidget widget, Color color) => widget.Transform.SetColorOnAll(color);

    /// <summary>Colours every widget on the object and its children, including inactive ones.</summary>
    public static void SetColorOnAll(this Transform transform, Color color)
    {
        foreach (var widget in transform.Object.GetAllInChildren<UIWidget>())
            widget.Color = color;
    }

    /// <summary>Shows one sprite in each cell. Existing sprites of the grid are reused; surplus ones are deactivated.</summary>
    public static void PopulateWithSprites(this UIGrid grid, SpriteSet atlas, string[] spriteNames, int depth)
    {
        grid.HideInactive = true;
        grid.Object.SetActive(true);
        var count = grid.Transform.ChildCount;
        for (var i = 0; i < Math.Max(count, spriteNames.Length); i++)
        {
            var item = i < count ? grid.Transform.GetChild(i).Object : new SceneObject($"{spriteNames[i]}_{i}", grid.Transform);
            item.SetActive(i < spriteNames.Length);
            if (i >= spriteNames.Length)
                continue;
            var sprite = item.GetOrAdd<UISprite>();
            (sprite.Sprite, sprite.Atlas) = ("", atlas);
            (sprite.Sprite, sprite.Depth) = (spriteNames[i], depth);
            sprite.MakePixelPerfect();
        }
        grid.Reposition();
    }

    /// <summary>Plays the letter animation backwards, and hides the label when the last letter has gone.</summary>
    public static IEnumerator RunLetterTweenCR(this TweenLetters letterTween)
    {
        var finished = false;
        void Finish() => finished = true;
        letterTween.Finished += Finish;
        letterTween.PlayReverse();
        letterTween.ResetToBeginning();
        while (!finished)
            yield return null;
        letterTween.Finished -= Finish;
        letterTween.Object.SetActive(false);
    }

    // Scrolling without an animation.

    /// <summary>Scrolls the list to the item. The offset moves the item away from the list's middle.</summary>
    public static void InstaCenterOn(this UIScrollView scrollView, Transform transform, float yOffset = 0)
    {
        if (scrollView.VerticalBar is not { } bar)
            return;
        var content = scrollView.ContentBounds;
        var (low, high) = (
            scrollView.Transform.TransformPoint(new(content.X, content.Y, 0)).Y,
            scrollView.Transform.TransformPoint(new(content.X, content.Top, 0)).Y
        );
        var y = transform.Position.Y;
        y += y > (low + high) / 2 ? yOffset : -yOffset;
        bar.Value = high > low ? 1 - Math.Clamp((y - low) / (high - low), 0, 1) : 0;
    }

    /// <summary>Moves a world position to the middle of the clipped panel.</summary>
    /// <param name="clampWithinBounds">Doesn't scroll beyond the content.</param>
    public static void InstaCenterOnPanel(
        this UIPanel panel,
        Vector3 Target,
        bool CanMoveH,
        bool CanMoveV,
        Action? OnFinished = null,
        bool clampWithinBounds = false
    )
    {
        if (clampWithinBounds)
        {
            var (window, content) = (panel.Corners.Bounds, UIBounds.Absolute(panel.Transform));
            Target.X = Within(Target.X, content.Min.X + window.Extents.X, content.Max.X - window.Extents.X);
            Target.Y = Within(Target.Y, content.Min.Y + window.Extents.Y, content.Max.Y - window.Extents.Y);
        }
        var away = panel.Transform.InverseTransformPoint(Target).Vec2() - panel.ClipArea.Center;
        away = new Vector2(CanMoveH ? away.X : 0, CanMoveV ? away.Y : 0);
        var scale = panel.Transform.LocalScale;
        panel.Transform.LocalPosition -= new Vector3(away.X * scale.X, away.Y * scale.Y, 0);
        panel.ClipOffset += away;
        OnFinished?.Invoke();
    }

    /// <summary>When the content is smaller than the window, the lower bound is above the upper one.</summary>
    static float Within(float value, float low, float high) =>
        value < low ? low
        : value > high ? high
        : value;
}
