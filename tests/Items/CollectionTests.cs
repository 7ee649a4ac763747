/*
 * Spawns widgets on a board, fills them with SetContent and compares their visible parts with the
 * state of Wearer and PlayerManager. Where a test changes level, gold or gear behind a widget, it
 * usually calls Refresh, RefreshState or SetContent again so that the widget reads the new values.
 * Several tests fill one widget repeatedly, or destroy it and spawn another, to prove that nothing
 * of the earlier content remains.
 */
using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

/// <summary>Cells, tiles and cards that show definitions: gear for sale, abilities, relics and enchantments.</summary>
public sealed class CollectionTests : WidgetTest
{
    /// <summary>
    /// The colour tells whether the price can be paid: White when there is enough gold, Red when
    /// there is not.
    /// </summary>
    static UILabelColorType PriceColor(CmpEnchantment card) => card.gameObject.Find("BuyButton/BuyVal")!.Get<OrvLabel>()!.newStyle.color;

    [Fact]
    public void A_gear_shop_cell_shows_whether_gear_is_locked_affordable_or_equipped()
    {
        var cell = CmpGear.Spawn(board);
        var clicks = 0;
        // The required level must lie above the wearer's starting level and the gear must not be
        // owned, otherwise the cell would not start out locked.
        var def = DefManager.GetAllGearDefs().Find(gear => gear.requiredLevel > 2 && PlayerManager.GetGearById(gear.id) is null)!;
        void Show(GearDef shown) => cell.SetContent(shown, _ => clicks++);

        Show(def);
        Assert.Equal((true, $"Lv {def.requiredLevel}", "frame_3"), (cell.locked, Seen(cell, "LockLevelLabel"), Seen(cell, "CmpGear")));
        Press(cell, "CmpGear");
        Assert.Equal(1, clicks);

        // Reaching requiredLevel exactly is enough to lift the lock.
        Wearer.level = def.requiredLevel;
        PlayerManager.AddNewGearData(def.id, true);
        // Tests both sides of the limit: one gold short fades the cell, while the exact cost
        // counts as affordable.
        foreach (var (gold, fades) in new[] { (def.goldCost - 1, true), (def.goldCost, false) })
        {
            // ModifyGold takes a difference, so the current balance is subtracted to land on the
            // wanted one. With a cost of 100 and no gold, the passes add 99 and then 1.
            PlayerManager.ModifyGold(gold - PlayerManager.Gold, true);
            cell.Refresh();
            Assert.Equal((true, !fades, fades, true), (cell.canPurchase, cell.canAfford, Seen(cell, "Fade") is not null, Seen(cell, "Notif") is not null));
        }
        Show(Wearer.GetWeapon()!.GearDef);
        Assert.Equal(("frame_2", null, null, null), (Seen(cell, "CmpGear"), Seen(cell, "Fade"), Seen(cell, "Notif"), Seen(cell, "LockIcon")));
        Assert.NotNull(Seen(cell, "EquipLabel"));
    }

