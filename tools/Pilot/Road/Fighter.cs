using System.Numerics;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>Plays a run with one finger: the right half of the screen attacks and charges, the left half guards, and buttons are tapped.</summary>
public sealed class Fighter(Session session, Skill skill)
{
    const float LongestRun = 900;
    const float LongestCharge = 1.8f;

    /// <summary>A monster that sleeps beside the road doesn't come, however long the hero charges, so charging ends after this time.</summary>
    const float LongestStand = 12;
    const float WalksOn = 4;

    /// <summary>Seconds between two looks at the buttons.</summary>
    const float ButtonGlance = 1.5f;

    readonly Hand hand = session.Hand;
    readonly HudButtons buttons = new();
    readonly Wayfarer wayfarer = new(session);
    readonly Gambler gambler = new(session, skill.Guards / 2);
    readonly Angler angler = new(session);

    double restsUntil;
    double looksAtButtons;
    double letsGo;
    double guardsAt = double.MaxValue;
    int knownBlow;
    (float Distance, double Since) stands;
    double walksUntil;

    static double Now => Clock.Time;

    static Vector2 SwingPlace => new(Game.gameSettings.leftyMode ? -52 : 52, 20);

    static Vector2 GuardPlace => SwingPlace with { X = -SwingPlace.X };

    /// <summary>Plays until the hero has died or has reached the end of the road.</summary>
    public RunReport Run() =>
        Run(LongestRun) is { End: not null } report
            ? report
            : throw session.DeadEnd(
                $"The run doesn't end: the hero is {Game.player.state} after {Game.currentStats?.distance:0} m, and these live: {string.Join(", ", ActorFactory.activeMonsterList.Select(Describe))}"
            );

    static string Describe(Monster monster) => $"{monster.monsterDef.Name} {monster.Transform.Position - Game.player.Transform.Position:0.0} from him";

    /// <summary>Plays for at most that many seconds; when the run isn't over by then, its report has no end.</summary>
    public RunReport Run(float seconds)
    {
        var report = new RunReport();
        session.Stepped += report.Watch;
        for (var end = Now + seconds; report.End is null && Now < end; )
        {
            Act();
            session.Wait(Clock.StepLength);
        }
        session.Stepped -= report.Watch;
        hand.Lift();
        return report;
    }

    void Act()
    {
        if (UI.activePopupOrSubscreen || Game.IsPaused())
        {
            new Reader(session).Answer();
            return;
        }
        if (Game.InMinigame)
        {
            gambler.Play();
            return;
        }
        if (FishingManager.fishing)
        {
            angler.PlayAWhile();
            return;
        }
        if (skill == Skill.Watches)
        {
            LeanBack();
            return;
        }
        WatchBlows();
        if (hand.IsDown)
        {
            if (Now >= letsGo || Sight.SomebodyInReach || Sight.ShotToReturn || Now >= guardsAt)
                hand.Lift();
            return;
        }
        if (
            wayfarer.Answers()
            || Game.state == GameState.Playing && wayfarer.TakesChest()
            || Game.state != GameState.Playing
            || !Game.playerCanUseInput
            || Now < restsUntil
            || Guards()
            || Drinks()
            || TapsCompany()
            || Aims()
            || PressesButton()
        )
            return;
        if (skill.Swings && Sight.SomebodyInReach || Sight.SomethingInTheWay || Sight.ShotToReturn)
            Tap(SwingPlace);
        else if (skill.Charges && Sight.SeesAnybody && !StandsForNothing())
            Charge();
    }

    bool StandsForNothing()
    {
        if (Now < walksUntil)
            return true;
        var distance = Game.currentStats!.distance;
        if (MathF.Abs(distance - stands.Distance) > 1)
            stands = (distance, Now);
        if (Now - stands.Since < LongestStand || Game.currentBoss.Exists())
            return false;
        stands.Since = walksUntil = Now + WalksOn;
        return true;
    }

    /// <summary>Automatic play fights, but the player still chooses the way.</summary>
    void LeanBack()
    {
        if (!wayfarer.Answers() && !Game.autoModeEnabled && Eyes.IsOnRoad && Eyes.Button("AutorunToggle") is { } toggle)
            hand.Tap(Eyes.Place(toggle));
    }

    /// <summary>Taps with random intervals.</summary>
    void Tap(Vector2 place)
    {
        hand.Tap(place);
        restsUntil = Now + skill.Pause * (0.5 + session.Luck.NextDouble());
    }

    void Charge()
    {
        hand.Hold(SwingPlace);
        letsGo = Now + LongestCharge;
    }

    /// <summary>Decides about each attack once, and reacts after the skill's reaction time.</summary>
    void WatchBlows()
    {
        var blow = skill.Guards > 0 ? Sight.ComingBlow() : 0;
        if (blow != knownBlow)
            (knownBlow, guardsAt) = (blow, blow != 0 && session.Luck.NextSingle() < skill.Guards ? Now + skill.Reaction : double.MaxValue);
    }

    bool Guards()
    {
        if (Now < guardsAt)
            return false;
        guardsAt = double.MaxValue;
        Tap(GuardPlace);
        return true;
    }

    bool Drinks() => Sight.Health < skill.HealsAt && Press(buttons.Potion);

    bool TapsCompany()
    {
        if (!skill.UsesButtons || Sight.ToBeTapped is not { } place || Eyes.IsCovered(Eyes.PlaceInWorld(place)))
            return false;
        Tap(Eyes.PlaceInWorld(place));
        return true;
    }

    /// <summary>Abilities that wait for a target, and the super form, are directed with the finger.</summary>
    bool Aims()
    {
        if (!Game.player.IsInCastMode() && !Game.player.IsSuperActive() || Sight.Nearest is not { } target)
            return false;
        var place = Eyes.PlaceInWorld(target.ColliderCirclePosition);
        Tap(Eyes.IsCovered(place) ? SwingPlace : place);
        return true;
    }

    bool PressesButton()
    {
        if (!skill.UsesButtons || Now < looksAtButtons || !Sight.SomebodyInReach)
            return false;
        looksAtButtons = Now + ButtonGlance;
        return Press(buttons.AnyReady(session.Luck));
    }

    /// <summary>Looking for a button takes time, in which the player doesn't fight.</summary>
    bool Press(SceneObject? button)
    {
        if (button is null)
            return false;
        Tap(Eyes.Place(button));
        restsUntil += skill.Reaction;
        return true;
    }
}
