namespace Emberway;

/// <summary>Opening and closing. A single coroutine does both, so that they can't interfere with each other.</summary>
public abstract partial class UIBase
{
    readonly List<Routine> motions = [];
    Routine? life;
    IDisposable? pause;

    public void Open()
    {
        OpenSound();
        if (Object.ActiveInTree)
            Live(OpenCR());
    }

    /// <summary>Closes the view; further calls do nothing. A view that is still opening reverses from its current position.</summary>
    public void Close()
    {
        if (state is State.TransOut or State.NotActive)
            return;
        canClick = false;
        CloseSound();
        if (Object.ActiveInTree)
            Live(CloseCR());
    }

    /// <summary>Closes the view behind a full-screen transition.</summary>
    public void FancyClose() => CmpTransition.Spawn(4, onBlackIn: Close);

    void Live(IEnumerator steps)
    {
        life?.Stop();
        foreach (var motion in motions)
            motion.Stop();
        motions.Clear();
        life = Game.StartCR(steps);
    }

    IEnumerator OpenCR()
    {
        state = State.TransIn;
        yield return TransInCR();
        state = State.Active;
    }

    IEnumerator CloseCR()
    {
        state = State.TransOut;
        yield return TransOutCR();
        GoOn();
        Cleanup();
        state = State.NotActive;
        UI.HandBackTaps(this);
    }

    /// <summary>The opening animation. The view is active when it has ended.</summary>
    protected virtual IEnumerator TransInCR()
    {
        yield return null;
    }

    /// <summary>The closing animation. It starts from wherever an interrupted opening has stopped.</summary>
    protected virtual IEnumerator TransOutCR()
    {
        yield return null;
    }

    /// <summary>Runs a motion alongside the transition; it is stopped when the view reverses.</summary>
    protected Routine StartMotion(IEnumerator steps)
    {
        var motion = Game.StartCR(steps);
        motions.Add(motion);
        return motion;
    }

    /// <summary>Pauses the run until the view has closed.</summary>
    protected void HoldRun() => pause ??= Game.Pause(subType.ToString());

    /// <summary>Resumes the run before the view has closed.</summary>
    protected void GoOn()
    {
        pause?.Dispose();
        pause = null;
    }
}
