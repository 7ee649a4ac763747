using Emberway.Utils;

namespace Emberway;

/// <summary>The lines of the results. Numbers count up.</summary>
public sealed partial class ScreenBattleOver
{
    const int RowHeight = 14;
    const int RaidRowHeight = 12;
    const int LootHeight = 66;
    const int PanelMargin = 9;
    const int PanelTop = 24;
    const int ButtonGap = 17;
    const int LowestButton = -136;
    const float CountTime = 0.5f;

    /// <summary>Gold has a sign: what was spent in the run is subtracted, so it's the change of the purse.</summary>
    public const string GoldFormat = "+#,0;-#,0;0";

    Transform TopInfo_Floor_T = null!;
    Transform TopInfo_Distance_T = null!;
    Transform TopInfo_Time_T = null!;
    Transform TopInfo_XP_T = null!;
    Transform TopInfo_Earned_T = null!;
    Transform TopInfo_BestDistance_T = null!;
    Transform TopInfo_TotalDistance_T = null!;
    Transform TopInfo_SpecialEvent_T = null!;
    UILabel TopInfo_FloorVal_UILabel = null!;
    UILabel TopInfo_DistanceVal_UILabel = null!;
    UILabel TopInfo_TimeVal_UILabel = null!;
    UILabel TopInfo_XPVal_UILabel = null!;
    UILabel TopInfo_EarnedVal_UILabel = null!;
    UILabel TopInfo_BestDistanceVal_UILabel = null!;
    UILabel TopInfo_TotalDistanceVal_UILabel = null!;
    UILabel TopInfo_SpecialEventCurrencyVal_UILabel = null!;
    UISprite TopInfo_SpecialEventCurrencyIcon_UISprite = null!;
    Transform TopInfo_BestDistanceNewReward_T = null!;
    Transform TopInfo_TotalDistanceNewReward_T = null!;

    UISprite MainBG_UISprite = null!;
    Row[] rows = [];

    /// <param name="Value">Null when the line doesn't show a number.</param>
    public readonly record struct Row(Transform Line, UILabel Label, int? Value, string Format = "#,0");

    void SetContent()
    {
        foreach (
            var line in (Transform[])
                [
                    TopInfo_Floor_T,
                    TopInfo_Distance_T,
                    TopInfo_Time_T,
                    TopInfo_XP_T,
                    TopInfo_Earned_T,
                    TopInfo_BestDistance_T,
                    TopInfo_TotalDistance_T,
                    TopInfo_SpecialEvent_T,
                    TopInfo_BestDistanceNewReward_T,
                    TopInfo_TotalDistanceNewReward_T,
                ]
        )
            line.Object.SetActive(false);
        if (contents is not { } run || Game.currentStats is not { } stats)
            return;
        TopInfo_TimeVal_UILabel.Text = run.timeSpan.ToString("c");
        var earned = TellEarned(TopInfo_EarnedVal_UILabel, run.earnedGold);
        Row[] common =
        [
            new(TopInfo_Distance_T, TopInfo_DistanceVal_UILabel, AfterRaid ? (int)stats.raidDistanceTotal : run.distance),
            new(TopInfo_Time_T, TopInfo_TimeVal_UILabel, null),
            new(TopInfo_XP_T, TopInfo_XPVal_UILabel, run.xpEarned),
            new(TopInfo_Earned_T, TopInfo_EarnedVal_UILabel, earned, GoldFormat),
        ];
        rows = AfterRaid ? [new(TopInfo_Floor_T, TopInfo_FloorVal_UILabel, MapRaids.currentFloor), .. common, .. RaidRows(stats)] : common;
        LayOut(run.newLoot.Count > 0);
        if (run.newLoot.Count > 0)
        {
            _cmpLootFound = CmpLootFound.Spawn(LootCollectedContainer_T);
            _cmpLootFound.SetContent(LootLists.CondenseNewLoot(run.newLoot));
        }
        PrepareBonus(stats);
        ShowRetryCost();
    }

