namespace Emberway;

/// <summary>
/// Loot that didn't fit into the inventory is at the top, the inventory at the bottom. The player can take loot, sell items from both, and loses the
/// rest on leaving. Until then the loot is kept in the save.
/// </summary>
public sealed partial class SubScreenItemTransfer : UIWindow
{
    const float FadeTime = 0.3f;

    Transform TakeContainer_T = null!;
    UIWidget TakeContainer_UIWidget = null!;
    UIWidget SellContainer_UIWidget = null!;
    UIWidget DetailsContainer_UIWidget = null!;
    OrvButton Take_OrvButton = null!;
    OrvButton InvSell_OrvButton = null!;
    OrvButton InvDetails_OrvButton = null!;
    OrvButton Done_OrvButton = null!;

    LootTransferMode _mode;
    Action? _closeCallback;
    List<ILootDrop> unclaimedLoot = [];

    /// <summary>The loot taken since the screen was opened, in that order.</summary>
    readonly List<ILootDrop> claimedLoot = [];

    protected override void OnMade()
    {
        Take_OrvButton.Subscribe(OnTakeClick);
        InvSell_OrvButton.Subscribe(OnClickSell);
        InvDetails_OrvButton.Subscribe(ShowDetails);
        Done_OrvButton.Subscribe(OnDoneClick, SoundFXType.UiClickPositive);
        MakePages();
    }

    /// <summary>Also shows loot that is left from an earlier visit.</summary>
    public override void SetContent(UIRequest request)
    {
        var transfer = (UILootTransferRequest)request;
        (_mode, _closeCallback) = (transfer.mode, transfer.closeCallback);
        // Loot in a server's reply is a copy of the loot in the save: only the original may be taken or sold, and only once.
        unclaimedLoot = [.. PlayerManager.UnclaimedLoot.UnionBy(transfer.lootToTransfer, Identity)];
    }

    static (LootDropType, long) Identity(ILootDrop drop) =>
        (
            drop.GetLootDropType(),
            drop switch
            {
                GearInstance gear => gear.id,
                ChestInst chest => chest.id,
                _ => -1,
            }
        );

    public override void Init()
    {
        base.Init();
        claimedLoot.Clear();
        (currentSelectedSlot, foundSlotClicked, claiming) = (null, false, false);
        TakeContainer_UIWidget.Alpha = SellContainer_UIWidget.Alpha = DetailsContainer_UIWidget.Alpha = 0;
        BuildLootScroll(false);
        SetPlayerGearSlots(false);
        foundSlotData.InstaCenterOnPage(0);
        // The oldest things come first, and they are what a player sells.
        invSlotData.InstaCenterOnPage(0);
        if (Game.focus == GameFocus.AdventureMode)
            HoldRun();
    }

    protected override IEnumerator TransInCR()
    {
        StartMotion(SelectFirstFindCR());
        return base.TransInCR();
    }

    IEnumerator SelectFirstFindCR()
    {
        yield return Wait.Until(() => state == State.Active);
        foundSlotData.OnSelection(0, surpressSound: true, realClick: false);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        var thing = currentSelectedSlot?.data;
        Fade(TakeContainer_UIWidget, foundSlotClicked && thing is not null, dt);
        Fade(SellContainer_UIWidget, thing?.ShowTrashIcon() == true, dt);
        Fade(DetailsContainer_UIWidget, thing?.ShowDetailsIcon() == true, dt);
        if (foundSlotClicked && thing is not null)
            FollowSelection();
        foreach (var slot in invSlotData.totalInvSlots)
            slot.Tick(dt);
        ShowRoom();
    }

    static void Fade(UIWidget button, bool shown, float dt) => button.Alpha = float.Clamp(button.Alpha + (shown ? dt : -dt) / FadeTime, 0, 1);

    /// <summary>The button follows the selected slot, but stays below the outermost column when the slot is swiped away.</summary>
    void FollowSelection()
    {
        var reach = (Game.SLOTS_PER_ROW - 1) / 2f * foundSlotData.currentPages[0].rows[0].grid.CellWidth;
        var x = TakeContainer_T.Parent!.InverseTransformPoint(currentSelectedSlot!.transform.Position).X;
        TakeContainer_T.LocalPosition = TakeContainer_T.LocalPosition with { X = float.Clamp(x, -reach, reach) };
    }

    protected override void Back() => OnDoneClick();

    public override void Cleanup()
    {
        base.Cleanup();
        foreach (var pages in (InvSlotsData[])[foundSlotData, invSlotData])
            UI.ResetPagesAndMiniSelections(pages.currentPages, pages.pageMiniSelections, pages.totalInvSlots);
        currentSelectedSlot = null;
        var closed = _closeCallback;
        _closeCallback = null;
        closed?.Invoke();
    }
}
