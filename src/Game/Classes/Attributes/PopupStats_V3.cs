/*
 * Fills a scrolling grid with one row per entry of a fixed list, reading the values from the
 * player once, in Init. The rows don't follow later changes of the attributes; only another Init
 * renews them. The list sets both the order and the gaps between groups.
 */
namespace Emberway;

/// <summary>The hero's current attribute values.</summary>
public sealed class PopupStats_V3 : UIWindow
{
    /// <summary>None gives an empty line.</summary>
    static readonly Attrib[] attribs =
    [
        Attrib.Health,
        Attrib.Damage,
        Attrib.MagicDamage,
        Attrib.None,
        Attrib.Defense,
        Attrib.MagicDefense,
        Attrib.None,
        Attrib.Strength,
        Attrib.Intelligence,
        Attrib.Dexterity,
        Attrib.Vitality,
        Attrib.None,
        Attrib.AttackSpeed,
        Attrib.CriticalRate,
        Attrib.CriticalDamage,
        Attrib.None,
        Attrib.None,
    ];

    UIScrollView Mask_UIScrollView = null!;
    UIGrid StatGrid_UIGrid = null!;
    OrvButton Close_OrvButton = null!;

    readonly List<CmpLineStat> cmps = [];

    protected override void OnMade() => Close_OrvButton.Subscribe(Close);

    public override void Init()
    {
        base.Init();
        HoldRun();
        // Rows of an earlier Init go first, or the list would grow with each one.
        UIComponents.CleanupOrvCmpList(cmps);
        foreach (var attrib in attribs)
        {
            var row = CmpLineStat.Spawn(StatGrid_UIGrid.Transform);
            var (name, value) =
                attrib == Attrib.None
                    ? ("", "")
                    : (
                        attrib.LocalizedNameEX(),
                        AttribAdditions.GetAttribValueString(attrib, Game.player.GetAttributeValue(attrib), null, wrap: false, plus: false)
                    );
            // Count is read before the row is added, so the first row (0) gets the backing, the
            // second (1) doesn't. Empty lines count too, which keeps the stripes regular.
            row.SetContent(name, value, cmps.Count % 2 == 0);
            cmps.Add(row);
        }
        // The grid is laid out once all rows exist, and only then is the scroll view told to
        // measure and reset.
        StatGrid_UIGrid.Reposition();
        Mask_UIScrollView.ForgetBounds();
        Mask_UIScrollView.ResetPosition();
    }
}
