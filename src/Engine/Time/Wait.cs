namespace Emberway.Engine;

/// <summary>
/// An object that a routine can yield, besides null (the next step), another iterator and a <see cref="Routine"/>. It is polled in the yielding call
/// and once a step from then on; the routine is resumed in the first later step in which it is done.
/// </summary>
public abstract class Wait
{
    /// <param name="dt">0 on the first poll, then the step's length.</param>
    public abstract bool Poll(float dt);

    public static Wait Seconds(float seconds) => new SecondsWait(seconds);

    /// <summary>Counts only the steps in which the predicate returns true.</summary>
    public static Wait SecondsWhile(float seconds, Func<bool> holds) => new SecondsWait(seconds, holds);

    public static Wait Until(Func<bool> holds) => new PredicateWait(holds, true);

    public static Wait While(Func<bool> holds) => new PredicateWait(holds, false);

    sealed class SecondsWait(float seconds, Func<bool>? holds = null) : Wait
    {
        float left = seconds;

        public override bool Poll(float dt)
        {
            if (holds is null || holds())
                left -= dt;
            // Sums of 1/60 differ slightly from round numbers; a wait must not last a step longer because of that.
            return left <= 1e-5f;
        }
    }

    sealed class PredicateWait(Func<bool> holds, bool wanted) : Wait
    {
        public override bool Poll(float dt) => holds() == wanted;
    }
}
