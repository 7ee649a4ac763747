namespace Emberway;

/// <summary>The marks that divide a charging bar into its phases. The sprites are reused when the phases change.</summary>
sealed class SegmentMarks(Transform owner, float rotation)
{
    const int Depth = 36;
    const int Size = 3;

    readonly List<UISprite> bars = [];
    float[] ratios = [1];

    /// <param name="parts">The length of each phase. The last one ends with the bar and has no mark.</param>
    /// <param name="place">Converts a part of the bar, 0 to 1, to a position on it.</param>
    public void Set(float[] parts, Func<float, Vector2> place)
    {
        var total = parts.Sum();
        var count = Math.Max(parts.Length - 1, 0);
        while (bars.Count < count)
            bars.Add(CreateBar());
        ratios = new float[count + 1];
        var end = 0f;
        for (var i = 0; i < bars.Count; i++)
        {
            bars[i].Object.SetActive(i < count);
            if (i >= count)
                continue;
            end += parts[i];
            ratios[i] = end / total;
            bars[i].Transform.LocalPosition = new Vector3(place(ratios[i]), 0);
        }
        ratios[count] = 1;
    }

    UISprite CreateBar()
    {
        var bar = new SceneObject("specialAttackBar", owner);
        bar.Transform.Rotation = rotation;
        var sprite = bar.Add<UISprite>();
        sprite.Sprite = "special_bar";
        sprite.Type = UISpriteType.Tiled;
        sprite.Depth = Depth;
        sprite.Alpha = 0.5f;
        sprite.SetSize(Size, Size);
        return sprite;
    }

    /// <summary>The part of the bar that the completed phases fill.</summary>
    public float Banked(int phaseIndex) => phaseIndex <= 0 ? 0 : ratios[Math.Min(phaseIndex - 1, ratios.Length - 1)];
}
