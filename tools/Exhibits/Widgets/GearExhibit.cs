namespace Emberway;

/// <summary>The cells of the gear shop, and the rows that describe a piece of gear or a modification.</summary>
public sealed class GearExhibit : WidgetExhibit
{
    protected override string Name => "gear";

    protected override void Fill()
    {
        PlayerManager.AddGearInstance(new GearInstance { gearDefId = 2, level = 1 });
        Wearer.level = 5;
        var defs = DefManager.GetAllGearDefs();
        var offers = defs.Where(def => def.requiredLevel <= Wearer.level && PlayerManager.GetGearById(def.id) is null).OrderBy(def => def.goldCost).ToList();
        PlayerManager.ModifyGold(offers[0].goldCost - PlayerManager.Gold, true);
        var later = defs.Find(def => def.requiredLevel > 5)!;
        Cell("worn", defs.Find(def => def.id == Wearer.GetWeapon()!.gearDefId)!, 0);
        Cell("owned", defs.Find(def => def.id == 2)!, 1);
        Cell("sold", offers[0], 2);
        Cell("dear", offers[^1], 3);
        Cell("later", later, 4);
        PlayerManager.AddNewGearData(later.id, true);
        Cell("new", later, 5);
        Cell("chosen", later, 6).SetSelected(true);

        var gear = new GearInstance { gearDefId = 1, level = 7 };
        var perks = Enumerable.Range(0, 200).Select(DefManager.GetGearPerkDef).OfType<GearPerkDef>().Where(perk => perk.attributes.Length > 0).ToList();
        for (var i = 0; i < 2; i++)
        {
            var row = CmpGearPerk.Spawn(Board);
            row.SetContent(perks[i * 3], gear, i, false);
            Put(row, 85, 122 + i * CmpGearPerk.HEIGHT);
        }
        for (var i = 0; i < 2; i++)
        {
            var row = CmpGearSetBonus.Spawn(Board, i);
            row.SetContent(new GearSetBonusDef { numGear = 2 + i * 2, gearPerkDefId = perks[i + 1].id }, 3, 7);
            Put(row, 85, 182 + i * CmpGearSetBonus.HEIGHT);
        }
        var special = CmpGearSpecial.Spawn(Board, "cmpSpecialAttack");
        special.SetAttackSpecial(new GearInstance { gearDefId = defs.Find(def => def.CanDisplaySpecialAttack())!.id, level = 7 });
        Put(special, 85, 234);
        Put(CmpMiniGearPerk.Spawn(Board), 149, 62, "perk");
        var mod = CmpToolModDetails.Spawn(Board);
        mod.SetContent(DefManager.GetToolModDef<ToolModDef>(2)!, 0);
        Put(mod, 85, 272);
    }

    CmpGear Cell(string word, GearDef def, int index)
    {
        var cell = CmpGear.Spawn(Board);
        cell.SetContent(def, null);
        return Put(cell, 21 + index % 5 * 32, 20 + index / 5 * 42, word);
    }
}
