using Emberway.Utils;

namespace Emberway;

/// <summary>The distance and the time of the run.</summary>
public sealed partial class ScreenHUD
{
    const float DistanceBarFade = 3;

    /// <summary>Seconds before the floor of a raid pops up, so that it isn't lost among the elements that slide in.</summary>
    const float FloorDelay = 1;

    UILabel CurrentDistance_UILabel = null!;
    UILabel CurrentTime_UILabel = null!;
    UILabel LootCount_UILabel = null!;
    Transform LootCount_T = null!;
    Transform CurrentFloor_T = null!;
    UILabel CurrentFloor_UILabel = null!;
    UIWidget DistanceBarContainer_UIWidget = null!;
    UISprite DistanceBarVal_UISprite = null!;
    Transform DistanceBarTick_T = null!;
    Transform DistanceBarBoss_T = null!;

    UILabel CurDungeonTime_UILabel = null!;

    CmpTopInfo? topInfoBar;

    /// <summary>The clock of the current dungeon or rush in seconds; it has its own icon.</summary>
    public static float dungeonTime;

    static bool InRaid => Game.currentStartGameParams?.type == StartGameType.Raid;

    void OpenTop()
    {
        topInfoBar ??= CmpTopInfo.Spawn(Transform);
        topInfoBar?.Fade(0, 1, BarFade);
        DistanceBarContainer_UIWidget.Alpha = 0;
        FadeDistanceBar(1, DistanceBarFade);
        ShowCorners();
        RefreshFloor();
        CurrentFloor_T.Object.SetActive(false);
        if (InRaid)
            Game.JuicyShow(CurrentFloor_T, true, FloorDelay);
        RefreshLootCounter();
    }

    /// <summary>Distance and clock are hidden during the tutorial.</summary>
    public void ShowCorners()
    {
        foreach (var corner in (Transform[])[TL_T, TC_T, TR_T])
            corner.Object.SetActive(!Game.InTutorial);
    }

    void RefreshFloor() => CurrentFloor_UILabel.Text = $"{Game.TEXT("ui_common_floor")} {MapRaids.currentFloor}";

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        RefreshFloor();
    }

    /// <summary>Shows the number of gear pieces and chests from this run.</summary>
    public void RefreshLootCounter()
    {
        if (Game.currentStats is not { } run)
            return;
        LootCount_UILabel.Text = $"{run.collectedLoot.Count(loot => loot is GearInstance or ChestInst)}";
        TweenRoutines.Pop(LootCount_T);
    }

    static void RefreshCharacterLevel() => CmpTopInfo.RefreshAll();

    void RefreshTop()
    {
        ShowMinutes(CurrentTime_UILabel, Game.currentStats?.time ?? 0);
        ShowMinutes(CurDungeonTime_UILabel, dungeonTime);
        var progress = float.Clamp(Map.progress, 0, 1);
        DistanceBarVal_UISprite.FillAmount = progress;
        DistanceBarBoss_T.Object.SetActive(Map.hasBossWave);
        var end = DistanceBarVal_UISprite.Width / 2f;
        var x = MathF.Round(MathF.Min(float.Lerp(2 - end, end + 1, progress), end - 2));
        DistanceBarTick_T.LocalPosition = DistanceBarTick_T.LocalPosition with { X = x };
    }

    static void ShowMinutes(UILabel label, float seconds) => label.SetText($"{(int)seconds / 60 % 60:00}:{(int)seconds % 60:00}");

    /// <summary>Also updated during a boss fight, since the results count that distance too.</summary>
    void RefreshDistance()
    {
        if (Game.currentStats is { } run)
            CurrentDistance_UILabel.SetText($"{(int)(InRaid ? run.raidDistanceTotal : run.distance):n0}{Game.TEXT("ui_common_metre")}");
    }
}
