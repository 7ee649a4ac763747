/*
 * Drives the gear popups and the tool upgrade page with taps, then reads the player's data to see
 * what a purchase, a scrapping or a refusal left behind. Each tap is followed by a wait for the
 * popup or page it leads to, because a tap on something not yet active would be lost. Restart
 * kills the process, so whatever is asserted after it comes from the save alone.
 */
using Emberway.Engine;

namespace Emberway.Tests.Hub;

/// <summary>Taking gear apart, and raising tools.</summary>
public sealed class SmithTests : PageTest
{
    const int Axe = 4;

    /// <summary>
    /// Without an instance of the item the count is zero, so this can be read before anything was
    /// scrapped.
    /// </summary>
    static int Scrap => PlayerManager.GetItemInstance(60)?.count ?? 0;

    void OfferScrapping(GearInstance gear)
    {
        UI.ShowGearDetailsPopup(gear, Wearer, true, false, true, false, null);
        Opened(UISubType.PopupGearDetails);
    }

    [Fact]
    public void A_scrapped_piece_is_gone_and_its_scrap_kept_even_if_the_show_is_cut_short()
    {
        var axe = Own(Axe);
        // Wearing the axe is what makes the recycle popup show its message for equipped gear.
        axe.EquipOnCurrentClass();
        OfferScrapping(axe);
        game.Tap("PopupGearDetails/Scrap");
        Opened(UISubType.PopupRecycleGear);
        Assert.Equal(Game.TEXT("ui_recycle_gear_popup_message_currently_equipped"), Seen("Message"));
        game.Tap("PopupRecycleGear/RecycleButton");
        game.Steps(5);
        game.Tap(Key.Escape);
        Assert.True(UI.IsPopupActive(UISubType.PopupRecycleGear));
        // Read while the popup is still up: the piece has already been paid out, and the same
        // amount must come back after the restart.
        var scrap = Scrap;
        Assert.InRange(scrap, 1, 3);
        Restart();
        Assert.Equal((null, scrap), (PlayerManager.GetGearById(Axe), Scrap));
        Assert.NotNull(Wearer.GetWeapon());
    }

    [Fact]
    public void The_last_weapon_can_not_be_scrapped_and_a_refusal_leaves_the_piece()
    {
        OfferScrapping(Wearer.GetWeapon()!);
        Assert.Null(Seen("Scrap"));
        game.Tap(Key.Escape);
        Closed();
        // Opened directly, past the hidden button, so that the request itself has to refuse the
        // last weapon.
        UI.ShowRecycleGearPopup(Wearer.GetWeapon()!, null);
        Opened(UISubType.PopupRecycleGear);
        game.Tap("PopupRecycleGear/RecycleButton");
        game.Steps(5);
        Assert.Equal((Game.TEXT("ui_request_failed_body"), ""), (Seen("Message"), Seen("CollectButton") ?? ""));
        Assert.NotNull(Wearer.GetWeapon());
        game.Tap(Key.Escape);
        Closed();
    }

    [Fact]
    public void A_tool_rises_by_one_level_for_its_price_and_the_page_leads_back()
    {
        PlayerManager.AddToolInstance(DefManager.GetToolDef(0)!.MakeNew(), false);
        Wearer.level = 10;
        PlayerManager.ModifyGold(200, false);
        UI.ShowToolDetailsPopup(PlayerManager.GetToolInst(0)!);
        Opened(UISubType.PopupToolDetails);
        game.Tap("PopupToolDetails/Upgrade");
        game.Until(() => IsUp(UISubType.SubScreenUpgrade));
        // Two taps in a row may buy only once: 200 gold less a price of 150 leaves 50, and the
        // tool stands at level 2.
        game.Tap(Part("Buy"));
        game.Tap(Part("Buy"));
        game.Seconds(2);
        Assert.Equal((2, 50), (PlayerManager.GetToolInst(0)!.level, PlayerManager.Gold));
        // The next one is too dear, and the player is offered the missing gold.
        game.Tap(Part("Buy"));
        Opened(UISubType.PopupNotEnoughGold);
        game.Tap(Key.Escape);
        game.Until(() => IsUp(UISubType.SubScreenUpgrade));
        game.Tap(Key.Escape);
        game.Until(() => IsUp(UISubType.SubScreenPlayer_V3));
        Restart();
        Assert.Equal((2, 50), (PlayerManager.GetToolInst(0)!.level, PlayerManager.Gold));
    }
}
