namespace Emberway;

/// <summary>Opening and closing. One routine does either, so that neither can be cut in two by the other.</summary>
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

    /// <summary>Once is enough. A view that is still opening turns round where it is.</summary>
    public void Close()
    {
        if (state is State.TransOut or State.NotActive)
            return;
        canClick = false;
        CloseSound();
        if (Object.ActiveInTree)
            Live(CloseCR());
    }

    /// <summary>Closes behind a wipe of the whole screen.</summary>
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
    }

    /// <summary>How it comes. It is active when this has ended.</summary>
    protected virtual IEnumerator TransInCR()
    {
        yield return null;
    }

    /// <summary>How it goes. It begins wherever an opening may have been cut short.</summary>
    protected virtual IEnumerator TransOutCR()
    {
        yield return null;
    }

    /// <summary>Lets a motion run beside the transition; it ends when the view turns round.</summary>
    protected Routine StartMotion(IEnumerator steps)
    {
        var motion = Game.StartCR(steps);
        motions.Add(motion);
        return motion;
    }

    /// <summary>Holds the run still until the view has closed.</summary>
    protected void HoldRun() => pause ??= Game.Pause(subType.ToString());

    /// <summary>Lets the run go on before that.</summary>
    protected void GoOn()
    {
        pause?.Dispose();
        pause = null;
    }
}
