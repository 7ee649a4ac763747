namespace Emberway;

/// <summary>Plays the numbered frames of the sprite on the same object: "fire_0", "fire_1" ...</summary>
public sealed class SceneFrames : UIMotion
{
    public string frames = "";
    public int count = 1;

    /// <summary>Frames per second.</summary>
    public float speed = 10;

    /// <summary>Plays the frames once and stops at the last one.</summary>
    public bool once;

    /// <summary>Seconds before the animation starts; used to vary a row of equal objects.</summary>
    public float delay;

    float time;

    protected override void OnEnable()
    {
        base.OnEnable();
        time = -delay;
        Show();
    }

    protected override void Advance(float dt)
    {
        time += dt;
        Show();
    }

    void Show()
    {
        var frame = (int)(MathF.Max(time, 0) * speed);
        if (Object.Get<UISprite>() is { } sprite)
            sprite.Sprite = $"{frames}_{(once ? Math.Min(frame, count - 1) : frame % count)}";
    }
}
