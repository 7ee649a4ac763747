namespace Emberway;

/// <summary>The components of pages, the answers of a dialogue, and a fading note.</summary>
public sealed class PageExhibit : WidgetExhibit
{
    const int Cell = 32;

    protected override string Name => "pages";

    protected override void Fill()
    {
        PlayerManager.SetGearInventoryRowCount(4);
        for (var i = 0; i < 2; i++)
        {
            var row = CmpInventoryRow.Spawn(Board);
            row.SetData(InvSlotsType.Gear, PlayerManager.NumGearInventoryRows + i, _ => { });
            Put(row, 85, 20 + i * Cell);
        }

        var grid = CmpGrid.Spawn(Board, "Row", 3, Cell, Cell, UIPivot.Center)!;
        CmpInventorySlot.Populate([], [], grid.transform, 3);
        grid.grid.Reposition();
        grid.AddBackgroundFrame(1);
        Put(grid, 85, 94);
        var dots = CmpGrid.Spawn(Board, "Dots", 3, 8, 8, UIPivot.Center)!;
        List<CmpMiniSelection> pages = [];
        CmpMiniSelection.Populate(pages, dots.grid, 3);
        pages[1].SetSelected(true);
        Put(dots, 85, 122);

        foreach (var color in Enum.GetValues<ChoiceButtonColor>())
        {
            var answer = CmpDialogButton.Spawn(Board)!;
            answer.SetContent(color, "ui_common_accept", 0);
            Put(answer, 85, 144 + (int)color * 24);
        }

        var note = Put(CmpInfoLabel.Spawn(Board)!, 85, 276);
        Game.DelayedFunction(() => note.ShowInfoLabel(Game.TEXT("ui_common_not_active")), 0.3f);
    }
}