    [Fact]
    public void An_ability_tile_shows_how_the_ability_is_unlocked()
    {
        var known = DefManager.GetAbilityDef(6)!;
        Wearer.TryAddingAbilities([6], false);
        // A new ability would carry the Notif mark, but the first case expects no marks.
        Wearer.GetAbilityInstance(6)!.isNew = false;
        var area = Game.Def.AdventureMap.mapZoneDefs[0].areas[1];
        (Ability_Def? Def, string Marks)[] cases =
        [
            (known, ""),
            (
                new Ability_Def
                {
                    id = 7,
                    playerReqLevel = 1,
                    canBuy = true,
                    areaUnlockId = -1,
                },
                "LockFade"
            ),
            (
                new Ability_Def
                {
                    id = 7,
                    playerReqLevel = 9,
                    canBuy = true,
                    areaUnlockId = -1,
                },
                "LockFade LockIcon"
            ),
            (
                new Ability_Def
                {
                    id = 7,
                    playerReqLevel = 9,
                    canBuy = true,
                    areaUnlockId = area.id,
                },
                "LockFade LockIcon"
            ),
            (null, ""),
        ];
        var tile = CmpAbility.Spawn(board);
        // One tile goes through all cases, so each SetContent must also remove the marks of the
        // previous one. The closing null case follows a tile with both lock marks and must come
        // out bare.
        foreach (var (def, marks) in cases)
        {
            tile.SetContent(def, null);
            Assert.Equal(marks, string.Join(" ", new[] { "LockFade", "LockIcon", "Notif" }.Where(mark => Seen(tile, mark) is not null)));
            // An ability tied to an area names that area and is not reported as locked, although
            // its level requirement is 9 like that of the case before. For the null definition
            // both comparisons are false, which gives an empty name and an unlocked tile.
            Assert.Equal(
                (def?.areaUnlockId == area.id ? area.Name : "", def?.playerReqLevel == 9 && def.areaUnlockId == -1),
                (tile.unlockNodeName, tile.locked)
            );
        }
        var cost = Wearer.GetAbilityInstance(6)!.UpgradeCost;
        tile.SetContent(known, null);
        // The tile asks for more gold than the cost: with a cost of 100, a balance of 100 is not
        // enough and 101 is.
        foreach (var (gold, enough) in new[] { (cost, false), (cost + 1, true) })
        {
            PlayerManager.ModifyGold(gold - PlayerManager.Gold, true);
            tile.RefreshState();
            Assert.Equal(enough, tile.hasEnoughGold);
        }
    }

    [Fact]
    public void A_reused_ability_group_fits_its_new_content()
    {
        var clicked = new List<int>();
        var defs = AI_DefManager.abilityData.defs;
        var group = CmpAbilityGroup.Spawn(board);
        // The last argument makes the group choose its first tile by itself, so the callback has
        // run once before anything is pressed.
        group.SetContent("Title", "Subtitle", defs.Take(7), (tile, _) => clicked.Add(tile.def!.id), true);
        var tall = group.finalBounds.Height;
        Assert.Equal((7, defs[0].id), (group.cmps.Count, Assert.Single(clicked)));
        group.Destroy();

        var next = CmpAbilityGroup.Spawn(board);
        next.SetContent("", "Subtitle", defs.Take(2), null, false);
        Assert.Equal((null, null, 2), (Seen(next, "Title"), Seen(next, "SubTitle"), next.cmps.Count));
        // Two tiles without a title need less room than seven with one; a height kept from the
        // earlier use would fail here.
        Assert.True(next.finalBounds.Height < tall - 30);
        // This group was given no callback. If the tile still held the one from the destroyed
        // group, clicked would get a second entry.
        Press(next.cmps[0], "CmpAbility");
        Assert.Single(clicked);
    }

    [Fact]
    public void New_relics_are_marked_once_and_complete_ones_shine()
    {
        // Four relics cover the cases: the first and last are not owned, the second is new at
        // level 2 and the third is at its maximum level.
        var relics = AI_DefManager.relicsData.relics.FindAll(relic => relic.enabled).Take(4).ToList();
        Wearer.AddRelicInst(
            new RelicInst
            {
                defId = relics[1].id,
                level = 2,
                isNew = true,
            },
            false
        );
        Wearer.AddRelicInst(new RelicInst { defId = relics[2].id, level = relics[2].maxLevel }, false);
        var group = CmpRelicGroup.Spawn(board);
        // Showing the new relic uses up its mark, so the same content has one mark on the first
        // pass and none on the second.
        foreach (var marks in new[] { 1, 0 })
        {
            group.SetContent("Relics", "", relics, null, false);
            Assert.Equal(marks, group.cmps.Count(slot => Seen(slot, "Notif") is not null));
        }
        Assert.Equal([$"0/{relics[0].maxLevel}", $"2/{relics[1].maxLevel}"], group.cmps.Take(2).Select(slot => Seen(slot, "AmountLabel")));
        // Reversing moves the complete relic from index 2 to index 1. The slot that shone before
        // now holds an incomplete relic and must return to white.
        group.SetContent("Relics", "", Enumerable.Reverse(relics), null, false);
        Assert.Equal([false, true, false, false], group.cmps.Select(slot => Part<UISprite>(slot, "CmpRelic").Color != Color.White));
    }

