namespace Emberway;

/// <summary>Lets the sprite beside it run through its numbered frames: "fire_0", "fire_1" ...</summary>
public sealed class SceneFrames : UIMotion
{
    public string frames = "";
    public int count = 1;

    /// <summary>Frames a second.</summary>
    public float speed = 10;

    /// <summary>Runs through them once and stays at the last.</summary>
    public bool once;

    /// <summary>Seconds before it begins; brings variety into a row of equal things.</summary>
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
