namespace Emberway;

/// <summary>Sparkles, colours and rows of pictures.</summary>
public static partial class UIToolkitExtensions
{
    const int SparkleDepth = 20;

    /// <summary>Glints here and there over the widget, one after another.</summary>
    /// <param name="max">Never quite reached, unless it equals the least.</param>
    public static void Sparkle(this UIWidget widget, int min, int max, float spawnDelay, Transform? alternateParent = null)
    {
        var bounds = widget.GetWorldBounds();
        var count = Rng.Range(min, max);
        for (var i = 0; i < count; i++)
            Game.DelayedFunction(() => Glint(bounds, alternateParent), i * spawnDelay);
    }

    static void Glint(Bounds bounds, Transform? alternateParent)
    {
        if ((alternateParent.OrNone() ?? UI.labelOverlay?.Transform) is not { } parent || CmpParticle.Spawn(parent, SparkleDepth) is not { } glint)
            return;
        glint.PlayRandomAnimation(ScreenBattleOver.glintAnimations);
        glint.transform.Position = new Vector3(bounds.RandomPointWithinBounds(), 0);
    }

    public static void SetColorOnAll(this UIWidget widget, Color color) => widget.Transform.SetColorOnAll(color);

    /// <summary>Every widget on the object and below it, those that are switched off included.</summary>
    public static void SetColorOnAll(this Transform transform, Color color)
    {
        foreach (var widget in transform.Object.GetAllInChildren<UIWidget>())
            widget.Color = color;
    }

    /// <summary>A picture a cell. What the grid holds already is used again; the rest waits switched off.</summary>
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

    /// <summary>Lets the letters leave the way they came, and hides the label when the last one has gone.</summary>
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
}
