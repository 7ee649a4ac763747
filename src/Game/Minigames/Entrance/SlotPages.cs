namespace Emberway;

/// <summary>Slots in pages of five that the player can swipe, with a dot for each page when there are several.</summary>
public sealed class SlotPages<TSlot>
    where TSlot : OrvCmp
{
    const int SlotsAPage = 5;
    const int SlotSize = 32;
    const int FrameDepth = 1;

    readonly List<CmpGrid> pages = [];
    readonly List<CmpMiniSelection> dots = [];
    readonly UICenterOnChild centre;
    readonly UIGrid dotRow;

    public List<TSlot> Slots { get; } = [];

    /// <param name="name">The name of each page, to which its number is added.</param>
    public SlotPages(string name, UIGrid row, UIGrid dotRow, int entries, Func<Transform, TSlot> spawn)
    {
        (centre, this.dotRow) = (row.Object.Get<UICenterOnChild>()!, dotRow);
        var count = Math.Max(1, (entries + SlotsAPage - 1) / SlotsAPage);
        if (count > 1)
            CmpMiniSelection.Populate(dots, dotRow, count);
        for (var number = 0; number < count; number++)
        {
            var page = CmpGrid.Spawn(row.Transform, $"{name}_{number}", SlotsAPage, SlotSize, SlotSize, UIPivot.Center)!;
            for (var i = 0; i < SlotsAPage; i++)
                Slots.Add(spawn(page.transform));
            page.grid.Reposition();
            page.AddBackgroundFrame(FrameDepth);
            pages.Add(page);
        }
        row.Reposition();
        centre.Centered += Mark;
    }

    public void ShowFirst() => centre.CenterOn(pages[0].transform);

    void Mark(SceneObject? centred)
    {
        for (var i = 0; i < dots.Count; i++)
            dots[i].SetSelected(pages[i].gameObject == centred);
        dotRow.Reposition();
    }
}
