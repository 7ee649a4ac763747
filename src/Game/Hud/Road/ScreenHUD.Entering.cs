namespace Emberway;

/// <summary>The name of a place, shown when the hero enters it.</summary>
public sealed partial class ScreenHUD
{
    const float NameFade = 0.25f;
    const float NameStays = 1.5f;

    OrvLabel EnteringLBL_OrvLabel = null!;
    OrvLabel EnteringAreaVal_OrvLabel = null!;
    Transform PowerAdjustmentLbl_T = null!;

    bool showingNowEntering;

    /// <summary>Shown once per run.</summary>
    public void NewAreaEntered(MapAreaDef area)
    {
        if (showingNowEntering || Game.InTutorial || !CutSceneManager.CanShowEntering() || Game.currentStats is not { showedNowEnteringArea: false } run)
            return;
        PowerAdjustmentLbl_T.Object.SetActive(false);
        run.showedNowEnteringArea = true;
        var (first, second) = InRaid
            ? RaidLines()
            : (Game.TEXT("ui_common_entering"), $"{AreaName} {(run.loopCount > 0 ? (run.loopCount + 1).ToRomanNumerals() : "")}".TrimEnd());
        StartNowEntering(first, second);
    }

    /// <summary>Called when the hero enters another area during the run, through a detour.</summary>
    public void TellArea(MapAreaDef area)
    {
        if (!showingNowEntering)
            StartNowEntering(Game.TEXT("ui_common_entering"), area.Name);
    }

    static string AreaName => Map.currentArea?.Name ?? "";

    static (string, string) RaidLines()
    {
        var name = SpecialEvent.Instance is { } running ? Game.TEXT(running.nameToken) : AreaName;
        return MapRaids.currentFloor switch
        {
            1 => (Game.TEXT("ui_common_entering"), name),
            > 1 and var floor => (name, $"{Game.TEXT("ui_common_floor")} {floor.ToCommaString()}"),
            _ => (name, ""),
        };
    }

    void StartNowEntering(string first, string second)
    {
        EnteringLBL_OrvLabel.label.Text = first;
        EnteringAreaVal_OrvLabel.label.Text = second;
        Audio.PlaySound(SoundFXType.UiHudDiscoveredArea);
        showingNowEntering = true;
        foreach (var line in (OrvLabel[])[EnteringLBL_OrvLabel, EnteringAreaVal_OrvLabel])
        {
            line.Object.SetActive(true);
            line.Fade(0, 0, 0);
        }
        Routines.Start(NowEnteringTextCR(second), Object);
    }

    /// <summary>
    /// Waits until the banner of a dungeon or another text has left. The area's own name isn't shown after that: the banner has named it, and the player has
    /// just chosen it on the map.
    /// </summary>
    IEnumerator NowEnteringTextCR(string name)
    {
        yield return Wait.Seconds(0.5f);
        if (IsOtherTextShowing() && name == AreaName)
        {
            EndNowEntering();
            yield break;
        }
        yield return Wait.While(IsOtherTextShowing);
        yield return FadeNames(0, 1);
        yield return Wait.Seconds(NameStays);
        yield return FadeNames(1, 0);
        EndNowEntering();
    }

    static bool IsOtherTextShowing() => CmpEnterDungeon.IsShowing || CmpOverlay.IsTelling;

    Routine FadeNames(float from, float to)
    {
        EnteringLBL_OrvLabel.Fade(from, to, NameFade);
        return EnteringAreaVal_OrvLabel.Fade(from, to, NameFade, startDelay: NameFade / 2);
    }

    void EndNowEntering()
    {
        EnteringLBL_OrvLabel.Object.SetActive(false);
        EnteringAreaVal_OrvLabel.Object.SetActive(false);
        showingNowEntering = false;
    }
}
