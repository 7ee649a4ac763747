using System.Collections;
using Emberway.Engine;

namespace Emberway.Tests.Engine;

public sealed class RoutineTests : IDisposable
{
    readonly List<string> seen = [];

    public void Dispose() => EngineState.Reset();

    static void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            Routines.Advance(Clock.StepLength);
    }

    [Fact]
    public void A_routine_starts_immediately_and_each_yield_takes_one_step()
    {
        Routines.Start(Counting());
        Assert.Equal(["0"], seen);
        Steps(2);
        Assert.Equal(["0", "1", "2"], seen);

        IEnumerator Counting()
        {
            for (var i = 0; ; i++)
            {
                seen.Add(i.ToString());
                yield return null;
            }
        }
    }

    [Fact]
    public void A_routine_may_stop_itself_and_start_others()
    {
        var owner = new SceneObject("Boss");
        Routines.Start(First(), owner);
        Steps(5);
        Assert.Equal(["asks", "second begins", "still finishes its step", "second goes on"], seen);

        IEnumerator First()
        {
            yield return null;
            seen.Add("asks");
            Routines.StopAll(owner);
            Routines.Start(Second(), owner);
            seen.Add("still finishes its step");
            yield return null;
            seen.Add("never");
        }

        IEnumerator Second()
        {
            seen.Add("second begins");
            yield return null;
            seen.Add("second goes on");
        }
    }

    [Fact]
    public void A_routine_wait_lasts_its_exact_time_and_can_be_paused()
    {
        var playing = true;
        Routines.Start(Timed("plain", Wait.Seconds(0.5f)));
        Routines.Start(Timed("paused", Wait.SecondsWhile(0.5f, () => playing)));
        Steps(10);
        playing = false;
        Steps(19);
        Assert.Empty(seen);
        Steps(1);
        Assert.Equal(["plain"], seen);
        playing = true;
        Steps(19);
        Assert.Equal(["plain"], seen);
        Steps(1);
        Assert.Equal(["plain", "paused"], seen);

        IEnumerator Timed(string name, Wait wait)
        {
            yield return wait;
            seen.Add(name);
        }
    }

    [Fact]
    public void A_parent_routine_continues_in_the_step_in_which_its_child_ends()
    {
        Routines.Start(Parent());
        Steps(1);
        Assert.Equal(["child", "after child"], seen);
        Steps(1);
        Assert.Equal(["child", "after child", "after empty"], seen);

        IEnumerator Parent()
        {
            yield return Child();
            seen.Add("after child");
            yield return Empty();
            seen.Add("after empty");
        }

        IEnumerator Child()
        {
            yield return null;
            seen.Add("child");
        }

        IEnumerator Empty()
        {
            yield break;
        }
    }

    [Fact]
    public void A_routine_that_fails_or_loses_its_owner_does_not_stop_others()
    {
        var owner = new SceneObject("Owner");
        Routines.Start(Forever("owned"), owner);
        Routines.Start(Forever("run"), null, RoutineScope.Run);
        Routines.Start(Forever("app"));
        Routines.Start(Failing());
        Steps(1);
        Assert.Equal(3, Routines.Count);
        owner.SetActive(false);
        Routines.StopScope(RoutineScope.Run);
        seen.Clear();
        Steps(1);
        Assert.Equal(["app"], seen);
        Assert.False(Routines.Start(Forever("refused"), owner).Running);

        IEnumerator Forever(string name)
        {
            while (true)
            {
                seen.Add(name);
                yield return null;
            }
        }

        IEnumerator Failing()
        {
            yield return null;
            throw new InvalidOperationException("on purpose");
        }
    }
}
