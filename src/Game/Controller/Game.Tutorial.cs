namespace Emberway;

public sealed partial class Game
{
    public static bool InTutorial => PlatformManager.saveData is { finishedTutorial: false };

    /// <summary>A hero who dies in the tutorial gets up again, with a word about it; true when that is under way.</summary>
    public static bool TutorialRaisesHero()
    {
        if (!InTutorial)
            return false;
        StartRunCR(ShowTutorialDeathSequenceCR());
        return true;
    }

    /// <summary>None where the hero's weapon can't do what would be taught.</summary>
    public static TutorialAction? CreateTutorialAction(TutorialActionNC nodeComponent)
    {
        if (nodeComponent.tutorialAction == TutorialActionNC.TutorialActionType.Charge && player.specialAttack.currentDef is null)
            return null;
        var action = new TutorialAction();
        action.Init(nodeComponent);
        currentTutorialActions.Add(action);
        return action;
    }

    static void UpdateTutorialActions(float dt)
    {
        for (var i = 0; i < currentTutorialActions.Count; i++)
        {
            var action = currentTutorialActions[i];
            if (!action.dead)
            {
                action.Tick(dt);
                continue;
            }
            action.DeathCleanup();
            currentTutorialActions.RemoveAt(i--);
        }
    }

    public static void HandleTutorialTouch(bool onRightSide)
    {
        foreach (var action in currentTutorialActions)
            action.HandleTouch(onRightSide);
    }

    static void ClearTutorialActions()
    {
        foreach (var action in currentTutorialActions)
            action.DeathCleanup();
        currentTutorialActions.Clear();
    }

    // The tips of the first runs: swing, guard, charge. And a word about the first thing that is thrown at the hero.

    const float SeenLongEnough = 0.01f;

    /// <summary>Counts the time of real running, and shows what is due, one tip at a time.</summary>
    static void TickTutorial(float dt)
    {
        if (inMeeting || !player.IsAlive() || UI.IsShowingPopup() || UI.SubScreenRequests.Count > 0 || state != GameState.Playing)
            return;
        currentStats!.timeInTutorial += dt;
        for (var i = 0; i < SeenFlags.tutorialTips.Count; i++)
        {
            var flag = SeenFlags.tutorialTipsFlags[i];
            var late = currentStats.timeInTutorial - SeenFlags.tutorialTips[i].triggerTime;
            if (SeenFlags.HasSeen(flag) || late <= 0)
                continue;
            if (late < LongestDelay && !IsTheMomentFor(flag))
                return;
            SeenFlags.SetSeenFlag(flag, true);
            ShowRunTip(flag, SeenFlags.tutorialTips[i]);
            return;
        }
    }

    /// <summary>Seconds that a gesture waits for somebody to try it on.</summary>
    const float LongestDelay = 12;

    /// <summary>Units before the hero.</summary>
    const float NearEnough = 3.5f;

    /// <summary>A guard is worth something when an attack is coming, and a charge when there is a monster to release it at.</summary>
    static bool IsTheMomentFor(SeenFlag gesture) =>
        gesture switch
        {
            SeenFlag.useShield => ActorFactory.HasMonstersThatCanDealDamage(),
            SeenFlag.useChargeAttack => ActorFactory.HasMonstersInRadius(player.Position, NearEnough),
            _ => true,
        };

    static void ShowRunTip(SeenFlag flag, PopupTipContent tip)
    {
        switch (flag)
        {
            case SeenFlag.swingWeapon:
                PointAtHalf(tip, Attacks.Right, Key.D, () => player.UseWeapon());
                break;
            case SeenFlag.useShield:
                PointAtHalf(tip, Attacks.Left, Key.A, RaiseGuard);
                break;
            default:
                // From here on the hero can do everything.
                PlatformManager.saveData!.finishedTutorial = true;
                MetricManager.SubmitFtue(FtueStep.P1_ReachedHills);
                PlayerManager.SavePlayerData(toCloud: false);
                tip.onFinished = ShowRunHud;
                PointAtHalf(tip, Attacks.Right, Key.D, null, GatherStrength, () =>
                    player.specialAttack is { currentDef: null } or { active: true, currentPhaseIndex: > 0 }
                );
                break;
        }
        UI.ShowTipPopup(tip);
    }

    enum Attacks
    {
        Left,
        Right,
    }

    /// <summary>Of the screen, in interface pixels: the frame leaves the top bar alone.</summary>
    const float TopBar = 26;

    /// <param name="act">Happens with the tap, while the run goes on.</param>
    static void PointAtHalf(PopupTipContent tip, Attacks side, Key key, Action? act, Action? hold = null, Func<bool>? heldLongEnough = null)
    {
        // Left-handed players have the halves changed over.
        var right = side == Attacks.Right != gameSettings.leftyMode;
        var middle = right ? UI.MidRight - new Vector2(UI.Width() / 4, 0) : UI.MidLeft + new Vector2(UI.Width() / 4, 0);
        var bar = TopBar * UI.RootScale.Y;
        Action? click = act is null
            ? null
            : () =>
            {
                PopupTip.instance!.Resume();
                act();
            };
        tip.SetStageContent(
            0,
            Bounds.FromSize(new Vector3(middle.AddY(-bar / 2), 0), new Vector3(UI.Width() / 2, UI.Height() - bar, 0)),
            middle,
            onFingerClick: click,
            onFingerHold: hold,
            onFingerPassedHold: heldLongEnough
        );
        tip.stages[0].key = key;
    }

    /// <summary>Seconds that a goblin may take for its attack.</summary>
    const float FirstGuard = 1;

    /// <summary>
    /// The tip may have stopped the hero in a swing that nothing can cancel. The first guard waits for the attack that it is meant for.
    /// </summary>
    static void RaiseGuard()
    {
        player.PlayAnimation(Player.ANIM_RUN);
        player.Block(ignoreBlockRules: true, longer: FirstGuard);
    }

    static void GatherStrength()
    {
        if (!player.specialAttack.active)
            player.specialAttack.StartHoldingSpecial();
    }

    static void TickOtherTips()
    {
        if (!teachesNewPlayers || InTutorial || inMeeting || state != GameState.Playing)
            return;
        ScreenHUD.instance.OrNone()?.TickLessons(dt);
        if (
            SeenFlags.HasSeen(SeenFlag.firstRangedEnemy)
            || EnemyProjectileManager.currentProjectiles is not [{ dead: false, aliveTime: >= SeenLongEnough } first, ..]
        )
            return;
        SeenFlags.SetSeenFlag(SeenFlag.firstRangedEnemy, true);
        var seen = first.PictureBounds;
        Def.SeenFlags.firstRangedEnemy.SetStageContent(0, seen with { Center = UI.WorldToUI(seen.Center) });
        UI.ShowTipPopup(Def.SeenFlags.firstRangedEnemy);
    }

    /// <summary>Fills two labels with one of the numbered tips.</summary>
    public static void SetRandomTip(UILabel title, UILabel body)
    {
        var tips = LocalizationManager.GetTokensBeginningWith("ui_tip_");
        if (tips.Count == 0)
        {
            title.Text = body.Text = "";
            return;
        }
        var chosen = Rng.Range(0, tips.Count);
        title.Text = TEXT("ui_common_tip").Replace("{VALUE}", $"{chosen + 1}");
        body.Text = TEXT(tips[chosen]);
    }
}
