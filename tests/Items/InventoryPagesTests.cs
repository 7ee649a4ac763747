using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Items;

public sealed class InventoryPagesTests : IDisposable
{
    readonly TestGame game = new();
    readonly InvSlotsData view;
    readonly List<int> chosen = [];

    public InventoryPagesTests()
    {
        var place = new SceneObject("Bags", UI.Main_T);
        place.Add<UIPanel>().SortingOrder = 5000;
        var window = new SceneObject("Window", place.Transform);
        window.Add<UIPanel>().Clip = new(0, 0, 170, 100);
        var pages = new SceneObject("Pages", window.Transform).Add<UIGrid>();
        pages.Cell = new(170, 100);
        var scroll = window.Add<UIScrollView>();
        scroll.Movement = UIMovement.Horizontal;
        var centering = pages.Object.Add<UICenterOnChild>();
        view = new InvSlotsData(
            scroll,
            new SceneObject("Count", place.Transform).Add<UILabel>(),
            pages,
            new SceneObject("Dots", place.Transform).Add<UIGrid>(),
            centering,
            2,
            5,
            slot => chosen.Add(slot.index)
        );
        centering.Centered += view.OnCenterPage;
    }

    void Show(int things, int pages)
    {
        view.currentItems = [.. DefManager.GetAllItemDefs().Take(things).Select(def => new ItemInst { itemDefId = def.id, count = 1 })];
        Game.SetInvSlots(view, pages, 2, InvSlotsType.Items, null, view.OnSelection, null, view.OnClickInvDetails);
    }

    [Fact]
    public void Inventory_pages_fill_in_order_and_the_selection_stays_on_an_existing_item()
    {
        Show(3, 0);
        Show(13, 2);
        Assert.Equal("13/20", view.pageCount.Text);
        Assert.Equal([0, 1, 2, 3], view.currentPages.SelectMany(page => page.rows).Select(row => row.rowIndex));

        view.SelectAndCenterOnLast();
        game.Seconds(1);
        Assert.Equal((12, 1), (view.selectedSlot!.index, view.currentPageIndex));

        view.currentItems.RemoveRange(4, 9);
        Game.RefreshInvSlotData(view, view.OnSelection, null);
        view.ReselectViableData();
        Assert.Equal((3, 0), (view.selectedSlot!.index, view.currentPageIndex));
        game.Seconds(1);
        game.Tap("Bags/CmpPage/CmpInventoryRow/CmpInventorySlot");
        Assert.Equal([12, 3, 0], chosen);
    }

    [Fact]
    public void A_bought_inventory_row_is_paid_and_added()
    {
        PlayerManager.SetGearInventoryRowCount(4);
        PlayerManager.ModifyGold(5000, true);
        Game.SetInvSlots(view, 3, 2, InvSlotsType.Gear, row => Game.PurchaseGearInventoryRow(row, view.currentPages), view.OnSelection, null, null);
        view.InstaCenterOnPage(2);
        game.Seconds(1);
        var gold = PlayerManager.Gold;

        TestGame.Find("Bags/RequirePreviousContainer");
        game.Tap("Bags/UpgradeButton");
        Game.PurchaseGearInventoryRow(4, view.currentPages);
        var flash = view.currentPages[2].rows[0].WhiteFlash.Object;
        game.Until(() => flash.ActiveInTree, 1);
        game.Until(() => !flash.ActiveInTree, 1);

        Assert.Equal((5, gold - DefManager.GetGearInventoryRowDef(4)!.cost), (PlayerManager.NumGearInventoryRows, PlayerManager.Gold));
        Assert.False(PurchaseGearInventoryRowRequest.inRequest);
        Assert.Equal(
            view.currentPages[2].rows[1],
            view.currentPages.SelectMany(page => page.rows)
                .Single(row => row.gameObject.GetAllInChildren<OrvButton>(false).Exists(button => button.Name == "UpgradeButton"))
        );
    }

    public void Dispose() => game.Dispose();
}