    [Fact]
    public void Enchantments_are_sold_for_the_price_on_their_button()
    {
        Wearer.level = 20;
        Wearer.TryAddingAbilities([6], false);
        var ability = Wearer.GetAbilityInstance(6)!;
        var def = AI_DefManager.abilityEnchantmentData.GetDefOfId(ability.def!.enchantments[0].id)!;
        var (card, other) = (CmpEnchantment.Spawn(board), CmpEnchantment.Spawn(board));
        card.SetContent(def, ability, ability.def);
        other.SetContent(AI_DefManager.abilityEnchantmentData.GetDefOfId(ability.def.enchantments[1].id)!, ability, ability.def);

        var price = def.upgradeCosts[0].cost;
        PlayerManager.ModifyGold(price - 1, true);
        // One gold short, the attempt takes nothing and queues a confirmation; Dequeue removes
        // that request again before the buttons are pressed.
        card.TryUnlockingEnchantment();
        Assert.Equal((false, price - 1), (card.owned, PlayerManager.Gold));
        Assert.IsType<ConfirmRequest>(UI.PopupRequests.Dequeue());

        // Adds to the price - 1 already there. With a price of 100 the balance becomes 99 + 102 =
        // 201; unlocking leaves 101 and the first upgrade, at the same price, leaves 1.
        PlayerManager.ModifyGold(price + 2, true);
        other.Refresh();
        Assert.Equal((UILabelColorType.White, $"{price}"), (PriceColor(other), Seen(card, "BuyVal")));
        Press(card, "BuyButton");
        Assert.Equal((1, price + 1), (card.enchantmentInst!.level, PlayerManager.Gold));
        Press(card, "UpgradeButton");
        Assert.Equal((2, 1), (card.enchantmentInst.level, PlayerManager.Gold));
        // Nothing refreshed this card after the purchases on the other one, so it has to follow
        // the change of gold on its own.
        Assert.Equal(UILabelColorType.Red, PriceColor(other));

        // Setting the level directly skips the upgrades in between. At the maximum the button and
        // the next-level text disappear, and a direct upgrade attempt must not take the last gold.
        card.enchantmentInst.level = def.maxLevel;
        card.Refresh();
        card.TryUpgradingEnchantment();
        Assert.Equal((null, "", 1), (Seen(card, "UpgradeButton"), Seen(card, "NextLabel"), PlayerManager.Gold));
    }

    [Fact]
    public void An_upgrade_bar_does_not_animate_on_a_reused_line()
    {
        var desc = new UpgradeDesc
        {
            localizationToken = "ui_tool_power",
            upgradeBarType = (UpgradeBarType)7,
            baseVal = 10,
            growthVal = 5,
            maxProg = 100,
        };
        var (line, gone) = (CmpUpgradeType.Spawn(board), CmpUpgradeType.Spawn(board));
        foreach (var each in new[] { line, gone })
        {
            each.SetContent(desc, "upgrade_bar_fill0", "upgrade_bar_fill_glow0", desc.GetRatio(1), desc.GetRatio(2), "10");
            each.Upgrade(2);
            Assert.NotNull(Seen(each, "BarFillAnimation"));
        }
        // Destroyed while its bar is still animating, so the next spawn can receive a line with an
        // unfinished animation.
        gone.Destroy();
        var reused = CmpUpgradeType.Spawn(board);
        reused.SetContent(
            new UpgradeDesc
            {
                localizationToken = "ui_tool_power",
                baseVal = 50,
                maxProg = 100,
            },
            9
        );
        // Gives the animation time to end. Level 2 is 10 + 5 = 15 of 100, a fill of 0.15; the
        // reused line has no growth, so level 9 stays at 50 of 100 and a leftover animation would
        // move it away from 0.5.
        game.Seconds(1);
        Assert.Equal((0.15f, "15 [00ff00](+5)[-]", null), (Part<UISprite>(line, "BarFill").FillAmount, Seen(line, "Amount"), Seen(line, "BarFillAnimation")));
        Assert.Equal(0.5f, Part<UISprite>(reused, "BarFill").FillAmount);
        Assert.Empty(game.Complaints);
    }
}
