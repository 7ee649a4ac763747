using System.Numerics;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>Finds his way between the runs: reads what comes up, puts it away, and sets out again.</summary>
public sealed class Walker(Session session)
{
    const float Glance = 0.6f;
    const float Patience = 120;

    /// <summary>What leads on, best first. A window without any of them is left by Escape.</summary>
    static readonly string[] onwards =
        ["SkipButton", "TapButton", "NextButton", "ContinueButton", "Continue", "Okay", "Ok", "OkayButton", "Collect", "CollectButton", "Claim", "Close", "CloseButton", "BG"];

    static bool IsAtHome => Game.state == GameState.Idle && UI.IsInScreenGame() && !UI.TransitionInProgress() && !UI.IsShowingPopup() && UI.activeSubscreen.OrNone() is null
        && !CmpTransition.IsActive && !UIPointer.Blocked && UI.ScreenRequests.Count + UI.SubScreenRequests.Count + UI.PopupRequests.Count == 0;

    /// <summary>From wherever he is, until the hub lies open before him. False when he doesn't get there.</summary>
    public bool GoHome()
    {
        for (var waited = 0f; waited < Patience; waited += Glance)
        {
            session.Seconds(Glance);
            if (IsAtHome && StaysSo())
                return true;
            if (Eyes.View is { state: UIBase.State.Active } view && view.subType is not (UISubType.ScreenGame or UISubType.ScreenHUD) || ScreenHUD.instance.OrNone() is { showingReviveUI: true })
                Answer();
        }
        return false;
    }

    bool StaysSo()
    {
        session.Seconds(Glance);
        return IsAtHome;
    }

    void Answer()
    {
        var seen = Eyes.Buttons();
        if (onwards.Select(name => seen.Find(button => button.Object.Name == name)).FirstOrDefault(button => button is not null) is { } way)
            session.Hand.Tap(way.Object);
        else
            session.Hand.Press(Key.Escape);
    }

    /// <summary>To the area where his marker stands. False when nothing came of it.</summary>
    public bool SetOut()
    {
        if (Eyes.Button("BattleTab") is { } tab && UI.activeScreen is not null)
            session.Hand.Tap(tab.Object);
        session.Seconds(1);
        if (Scene.Find("CmpNodeSelection")?.Transform.Parent?.Object is not { } node)
            return false;
        session.Hand.Tap(node);
        return session.Until(() => Game.state == GameState.Playing && UI.IsInHud() && !Game.startingGame, 20);
    }
}
