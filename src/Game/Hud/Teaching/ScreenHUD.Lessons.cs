namespace Emberway;

/// <summary>The HUD's buttons are explained one by one, each when it can help for the first time.</summary>
public sealed partial class ScreenHUD
{
    /// <summary>Seconds in which the player may try what was taught.</summary>
    const float BetweenLessons = 20;

    /// <summary>Seconds to look around before the first one of a run.</summary>
    const float FirstLook = 5;

    /// <summary>The part of full health at which a potion is worth explaining.</summary>
    const float Hurt = 0.6f;
    const int Crowd = 2;

    /// <summary>Automatic play is explained from this level on, after enough fights by hand.</summary>
    const int AutoLevel = 5;

    /// <summary>Units from the hero at which a monster is in reach.</summary>
    const float Near = 4;

    float untilLesson;

    static int FoesNearby => ActorFactory.currentOnScreenMonsters.Count(monster => Vector2.Distance(monster.Position.Vec2(), Game.player.Position) < Near);

    /// <summary>Heroes above the usual limit for such hints have found out by themselves.</summary>
    public void TickLessons(float dt)
    {
        untilLesson -= dt;
        if (
            untilLesson > 0
            || inScreenTransition
            || currentMask == SHOW_NOTHING
            || !CanAct
            || UI.IsBusyWithPopups()
            || _player.GetLevel() > Game.Def.actionPromptLevelLimit
            || DueLesson() is not var (flag, button)
            || !IsInPicture(button)
        )
            return;
        untilLesson = BetweenLessons;
        SeenFlags.SetSeenFlag(flag, true);
        var tip = Game.Def.SeenFlags.ButtonTip(flag);
        if (flag == SeenFlag.firstTool)
            tip.stages[0].key = Key.Space;
        Explain(tip, button);
    }

    /// <summary>Somebody has just explained something.</summary>
    public void RestFromLessons() => untilLesson = BetweenLessons;

    (SeenFlag, OrvButton)? DueLesson() => FoesNearby > 0 ? DueInFight() : DueInPeace();

    (SeenFlag, OrvButton)? DueInPeace()
    {
        if (ActorFactory.currentOnScreenMonsters.Count > 0)
            return null;
        if (IsNew(SeenFlag.firstReward) && _cmpCollectables.Count > 0)
            return (SeenFlag.firstReward, _cmpCollectables[0].Button);
        if (IsNew(SeenFlag.firstAuto) && _player.GetLevel() >= AutoLevel && !Game.autoModeEnabled && AutorunToggle_OrvButton.Object.ActiveInTree)
            return (SeenFlag.firstAuto, AutorunToggle_OrvButton);
        return null;
    }

    (SeenFlag, OrvButton)? DueInFight()
    {
        var fights = FoesNearby >= Crowd;
        if (IsNew(SeenFlag.firstPotion) && _player.GetHPRatio() < Hurt && healButton.CanHeal)
            return (SeenFlag.firstPotion, healButton.Button);
        if (IsNew(SeenFlag.firstCombo) && _player.comboAttack.chargeRatio >= 1)
            return (SeenFlag.firstCombo, comboAttackButton.Button);
        if (IsNew(SeenFlag.firstSuper) && _player.CanUseSuper())
            return (SeenFlag.firstSuper, superButton.button);
        if (IsNew(SeenFlag.firstCast) && fights && Array.Find(abilityButtons, shown => shown.ability?.CanUse() == true) is { } ability)
            return (SeenFlag.firstCast, ability.button);
        if (
            IsNew(SeenFlag.firstItem)
            && fights
            && Array.Find(itemButtons, shown => shown.battleItem is { IsWorthUsing: true } item && item.CanUse()) is { } item
        )
            return (SeenFlag.firstItem, item.button);
        if (IsNew(SeenFlag.firstTool) && HasTool && fights && !_player.CantUseTool())
            return (SeenFlag.firstTool, toolButton.button);
        return null;
    }

    /// <summary>In the super form most of them have slid away, each to its own side.</summary>
    static bool IsInPicture(OrvButton button) =>
        UIBounds.Absolute(button.Transform).Center is var place && Math.Abs(place.X) < UI.Width() / 2 && Math.Abs(place.Y) < UI.Height() / 2;

    static bool IsNew(SeenFlag flag) => !SeenFlags.HasSeen(flag);

    /// <summary>The button does its work as soon as the run goes on.</summary>
    static void Explain(PopupTipContent tip, OrvButton button)
    {
        var place = UIBounds.Absolute(button.Transform);
        tip.SetStageContent(0, place, place.Center.Vec2(), onFingerClick: () => Game.StartRunCR(PressCR(button)));
        UI.ShowTipPopup(tip);
    }

    static IEnumerator PressCR(OrvButton button)
    {
        yield return Wait.Until(() => !UI.IsShowingPopup() && Game.state == GameState.Playing);
        button.RunButtonCode();
    }
}
