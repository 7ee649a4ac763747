/*
 * Lists a titled description for each displayed attribute and returns to the hero's page when
 * closed. The rows are made on the first Init and kept for later ones, since they hold only texts
 * and colours. A language change throws them away and builds them again, because their titles are
 * composed here.
 */
namespace Emberway;

/// <summary>Explains the ten attributes of the hero.</summary>
public sealed class SubScreenAttributes : UIWindow
{
    readonly List<CmpMiniDesc> attribDescs = [];

    OrvButton Close_OrvButton = null!;
    UIGrid MiniDescGrid_UIGrid = null!;
    UIScrollView MiniDescScroll_UIScrollView = null!;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        Close_OrvButton.Subscribe(Back);
        CloseOnDim();
    }

    public override void Init()
    {
        if (attribDescs.Count == 0)
            ListAttributes();
        MiniDescGrid_UIGrid.Reposition();
        MiniDescScroll_UIScrollView.ResetPosition();
        base.Init();
    }

    void ListAttributes()
    {
        foreach (var (i, attribute) in Game.displayAttribs.Index())
        {
            var row = CmpMiniDesc.Spawn(MiniDescGrid_UIGrid.Transform);
            // The name goes by the attribute's own number, the description by its position i, so
            // reordering displayAttribs shifts the descriptions against the names.
            row.SetProperties(Title(attribute), i, i % 2 == 0 ? Colors.lightGreyHalfA : Colors.darkGreyHalfA);
            attribDescs.Add(row);
        }
    }

    /// <summary>The full name, and the short one that lists of attributes have room for.</summary>
    static string Title(DisplayAttrib attribute)
    {
        // The cast needs DisplayAttrib and Attrib to use the same numbers. A brief name that
        // differs from the full one only in case is left out.
        var (name, brief) = (((Attrib)attribute).LocalizedNameEX(), CmpCharacterStats.ShortName(attribute));
        return name.Equals(brief, StringComparison.OrdinalIgnoreCase) ? name : $"{name} ({brief})";
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        // Before the first Init there is nothing to renew; ListAttributes will then use the new
        // language anyway.
        if (attribDescs.Count == 0)
            return;
        UIComponents.CleanupOrvCmpList(attribDescs);
        ListAttributes();
        MiniDescGrid_UIGrid.Reposition();
    }

    /// <summary>Returns to the hero's page, from which this screen was opened.</summary>
    protected override void Back()
    {
        // A refused click must neither close this window nor open the other.
        if (!CanClick())
            return;
        Close();
        UI.ShowSubScreen(UISubType.SubScreenPlayer_V3);
    }
}
