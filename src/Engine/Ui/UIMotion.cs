namespace Emberway.Engine;

/// <summary>
/// The base of everything in the interface that moves by itself: tweens, springs, scrolling lists. It also runs while the game is paused.
/// </summary>
public abstract class UIMotion : Component
{
    static readonly UISteppedList<UIMotion> moving = new();

    protected override void OnEnable() => moving.Add(this);

    protected override void OnDisable() => moving.Remove(this);

    /// <summary>Called once a step while active.</summary>
    protected abstract void Advance(float dt);

    /// <summary>Called once a step, after all other work: advances the motions, then updates anchored edges.</summary>
    public static void Step(float dt)
    {
        if (Routines.Frozen)
            return;
        moving.Walk(dt, static (motion, time) => motion.Advance(time));
        UIWidget.StepAnchors();
    }

    internal static void Reset()
    {
        moving.Clear();
        UIWidget.ResetAnchors();
    }
}
