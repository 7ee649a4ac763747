namespace Emberway.Engine;

/// <summary>
/// Animates a value of its object from one end to the other. It starts when it is activated and deactivates itself at the end; a repeating tween runs
/// until it is deactivated.
/// </summary>
public abstract class UITween : UIMotion
{
    /// <summary>Sums of 1/60 differ slightly from round numbers; a tween must not last a step longer because of that.</summary>
    const float Hair = 1e-4f;

    float amount;
    float waited;
    bool reverse;
    bool returning;

    protected bool Leaving => reverse;

    /// <summary>Seconds from one end to the other.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Seconds before the tween starts.</summary>
    public float Delay { get; set; }

    public UITweenRepeat Repeat { get; set; }

    /// <summary>The progress over the time from 0 to 1, which may exceed these bounds; null, or a curve without keys, is linear.</summary>
    public Curve? Curve { get; set; }

    public event Action? Finished;

    public void PlayForward() => Play(false);

    public void PlayReverse() => Play(true);

    void Play(bool back)
    {
        reverse = back;
        Enabled = true;
    }

    /// <summary>Resets the value to the start of the current direction.</summary>
    public void ResetToBeginning()
    {
        waited = 0;
        returning = false;
        amount = reverse ? 1 : 0;
        Show();
    }

    void Show() => Apply(Curve is { Length: > 0 } curve ? curve.Evaluate(amount) : amount);

    /// <param name="way">The progress: 0 at the beginning, 1 at the end; curves may exceed these values.</param>
    protected abstract void Apply(float way);

    protected override void Advance(float dt)
    {
        if (waited < Delay)
        {
            waited += dt;
            return;
        }
        var back = reverse != returning;
        amount += (back ? -dt : dt) / MathF.Max(Duration, 1e-6f);
        if (back ? amount > Hair : amount < 1 - Hair)
        {
            Show();
            return;
        }
        if (Repeat == UITweenRepeat.PingPong)
            returning = !returning;
        var end = back ? 0 : 1;
        amount = Repeat == UITweenRepeat.Loop ? 1 - end : end;
        Show();
        if (Repeat != UITweenRepeat.Once)
            return;
        Enabled = false;
        Finished?.Invoke();
    }
}
