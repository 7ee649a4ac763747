/*
 * Checks the character stats panel: the hero's own values, the change that a selected item would
 * bring, and the reuse of a destroyed panel. Row finds the line of one attribute and returns its
 * text, arrow and colour, which the first test compares after each RefreshStats. The steps of that
 * test build on each other, since the gear worn at one step is the base for the next comparison.
 */
using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Classes;

public sealed class StatsTests : WidgetTest
{
    (string? Value, string? Arrow, UILabelColorType Color) Row(CmpCharacterStats panel, DisplayAttrib shown)
    {
        // The panel's rows must stand in the order of Game.displayAttribs. The check of the row's
        // name catches a shift.
        var row = panel.Stats[Array.IndexOf(Game.displayAttribs, shown)];
        Assert.Equal($"{shown}", Seen(row, "CmpStat"));
        return (Seen(row, "value"), Seen(row, "miniIcon"), Part<OrvLabel>(row, "value").newStyle.color);
    }

    [Fact]
    public void The_stats_panel_shows_the_hero_and_the_change_by_selected_gear()
    {
        var panel = CmpCharacterStats.Spawn(board, showCharacterSelect: false, showStatPopup: true);
        panel.Refresh();
        panel.RefreshStats(null);
        var attack = (int)MathF.Round(Game.player.GetAttributeValue((Attrib)DisplayAttrib.ATK));
        Assert.Equal(($"{attack}", "", UILabelColorType.White), Row(panel, DisplayAttrib.ATK));
        Assert.Equal(
            (Game.TEXT("character_class_name_0"), "class_icon_adventurer_sm", null),
            (Seen(panel, "HINFOClassName"), Seen(panel, "ClassIcon"), Seen(panel, "HeroButton"))
        );

        var slot = CmpInventorySlot.Spawn(board);
        slot.SetContent(Gear(1, Rarity.Rare, 30), Wearer);
        panel.RefreshStats(slot);
        // Both totals are rounded before they are subtracted: 10.4 and 12.6 would show as +3,
        // though they differ by 2.2.
        var with = (int)MathF.Round(Game.player.GetPlayerAttributesWithOtherGear((GearInstance)slot.data!).GetAttributeValue((Attrib)DisplayAttrib.ATK));
        Assert.Equal(($"+{with - attack}", "icon_attr_increase", UILabelColorType.Green), Row(panel, DisplayAttrib.ATK));
        Assert.Equal(($"{(int)MathF.Round(Game.player.GetAttributeValue(Attrib.Luck))}", "", UILabelColorType.White), Row(panel, DisplayAttrib.LUCK));

        // The worn tunic must be fetched before item 291 replaces it, as it serves as the weaker
        // choice afterwards.
        var tunic = Wearer.GetArmor();
        Own(Gear(291, Rarity.Rare, 20));
        Wearer.Equip(EquipSlotType.Armor, 0, 291);
        slot.SetContent(tunic, Wearer);
        panel.RefreshStats(slot);
        Assert.StartsWith("-", Row(panel, DisplayAttrib.DEF).Value);
        Assert.Equal((UILabelColorType.Red, "icon_attr_decrease"), (Row(panel, DisplayAttrib.DEF).Color, Row(panel, DisplayAttrib.DEF).Arrow));

        // A plain item has nothing to compare, so the arrow left by the tunic has to go.
        slot.SetContent(new ItemInst { itemDefId = 7, count = 1 }, Wearer);
        panel.RefreshStats(slot);
        Assert.Equal("", Row(panel, DisplayAttrib.DEF).Arrow);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_reused_stats_panel_keeps_nothing_of_its_last_use()
    {
        var panel = CmpCharacterStats.Spawn(board, showCharacterSelect: true, showStatPopup: true);
        var (rows, depth) = (panel.Stats, Part<UISprite>(panel, "ClassIcon").Depth);
        panel.AddDepthOffsetToComponents(10);
        Assert.Equal(depth + 10, Part<UISprite>(panel, "ClassIcon").Depth);
        panel.Destroy();
        var next = CmpCharacterStats.Spawn(board, showCharacterSelect: false, showStatPopup: false);
        // The same row array shows that the panel really was reused. With a new panel the checks
        // below would prove nothing.
        Assert.Same(rows, next.Stats);
        Assert.Equal((depth, null), (Part<UISprite>(next, "ClassIcon").Depth, Seen(next, "HeroButton")));
        Press(next, "HeroStatsButton");
        Assert.Empty(UI.SubScreenRequests);
    }
}
