namespace Emberway;

/// <summary>The key items. Of wallets, fishing rods and bags only the best one is listed.</summary>
public sealed partial class InnerScreenBook
{
    readonly List<CmpKeyItem> keyItemSlots = [];

    UIScrollView KeyItemScroll_UIScrollView = null!;
    UIGrid KeyItemGrid_UIGrid = null!;
    Transform NoKeyItems_T = null!;

    void RefreshKeyItemSlots()
    {
        UIComponents.CleanupOrvCmpList(keyItemSlots);
        var defs = DefManager.keyItemDefs.Values.OrderBy(def => def.sortOrder).Where(IsListed).ToArray();
        CmpKeyItem.Populate(keyItemSlots, KeyItemGrid_UIGrid.Transform, defs.Length);
        foreach (var (row, def) in keyItemSlots.Zip(defs))
        {
            row.bg_OrvButton.clickCallback = row.NotNew;
            row.ActivateButton_OrvButton.clickCallback = () => ToggleSelectedKeyItem(row.selectionIndex);
            row.SetContent(def);
        }
        KeyItemGrid_UIGrid.Reposition();
        NoKeyItems_T.SetActive(PlayerManager.keyItems.keyItemDic.Count == 0);
    }

    /// <summary>An item that was replaced by a better one gets no badge.</summary>
    static bool IsListed(KeyItemDef def)
    {
        if (PlayerManager.keyItems.GetInst(def.id) is not { } owned || PlayerManager.keyItems.BestItemInCategory(def.category) is not { Def: { } best })
            return true;
        if (def.categoryPosition < best.categoryPosition && owned.isNew)
        {
            owned.isNew = false;
            ScreenGame.instance.OrNone()?.CheckForNewNotifications();
        }
        return def == best;
    }

    public void ToggleSelectedKeyItem(int selectedIndex)
    {
        if (keyItemSlots.ElementAtOrDefault(selectedIndex) is not { keyItemDef: { } def } row)
            return;
        if (PlayerManager.keyItems.GetInst(def.id) is { } owned && !makingServerRequest && def.canToggle)
            Ask<SwitchKeyItemStatusResponse>(
                new SwitchKeyItemStatusRequest
                {
                    function = "PlayerService.SwitchStatusOnKeyItem",
                    keyItemId = def.id,
                    newStatus = owned.status == 1 ? 0 : 1,
                },
                reply =>
                {
                    row.Refresh();
                    if (!reply.success)
                        TellRefusal();
                }
            );
        row.NotNew();
    }
}
