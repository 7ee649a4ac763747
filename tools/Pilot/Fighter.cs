using System.Numerics;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>Plays a run with one finger: the right half of the picture swings and gathers strength, the left half guards, buttons are buttons.</summary>
public sealed class Fighter(Session session, Skill skill)
{
    const int LongestCharge = 110;
    const float LongestRun = 900;
    const float ReadingTime = 1.5f;

    static readonly Vector2 swingPlace = new(52, 20);
    static readonly Vector2 guardPlace = new(-52, 20);

    readonly Hand hand = session.Hand;
    readonly Random luck = new(7);
    readonly Buttons buttons = new();

    float rest;
    int charged;
    int knownBlow;
    bool guards;
    float seen;

    /// <summary>Until the hero has fallen for good, has come to the end of his road, or nothing goes on any more.</summary>
    public RunReport Run()
    {
        var report = new RunReport();
        for (var time = 0f; time < LongestRun; time += Clock.StepLength)
        {
            if (report.Watch() is { } end)
            {
                hand.Lift();
                return report.Close(end);
            }
            Act();
            hand.Step();
        }
        return report.Close(RunEnd.Stuck);
    }

    void Act()
    {
        rest -= Clock.StepLength;
        if (hand.IsDown)
        {
            if (charged > 0 && (--charged == 0 || Sight.SomebodyInReach || Sight.ComingBlow() != 0 && skill.Guards > 0))
                LetGo();
            return;
        }
        if (ReadsTip() || Game.state != GameState.Playing || !Game.playerCanUseInput || rest > 0 || Guards() || Drinks() || PressesButton())
            return;
        if (Sight.SomebodyInReach || Sight.SomethingInTheWay)
            Swing();
        else if (skill.Charges && Sight.SeesAnybody)
            Charge();
    }

    /// <summary>Taps where the finger points, or anywhere.</summary>
    bool ReadsTip()
    {
        if (UI.activePopup is not { state: UIBase.State.Active } popup)
            return false;
        if (rest > 0)
            return true;
        rest = ReadingTime;
        hand.Touch(popup.Object.GetAllInChildren<OrvButton>(false).Find(button => button.sprite is { IsVisible: true }) is { } button ? Buttons.Place(button.Object) : Vector2.Zero);
        return true;
    }

    void LetGo()
    {
        charged = 0;
        hand.Lift();
        rest = skill.Pause;
    }

    void Swing()
    {
        hand.Touch(swingPlace);
        rest = skill.Pause;
    }

    void Charge()
    {
        hand.Touch(swingPlace, true);
        charged = LongestCharge;
    }

    /// <summary>He decides about each blow once, and answers after his reaction.</summary>
    bool Guards()
    {
        var blow = Sight.ComingBlow();
        if (blow != knownBlow)
            (knownBlow, seen, guards) = (blow, 0, blow != 0 && luck.NextSingle() < skill.Guards);
        seen += Clock.StepLength;
        if (!guards || seen < skill.Reaction)
            return false;
        guards = false;
        hand.Touch(guardPlace);
        rest = skill.Pause;
        return true;
    }

    bool Drinks() => skill.HealsAt > 0 && Sight.Health < skill.HealsAt && Press(buttons.Potion);

    bool PressesButton() => skill.UsesButtons && Sight.SomebodyInReach && Press(buttons.Ready);

    bool Press(SceneObject? button)
    {
        if (button is null)
            return false;
        hand.Touch(Buttons.Place(button));
        rest = skill.Pause + skill.Reaction;
        return true;
    }
}
