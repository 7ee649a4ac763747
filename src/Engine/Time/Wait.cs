namespace Emberway.Engine;

/// <summary>
/// What a routine may yield besides null (the next step), another iterator and a <see cref="Routine"/>. It is polled in the
/// yielding call and once a step from then on; the routine goes on at the first later step on which it is done.
/// </summary>
public abstract class Wait
{
    /// <param name="dt">0 on the first poll, then the step's length.</param>
    public abstract bool Poll(float dt);

    public static Wait Seconds(float seconds) => new SecondsWait(seconds);

    /// <summary>Counts only the steps on which the predicate holds.</summary>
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
            // Sums of 1/60 miss a round number by a hair; a wait must not last a step longer for it.
            return left <= 1e-5f;
        }
    }

    sealed class PredicateWait(Func<bool> holds, bool wanted) : Wait
    {
        public override bool Poll(float dt) => holds() == wanted;
    }
}
