using Emberway.Utils;

namespace Emberway;

/// <summary>Perks that the player has earned by playing. A few may be on at a time.</summary>
public sealed partial class InnerScreenBook
{
    const float PopTime = 0.1f;

    readonly List<CmpPlayerPerk> playerPerkSlots = [];

    UIScrollView PerkScroll_UIScrollView = null!;
    UIGrid PerkGrid_UIGrid = null!;
    Transform PerksActiveIcon_T = null!;
    OrvLabel PerksActiveVal_OrvLabel = null!;

    void ListPerks()
    {
        var defs = DefManager.GetAllPlayerPerkDefs().OrderBy(def => def.sortOrder).ToArray();
        CmpPlayerPerk.Populate(playerPerkSlots, PerkGrid_UIGrid.Transform, defs.Length, RefreshActivePerkLabel, PerksMaxedCallback);
        PerkGrid_UIGrid.Reposition();
        foreach (var (row, def) in playerPerkSlots.Zip(defs))
        {
            row.ActivateButton_OrvButton.clickCallback = () => OnClickPlayerPerkSlot(row.index);
            row.SetContent(def);
        }
    }

    public void OnClickPlayerPerkSlot(int index)
    {
        if (playerPerkSlots.ElementAtOrDefault(index) is not { } row)
            return;
        row.ToggleActive();
        row.SetNotNew();
        CheckForNewNotifications();
    }

    void RefreshPlayerPerks()
    {
        foreach (var row in playerPerkSlots)
            row.Refresh();
        RefreshActivePerkLabel();
    }

    void RefreshActivePerkLabel()
    {
        PerksActiveVal_OrvLabel.label.Text = $"{PlayerManager.GetNumberOfActivePerks()}/{DefManager.globalPlayerDataFile.maxActivePerkAmount}";
        TweenRoutines.Pop(PerksActiveIcon_T, PopTime, PopTime);
    }

    void PerksMaxedCallback()
    {
        var warning = PerksActiveVal_OrvLabel.newStyle with { color = UILabelColorType.Red, stroke = UILabelStrokeType.Black };
        PerksActiveVal_OrvLabel.StyleSwap(PopTime, warning);
        TweenRoutines.Pop(PerksActiveVal_OrvLabel.Transform, PopTime, PopTime);
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
