using System.Collections;
using Emberway.Engine;

namespace Emberway.Tests.Foundation;

public sealed class WaitTests : FoundationTest
{
    readonly List<float> counted = [];
    int steps;

    int StepsUntilDone(Wait wait)
    {
        var routine = Routines.Start(Waiting(wait));
        for (steps = 0; routine.Running && steps < 1000; steps++)
            Steps(1);
        return steps;
    }

    static IEnumerator Waiting(Wait wait)
    {
        yield return wait;
    }

    [Fact]
    public void A_conditional_wait_counts_only_steps_on_which_its_condition_holds()
    {
        Game.state = GameState.Playing;
        Assert.Equal(29, StepsUntilDone(new WaitUntil(0.5f, Game.NotPaused)));
        Assert.Equal(1, StepsUntilDone(new WaitUntil(0, () => false)));
        Game.state = GameState.Paused;
        Assert.Equal(40, StepsUntilDone(new WaitUntil(0.5f, () =>
                {
                    if (steps == 10)
                        Game.state = GameState.Playing;
                    return Game.NotPaused();
                })));
    }

    [Fact]
    public void The_action_of_a_wait_runs_once_for_each_counted_step()
    {
        StepsUntilDone(new WaitAndDo(0.1f, null, counted.Add));
        Assert.Equal(Enumerable.Repeat(Clock.StepLength, 6), counted);
    }
}
