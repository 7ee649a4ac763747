namespace Emberway;

/// <summary>The details of the selected piece, compared with the equipped one.</summary>
public sealed partial class SubScreenGear_V3
{
    static readonly (Attrib Attribute, Func<GearDef, int> Value)[] Stats =
    [
        (Attrib.Damage, def => def.atk),
        (Attrib.MagicDamage, def => def.matk),
        (Attrib.Defense, def => def.def),
        (Attrib.MagicDefense, def => def.mdef),
    ];

    AttribDisplay dpsDisplay = null!;
    AttribDisplay[] statDisplays = [];
    AttribDisplay[] attribDisplays = [];

    Transform Details_T = null!;
    UISprite DetailFrame_UISprite = null!;
    UISprite DetailIcon_UISprite = null!;
    UILabel ItemLabel_UILabel = null!;
    UILabel SubtitleLabel_UILabel = null!;
    UILabel StateLabel_UILabel = null!;
    UIGrid RowGrid_UIGrid = null!;

    void FindRows()
    {
        var rows = RowGrid_UIGrid.GetChildren().Select(row => new AttribDisplay(row)).ToArray();
        (dpsDisplay, statDisplays, attribDisplays) = (rows[0], rows[1..(Stats.Length + 1)], rows[(Stats.Length + 1)..]);
    }

    public void OnCmpClick(CmpGear cmp)
    {
        selected = cmp;
        PlayerManager.ClearNewGearDataFlag(cmp.def.id);
        cmp.Refresh();
        foreach (var cell in cmps)
            cell.SetSelected(cell == cmp);
        ItemLabel_UILabel.Text = cmp.def.Name;
        DetailIcon_UISprite.Sprite = cmp.def.IconSpriteName;
        SubtitleLabel_UILabel.Text = cmp.def.type == GearType.Weapon ? Game.TEXT("gear_subtype_" + cmp.def.subtype.ToString().ToLowerInvariant()) : "";
        ShowStats(cmp, cmps.FindLast(cell => cell.equipped));
        ShowAttribs(cmp.def);
        if (cmp.def.subtype == GearSubtype.Hair)
        {
            dpsDisplay.Show(Game.TEXT("ui_gear_only_looks"), "");
            statDisplays[0].Show(Game.TEXT("ui_gear_worn_as_helmet"), "");
        }
        ArrangeRows();
        ShowButtons(cmp);
        RefreshTabNotifs();
    }

    void ShowStats(CmpGear piece, CmpGear? worn)
    {
        // A weapon with more attack can still be worse: slower, or not made for the hero's class.
        if (piece.def.type == GearType.Weapon)
            dpsDisplay.Show(LocalizationManager.NameAndValue(Game.TEXT("ui_common_dps")), Compared(DamageWith));
        else
            dpsDisplay.Hide();
        foreach (var (row, (attribute, stat)) in statDisplays.Zip(Stats))
        {
            if (Strength(piece, stat) > 0)
                row.Show(LocalizationManager.NameAndValue(NameOf(attribute)), Compared(gear => Strength(gear, stat)));
            else
                row.Hide();
        }

        string Compared(Func<CmpGear, int> value) => AttribAdditions.GetFinalComparedVal(value(worn ?? piece), value(piece));
    }

    static int DamageWith(CmpGear weapon) =>
        (int)MathF.Round(Game.player.GetDPSWith(weapon.inst ?? DefManager.GenerateGearInstance(weapon.def, Rarity.Basic, weapon.def.requiredLevel)));

    /// <summary>Includes the upgrades of an owned piece, which make it stronger than the one in the shop.</summary>
    static int Strength(CmpGear piece, Func<GearDef, int> stat) => (int)MathF.Round(stat(piece.def) * (piece.inst?.Forged ?? 1));

    void ShowAttribs(GearDef def)
    {
        for (var i = 0; i < attribDisplays.Length; i++)
        {
            if (def.attribs.ElementAtOrDefault(i) is { value: not 0 } entry)
                attribDisplays[i]
                    .Show(NameOf(entry.attribute), AttribAdditions.GetAttribValueString(entry.attribute, entry.value, null, wrap: false, plus: true));
            else
                attribDisplays[i].Hide();
        }
    }

    /// <summary>Reduces the line spacing for pieces with many attributes.</summary>
    void ArrangeRows()
    {
        RowGrid_UIGrid.CellHeight = RowGrid_UIGrid.GetChildren().Count switch
        {
            <= 4 => 11,
            5 => 10,
            _ => 9,
        };
        RowGrid_UIGrid.Reposition();
    }

    static string NameOf(Attrib attribute) => Game.TEXT($"ui_attrib_name_{(int)attribute}");
}
