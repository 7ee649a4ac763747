namespace Emberway;

/// <summary>Makes the widget on the same object sparkle now and then.</summary>
public sealed class Twinkler : UIMotion
{
    public float twinkleTimeMin = 1;
    public float twinkleTimeMax = 3;
    public int twinkleCountMin = 2;
    public int twinkleCountMax = 5;

    /// <summary>Seconds between the glints of one sparkle.</summary>
    public float spawnDelay = 0.05f;

    public float spawnTime;
    public UIWidget? widget;

    protected override void Advance(float dt)
    {
        widget ??= Object.Get<UIWidget>();
        spawnTime -= dt;
        if (spawnTime > 0)
            return;
        spawnTime = Rng.Range(twinkleTimeMin, twinkleTimeMax);
        widget?.Sparkle(twinkleCountMin, twinkleCountMax, spawnDelay, widget.Transform);
    }
}
