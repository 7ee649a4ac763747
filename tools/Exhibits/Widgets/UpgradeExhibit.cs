/*
 * Collects the widgets used when upgrading: enchantment cards, upgrade bars, materials and tool
 * modifications. Fill sets the player's gold, level and abilities first, because the cards are
 * given these ability instances. One bar and the materials go on changing after Fill, through a
 * delayed call and coroutines.
 */
namespace Emberway;

/// <summary>Widgets for upgrades: enchantments, the bars of an upgrade, its material, and the modifications of tools.</summary>
public sealed class UpgradeExhibit : WidgetExhibit
{
    protected override string Name => "upgrades";

    protected override void Fill()
    {
        // ModifyGold takes a difference, so subtracting the present amount ends at 320: with 500
        // gold, the change is -180.
        PlayerManager.ModifyGold(320 - PlayerManager.Gold, true);
        Wearer.level = 7;
        Wearer.TryAddingAbilities([6, 4], false);
        var (slash, hammer) = (Wearer.GetAbilityInstance(6)!, Wearer.GetAbilityInstance(4)!);
        // Comes before the cards, so that slash is shown with an enchantment added and hammer
        // without one from here.
        slash.AddEnchantment(1);
        Enchantment(slash, 0, 28);
        Enchantment(hammer, 0, 84);
        Enchantment(slash, 1, 140);

        for (var i = 0; i < 4; i++)
        {
            var line = CmpUpgradeType.Spawn(Board);
            line.SetContent(
                new UpgradeDesc
                {
                    localizationToken = "ui_tool_power",
                    upgradeBarType = (UpgradeBarType)i,
                    baseVal = 10,
                    growthVal = 4 + i * 3,
                    maxProg = 80,
                    showPercent = i == 1,
                },
                3
            );
            Put(line, 85, 177 + i * 21);
            // Only the third bar is upgraded, from 3 to 4, after 0.2 seconds. The variable line
            // belongs to this pass of the loop, so the delayed call still reaches the right bar.
            if (i == 2)
                Game.DelayedFunction(() => line.Upgrade(4), 0.2f);
        }
        for (var i = 0; i < 2; i++)
        {
            var material = CmpUpgradeMat.Spawn(Board);
            material.SetContent(Game.Def.uiAtlas, "item_icon_64", "", 3, i == 0, DefManager.GetItemDef(64));
            Put(material, 30 + i * 32, 262);
            // The contents are revealed by a coroutine, which has to be started for each material.
            Game.StartCR(material.ShowContentsCR());
        }
        var (tool, place) = (DefManager.GetToolDef(0)!, 0);
        foreach (var id in tool.modificationDefIds.Take(2))
        {
            var slot = CmpToolModificationSlot.Spawn(Board);
            slot.SetContent(tool, DefManager.GetToolModDef<ToolModDef>(id)!);
            // Selects the second modification; place is still the current number here, as it is
            // raised only in the next statement.
            slot.SetSelected(place == 1);
            // The old value of place is used before it is raised, giving x = 100 and then 134.
            Put(slot, 100 + 34 * place++, 262);
        }
    }

    void Enchantment(AbilityInst ability, int number, float y)
    {
        var card = CmpEnchantment.Spawn(Board);
        // The number is an index into the ability's own list, and the entry found there is the id
        // to look up. Slash therefore needs at least two enchantments.
        card.SetContent(AI_DefManager.abilityEnchantmentData.GetDefOfId(ability.def!.enchantments[number].id)!, ability, ability.def);
        Put(card, 85, y);
    }
}
