/*
 * Shows the paged inventory for one slot type inside a running game. Show stores the type and the
 * selected place and starts the showroom. Tick then advances the game and, once loading is
 * complete, calls Open a single time. Open fills the player's inventory, builds the panel, scroll
 * view, grid, dots and label by hand, and passes them to an InvSlotsData that Game.SetInvSlots
 * works on. After that Tick also ticks the slots held in pages.
 */
namespace Emberway;

/// <summary>The pages of the player's inventory with every item; MORE: the selected slot.</summary>
public sealed class InventoryExhibit : Exhibit
{
    InvSlotsType type;
    int selected;
    /// <summary>
    /// Null until Open assigns it, which is how Tick knows that the widgets still have to be built.
    /// </summary>
    InvSlotsData? pages;

    public override string Kind => "inventory";

    public override IEnumerable<string> Names => [nameof(InvSlotsType.Gear), nameof(InvSlotsType.Items), nameof(InvSlotsType.Tools)];

    public override float Moment => 3;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        // Throws on a name that isn't a member of the enum; Names uses nameof, so its entries
        // parse.
        type = Enum.Parse<InvSlotsType>(name);
        // A missing or non-numeric first argument selects place 1.
        selected = more.Count > 0 && int.TryParse(more[0], out var place) ? place : 1;
        Showroom.Start(more);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        if (Game.loadComplete && pages is null)
            Open();
        foreach (var slot in pages?.totalInvSlots ?? [])
            slot.Tick(dt);
    }

    void Open()
    {
        // Must run before currentItems is read below, or the page count would leave out the added
        // things.
        Fill();
        var around = new SceneObject("Bags", UI.Main_T);
        around.Add<UIPanel>().SortingOrder = 5000;
        var back = new SceneObject("Back", around.Transform).Add<UISprite>();
        (back.Sprite, back.Color, back.Size) = ("white", Color.FromBytes(60, 40, 50), new Vector2(200, 400));
        var view = new SceneObject("View", around.Transform);
        view.Add<UIPanel>().Clip = new Vector4(0, 0, 170, 100);
        var scroll = view.Add<UIScrollView>();
        scroll.Movement = UIMovement.Horizontal;
        var grid = new SceneObject("Pages", view.Transform).Add<UIGrid>();
        grid.Cell = new Vector2(170, 100);
        var centering = grid.Object.Add<UICenterOnChild>();
        var dots = new SceneObject("Dots", around.Transform).Add<UIGrid>();
        (dots.Cell, dots.Pivot, dots.Transform.LocalPosition) = (new Vector2(8, 8), UIPivot.Center, new Vector3(0, -40, 0));
        var count = new SceneObject("Count", around.Transform).Add<UILabel>();
        count.Transform.LocalPosition = new Vector3(0, 42, 0);
        pages = new InvSlotsData(scroll, count, grid, dots, centering, 2, 5, null)
        {
            currentItems = PlayerManager.GetInventoryForType(type, PlayerManager.CurrentClassInst),
        };
        centering.Centered += pages.OnCenterPage;
        // A page has ten places, so the count is rounded up: 21 items give (21 + 9) / 10 = 3
        // pages, 20 give 2 and none give 0.
        Game.SetInvSlots(
            pages,
            (pages.currentItems.Count + 9) / 10,
            2,
            type,
            row => Game.PurchaseGearInventoryRow(row, pages.currentPages),
            pages.OnSelection,
            null,
            pages.OnClickInvDetails
        );
        pages.OnSelection(selected, surpressSound: true, realClick: false);
        // Pages count from zero: place 9 is on page 0 and place 10 on page 1.
        pages.InstaCenterOnPage(selected / 10);
    }

    static void Fill()
    {
        foreach (var def in DefManager.GetAllGearDefs().Where(def => PlayerManager.GetGearById(def.id) is null))
            PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(def, (Rarity)(def.id % 5), 1));
        // The ids spread the stacks over counts from 1 to 4, and multiples of 7 get the flag: id 7
        // gives a count of 4 with true.
        foreach (var def in DefManager.GetAllItemDefs())
            PlayerManager.AddItems(new ItemInst { itemDefId = def.id, count = 1 + def.id % 4 }, def.id % 7 == 0, tryToEquip: false, refreshEquipCount: true);
        foreach (var def in DefManager._toolDefs.Values)
            PlayerManager.AddToolInstance(def.MakeNew(), true);
        // Chest 1 opens 1900 seconds from now, chest 2 has a time long past, and the others have
        // -1 instead of a time.
        for (var id = 0; id < 5; id++)
            PlayerManager.AddChestInstance(
                new ChestInst
                {
                    defId = id,
                    level = 1,
                    createdAtUnixTime = -1,
                    openedAfterUnixTime = id switch
                    {
                        1 => ServerManager.CurrentUnixTime + 1900,
                        2 => 5,
                        _ => -1,
                    },
                }
            );
    }
}