    /// <summary>
    /// The panel's height depends on the number of lines, and the button is placed below it. A panel that is too tall for that grows upwards, and
    /// lifts the fire.
    /// </summary>
    void LayOut(bool withLoot)
    {
        var step = AfterRaid ? RaidRowHeight : RowHeight;
        var height = 2 * PanelMargin + rows.Length * step + (withLoot ? LootHeight : 0);
        var top = int.Max(PanelTop, LowestButton + ButtonGap + height);
        Fire_T.LocalPosition = new Vector3(0, top - PanelTop, 0);
        MainBG_UISprite.Transform.LocalPosition = new Vector3(0, top, 0);
        for (var i = 0; i < rows.Length; i++)
            rows[i].Line.LocalPosition = rows[i].Line.LocalPosition with { Y = top - PanelMargin - step / 2 - i * step };
        MainBG_UISprite.SetSize(MainBG_UISprite.Width, height);
        LootCollectedContainer_T.LocalPosition = new Vector3(0, top - height + LootHeight / 2 + 4, 0);
        ContinueButton_OrvButton.Transform.LocalPosition = new Vector3(0, top - height - ButtonGap, 0);
    }

    Row[] RaidRows(GameStats stats)
    {
        if (SpecialEvent.Instance is not { } running)
            return
            [
                new(TopInfo_BestDistance_T, TopInfo_BestDistanceVal_UILabel, MapRaids.BestDist),
                new(TopInfo_TotalDistance_T, TopInfo_TotalDistanceVal_UILabel, MapRaids.TotalDist),
            ];
        TopInfo_SpecialEventCurrencyIcon_UISprite.Sprite = running.currency.GetIconName();
        return [new(TopInfo_SpecialEvent_T, TopInfo_SpecialEventCurrencyVal_UILabel, stats.specialCurrencyEarned)];
    }

    /// <summary>Shows the earned gold, or a text when there is none because the wallet is full.</summary>
    /// <returns>Null when the label shows that text instead of a number.</returns>
    public static int? TellEarned(UILabel label, int gold)
    {
        var maxed = gold == 0 && PlayerManager.IsGoldMaxed();
        label.Text = maxed ? Game.TEXT("ui_common_maxed") : gold.ToString(GoldFormat);
        return maxed ? null : gold;
    }

    IEnumerator ShowRowCR(Row row)
    {
        row.Line.Object.SetActive(true);
        if (row.Value is { } value)
            StartMotion(TweenRoutines.IntCounter(number => row.Label.Text = number.ToString(row.Format), 0, value, CountTime, UI.curves.fastToSlow));
        TweenRoutines.Pop(row.Line);
        SpawnRandomParticle(row.Line.Position, Transform);
        Audio.PlaySound(SoundFXType.UiSelectItem);
        yield return Wait.Seconds(showWaitTime);
    }

    /// <summary>Highlights the rewards for a new best distance or a new total distance in the raid.</summary>
    void CelebrateRaid()
    {
        if (!AfterRaid || Game.currentStats is not { } stats)
            return;
        // During a season there is a shop instead of rewards for distance.
        var season = SpecialEvent.Instance is not null;
        if (stats.newBestRewards && !season)
            Celebrate(TopInfo_BestDistanceNewReward_T);
        if (stats.newTotalRewards && !season)
            Game.DelayedFunction(() => Celebrate(TopInfo_TotalDistanceNewReward_T), 0.3f);
        if (stats.specialCurrencyEarned > 0 && SpecialEvent.Instance is { } running)
            UI.ShowCurrency(running.currency, TopInfo_SpecialEventCurrencyIcon_UISprite, stats.specialCurrencyEarned, true);
    }

    static void Celebrate(Transform marker)
    {
        UI.ShowFireworkLine(marker.Object.Get<UIWidget>()!, 6, 0, true);
        Game.JuicyShow(marker, true);
        Audio.PlaySound(SoundFXType.UIPositiveSound);
    }
}
