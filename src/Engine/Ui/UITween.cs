namespace Emberway.Engine;

/// <summary>
/// Leads a value of its object from one end to the other. It begins when it is switched on and switches itself off at the end;
/// one that repeats runs until it is switched off.
/// </summary>
public abstract class UITween : UIMotion
{
    /// <summary>Sums of sixtieths miss a round number by a little; no way may last a step longer for it.</summary>
    const float Hair = 1e-4f;

    float amount;
    float waited;
    bool reverse;
    bool returning;

    protected bool Leaving => reverse;

    /// <summary>Seconds from one end to the other.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Seconds before it begins.</summary>
    public float Delay { get; set; }

    public UITweenRepeat Repeat { get; set; }

    /// <summary>Shapes the way over the time from 0 to 1 and may leave these bounds; none, or one without keys, is a straight line.</summary>
    public Curve? Curve { get; set; }

    public event Action? Finished;

    public void PlayForward() => Play(false);

    public void PlayReverse() => Play(true);

    void Play(bool back)
    {
        reverse = back;
        Enabled = true;
    }

    /// <summary>Back to where the way that it now goes begins.</summary>
    public void ResetToBeginning()
    {
        waited = 0;
        returning = false;
        amount = reverse ? 1 : 0;
        Show();
    }

    void Show() => Apply(Curve is { Length: > 0 } curve ? curve.Evaluate(amount) : amount);

    /// <param name="way">0 at the beginning, 1 at the end, beyond them where the curve says so.</param>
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
