namespace Emberway;

public sealed partial class Game
{
    public static bool InTutorial => PlatformManager.saveData is { finishedTutorial: false };

    /// <summary>Revives a hero who dies in the tutorial, with a short message; returns true when that has started.</summary>
    public static bool TutorialRaisesHero()
    {
        if (!InTutorial)
            return false;
        StartRunCR(ShowTutorialDeathSequenceCR());
        return true;
    }

    /// <summary>Null when the hero's weapon doesn't have the attack that would be taught.</summary>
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

    // The tips of the first runs: swing, guard and charge, and a tip about the first projectile.

    const float SeenLongEnough = 0.01f;

    /// <summary>Counts the time in which the hero runs, and shows the next tip when it is due.</summary>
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

    /// <summary>Seconds after which a tip shows even if the right moment hasn't come.</summary>
    const float LongestDelay = 12;

    /// <summary>The distance at which a monster counts as near.</summary>
    const float NearEnough = 3.5f;

    /// <summary>The guard is taught when an attack is coming, and the charge when a monster is near.</summary>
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
                PointAtHalf(tip, Attacks.Right, [Key.D], () => player.UseWeapon());
                break;
            case SeenFlag.useShield:
                PointAtHalf(tip, Attacks.Left, guardKeys, RaiseGuard);
                break;
            default:
                // The tutorial is finished: all actions are available.
                PlatformManager.saveData!.finishedTutorial = true;
                MetricManager.SubmitFtue(FtueStep.P1_ReachedHills);
                PlayerManager.SavePlayerData(toCloud: false);
                tip.onFinished = ShowRunHud;
                PointAtHalf(tip, Attacks.Right, [Key.D], null, GatherStrength, () =>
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

    /// <summary>The height of the top bar in interface pixels, which the tip's frame leaves free.</summary>
    const float TopBar = 26;

    /// <param name="act">Called with the tap, while the run continues.</param>
    static void PointAtHalf(PopupTipContent tip, Attacks side, Key[] keys, Action? act, Action? hold = null, Func<bool>? heldLongEnough = null)
    {
        // For left-handed players the halves are swapped.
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
        tip.stages[0].keys = keys;
    }

    /// <summary>Seconds to wait for a goblin's attack.</summary>
    const float FirstGuard = 1;

    /// <summary>
    /// The tip may have stopped the hero in a swing that can't be cancelled. The first guard waits for the attack that it is meant for.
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
