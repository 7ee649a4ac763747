namespace Emberway.Engine;

/// <summary>What moves in the interface by itself: tweens, springs, lists that glide on. It goes on while the game is paused.</summary>
public abstract class UIMotion : Component
{
    static readonly UISteppedList<UIMotion> moving = new();

    protected override void OnEnable() => moving.Add(this);

    protected override void OnDisable() => moving.Remove(this);

    /// <summary>Called once a step while switched on.</summary>
    protected abstract void Advance(float dt);

    /// <summary>Called once a step, when everybody else has had a say: moves, then lets anchored edges follow.</summary>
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
