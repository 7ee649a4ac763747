using System.Numerics;

namespace Emberway.Pilot;

/// <summary>Reads and closes whatever is shown to the player: the story, dialogues, tips, gifts, results.</summary>
public sealed class Reader(Session session)
{
    /// <summary>Seconds between two looks at the screen.</summary>
    public const float Glance = 0.5f;

    const float LongestHold = 6;

    /// <summary>Buttons that lead on, the best first. A window without any of them is closed with Escape.</summary>
    static readonly string[] onwards = ["NextButton", "CmpDialogButton", "ContinueButton", "Continue", "Okay", "Ok", "OkButton", "Close", "Leave"];

    /// <summary>Looks once at the screen, and taps at most once.</summary>
    /// <param name="settled">Returns true when the expected situation has come by itself, so that nothing has to be closed.</param>
    public void Answer(Func<bool>? settled = null)
    {
        session.Hand.Lift();
        session.Wait(Glance);
        if (settled?.Invoke() == true || Eyes.View is not { state: UIBase.State.Active } view)
            return;
        if (Eyes.Button("ClickArea") is { } shown)
            session.Hand.Tap(shown);
        else if (view is ScreenHUD hud)
            AnswerOnRoad(hud);
        else if (view is PopupTip)
            FollowTip();
        else if (view is SubScreenItemTransfer)
            new LootSeller(session).Decide();
        else if (view is ScreenShop)
            new Customer(session).Trade();
        else if (view is SubScreenRuzado)
            new Customer(session).Barter();
        else if (view is PopupConfirm && UI.IsInHud() && Game.player.OnSpecialNode && Eyes.Button("Yes") is { } through)
            session.Hand.Tap(through);
        else if (view is SubScreenMiniEntrance && Eyes.Button(session.Luck.Next(2) == 0 ? "Ready" : "Leave") is { } choice)
            session.Hand.Tap(choice);
        else if (view is ScreenTownView)
            return; // A visitor leaves the town at will.
        else if (view is PopupGemsAdOrLeave && Eyes.Button("QuitButton") is { } home)
            session.Hand.Tap(home);
        else if (Eyes.Button(onwards) is { } way)
            session.Hand.Tap(way);
        else if (view is PopupStory or PopupDialog)
            session.Wait(Glance);
        else if (view is not (ScreenGame or ScreenLoad))
            session.Hand.Escape();
    }

    /// <summary>Ends a pause, and declines a paid revive.</summary>
    void AnswerOnRoad(ScreenHUD hud)
    {
        if (Eyes.Button(hud.showingReviveUI && !Game.IsPaused() ? "SkipButton" : "Ok") is { } answer)
            session.Hand.Tap(answer);
    }

    /// <summary>Follows the tip's finger, without skipping the tip.</summary>
    void FollowTip()
    {
        if (Eyes.Button("NextButton", "TapButton") is not { } button)
            return;
        if (button.Name == "TapButton" && PopupTip.TeachesToCharge)
            HoldOn(Eyes.Place(button));
        else
            session.Hand.Tap(button);
    }

    void HoldOn(Vector2 place)
    {
        session.Hand.Hold(place);
        session.Until(() => !PopupTip.TeachesToCharge, LongestHold);
        session.Hand.Lift();
    }
}
