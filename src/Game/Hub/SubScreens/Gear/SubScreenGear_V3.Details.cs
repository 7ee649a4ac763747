/*
 * Fills the details beside the gear list when a cell is clicked. FindRows must have split the
 * grid's rows first: those at the front show the fixed stats, the rest the piece's attributes.
 * OnCmpClick then marks the cell, writes the texts, compares the piece with the equipped one, and
 * arranges the rows.
 */
namespace Emberway;

/// <summary>The details of the selected piece, compared with the equipped one.</summary>
public sealed partial class SubScreenGear_V3
{
    const int RoomyRows = 4;

    /// <summary>
    /// The order is that of the rows on screen, as ShowStats pairs the two by position.
    /// </summary>
    static readonly (Attrib Attribute, Func<GearDef, int> Value)[] Stats =
    [
        (Attrib.Damage, def => def.atk),
        (Attrib.MagicDamage, def => def.matk),
        (Attrib.Defense, def => def.def),
        (Attrib.MagicDefense, def => def.mdef),
    ];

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
        // The template needs at least as many rows as there are Stats, four here; with fewer, the
        // range throws.
        var rows = RowGrid_UIGrid.GetChildren().Select(row => new AttribDisplay(row)).ToArray();
        (statDisplays, attribDisplays) = (rows[..Stats.Length], rows[Stats.Length..]);
    }

    public void OnCmpClick(CmpGear cmp)
    {
        selected = cmp;
        // Cleared before the cell is refreshed, so that its badge goes at once; the tabs' badges
        // follow at the end.
        PlayerManager.ClearNewGearDataFlag(cmp.def.id);
        cmp.Refresh();
        foreach (var cell in cmps)
            cell.SetSelected(cell == cmp);
        ItemLabel_UILabel.Text = cmp.def.Name;
        DetailIcon_UISprite.Sprite = cmp.def.IconSpriteName;
        // Other gear gets an empty text, which also removes the subtype of a weapon selected
        // before.
        SubtitleLabel_UILabel.Text = cmp.def.type == GearType.Weapon ? Game.TEXT("gear_subtype_" + cmp.def.subtype.ToString().ToLowerInvariant()) : "";
        ShowStats(cmp, cmps.FindLast(cell => cell.equipped));
        ShowAttribs(cmp.def);
        ArrangeRows();
        ShowButtons(cmp);
        RefreshTabNotifs();
    }

    void ShowStats(CmpGear piece, CmpGear? worn)
    {
        // A weapon with more attack can be worse: slower, or not made for the hero's class. So the damage per second decides on the colour.
        var gain = piece.def.type == GearType.Weapon && worn is not null ? Math.Sign(DamageWith(piece) - DamageWith(worn)) : (int?)null;
        foreach (var (row, (attribute, stat)) in statDisplays.Zip(Stats))
        {
            // An owned piece with a stat of 20 and a Forged of 1.25 gives 25; an unowned one stays
            // at 20. For a weapon, the value compared against is shifted by the sign of the damage
            // gain: attack 50 with better damage is compared with 49, so it counts as a rise even
            // if the worn weapon has 60. With nothing worn, the value is compared with itself.
            var value = Strength(piece, stat);
            if (value > 0)
                row.Show(NameOf(attribute) + ":", AttribAdditions.GetFinalComparedVal(worn is null ? value : value - gain ?? Strength(worn, stat), value));
            else
                row.Hide();
        }
    }

    /// <summary>
    /// A weapon that isn't owned is judged as a Basic one at its required level. Rounding makes
    /// tiny differences equal: 100.2 and 100.4 both give 100.
    /// </summary>
    static int DamageWith(CmpGear weapon) =>
        (int)MathF.Round(Game.player.GetDPSWith(weapon.inst ?? DefManager.GenerateGearInstance(weapon.def, Rarity.Basic, weapon.def.requiredLevel)));

    /// <summary>Includes the upgrades of an owned piece, which make it stronger than the one in the shop.</summary>
    static int Strength(CmpGear piece, Func<GearDef, int> stat) => (int)MathF.Round(stat(piece.def) * (piece.inst?.Forged ?? 1));

    void ShowAttribs(GearDef def)
    {
        // Runs over the rows, not the attributes, so rows left from a longer piece are hidden. An
        // attribute with value 0 hides its row too.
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
        // Five rows give a height of 9, four give 11.
        RowGrid_UIGrid.CellHeight = RowGrid_UIGrid.GetChildren().Count > RoomyRows ? 9 : 11;
        RowGrid_UIGrid.Reposition();
    }

    /// <summary>
    /// The text's key holds the attribute's number, so renumbering Attrib would show the wrong
    /// names.
    /// </summary>
    static string NameOf(Attrib attribute) => Game.TEXT($"ui_attrib_name_{(int)attribute}");
}
