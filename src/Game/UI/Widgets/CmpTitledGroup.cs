namespace Emberway;

/// <summary>A grid of equal widgets with a title. It calculates its size, so that several can be placed below each other.</summary>
public abstract class CmpTitledGroup<T> : OrvCmp
    where T : OrvCmp
{
    OrvLabel Title_OrvLabel = null!;
    OrvLabel SubTitle_OrvLabel = null!;

    protected UIGrid Grid_UIGrid = null!;

    public readonly List<T> cmps = [];

    /// <summary>The visible area in its own pixels.</summary>
    public Rect finalBounds;

    /// <summary>Without a title the subtitle is hidden too.</summary>
    protected void Begin(string title, string subtitle)
    {
        UIComponents.CleanupOrvCmpList(cmps);
        Title_OrvLabel.Object.SetActive(title != "");
        SubTitle_OrvLabel.Object.SetActive(title != "");
        (Title_OrvLabel.label.Text, SubTitle_OrvLabel.label.Text) = (title, subtitle);
    }

    protected void End()
    {
        Grid_UIGrid.Reposition();
        finalBounds = UIBounds.Relative(transform);
    }

    public override void Destroy()
    {
        UIComponents.CleanupOrvCmpList(cmps);
        base.Destroy();
    }
}
