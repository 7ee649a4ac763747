namespace Emberway;

/// <summary>What happens in a step, in its order. World objects have no update of their own.</summary>
public sealed partial class Game
{
    const int MostFaults = 300;

    int faults;

    /// <summary>A fault costs the rest of its step and no more, unless it comes again and again.</summary>
    public void Tick(float time)
    {
        if (startFault is not null && !loadComplete && (state != GameState.Loading || !ScreenLoad.instance.Exists()))
            throw startFault;
        try
        {
            Step(time);
            faults = 0;
        }
        catch (Exception fault) when (++faults < MostFaults)
        {
            if (faults == 1)
                Log.Error("A step failed", fault);
        }
    }

    void Step(float time)
    {
        Routines.Frozen = OrvADS.IsShowingAd;
        if (OrvADS.IsShowingAd)
        {
            OrvADS.TickShown(time);
            return;
        }
        dt = time;
        UI.Tick(dt);
        LoadNextRes();
        TickLogin();
        UIOrvAnimator.UpdateActiveAnimators(dt);
        if (state == GameState.Loading)
            return;
        TickAlways();
        TickTickables();
        TickState();
        CheckScreenSize();
    }

    public void LateTick(float time)
    {
        if (OrvADS.IsShowingAd)
            return;
        if (state == GameState.Playing)
            UpdateGenEffects(dt);
        if (focus == GameFocus.AdventureMode)
            PlayerManager.SaveGranted();
    }

    static void TickAlways()
    {
        CmpTopInfo.instance?.Tick(dt);
        Audio.Tick(dt);
        UIAnimationManager.Tick(dt);
        CmpUIAnim.Tick(dt);
        BattleTriggers.Tick(dt);
        PopupNewThing.TickNewThings(dt);
        UpdatePaletteAnims(dt);
        UpdateClickables(dt);
        UpdateClickWarps(dt);
        OrvADS.Tick(dt);
    }

    /// <summary>Backwards, so that a dead one can go and a new one waits for the next step.</summary>
    internal static void TickTickables()
    {
        for (var i = tickables.Count - 1; i >= 0; i--)
        {
            var item = tickables[i];
            if (!item.IsDead())
            {
                item.Tick(dt);
                continue;
            }
            item.Kill();
            tickables.Remove(item);
        }
    }

    /// <summary>By the state as it is now: what came before may have changed it.</summary>
    static void TickState()
    {
        switch (state)
        {
            case GameState.Loading:
                OrvAnimator.UpdateActiveAnimators(dt);
                break;
            case GameState.Idle:
                TickIdle();
                break;
            case GameState.Playing or GameState.Quitting:
                TickRun();
                break;
            case GameState.Paused:
                TickPaused();
                break;
            case GameState.CreditsRoll:
                TickCreditsRoll();
                break;
            case GameState.Cutscene:
                TickCutscene();
                break;
            case GameState.ViewingTownNode:
                TickTownNode();
                break;
        }
    }
}
