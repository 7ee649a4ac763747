namespace Emberway;

/// <summary>A grid of like widgets under a title; it measures itself, so that several can stand below each other.</summary>
public abstract class CmpTitledGroup<T> : OrvCmp
    where T : OrvCmp
{
    OrvLabel Title_OrvLabel = null!;
    OrvLabel SubTitle_OrvLabel = null!;

    protected UIGrid Grid_UIGrid = null!;

    public readonly List<T> cmps = [];

    /// <summary>Around all that is seen of it, in its own pixels.</summary>
    public Rect finalBounds;

    /// <summary>Without a title there is no subtitle either.</summary>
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
