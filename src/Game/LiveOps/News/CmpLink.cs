/*
 * Shows one link as a pooled button. Spawn fills it, a click recolours it and opens the page, and
 * Destroy returns it to the pool under the same template name.
 */
namespace Emberway;

/// <summary>A link to a web page. It changes its colour after a click.</summary>
public sealed class CmpLink : OrvCmp
{
    const string cmpName = "CmpLink";

    LocalizedLink link = new();

    OrvButton CmpLink_OrvButton = null!;
    OrvLabel Address_OrvLabel = null!;

    public static CmpLink Spawn(Transform parent, LocalizedLink link)
    {
        var made = UIComponents.ObjFromTemplate<CmpLink>(cmpName, parent)!;
        made.CmpLink_OrvButton.clickCallback = made.ClickedLink;
        made.link = link;
        // A reused button may still have the colour of a visited link.
        made.Address_OrvLabel.Color = UILabelColorType.LinkBlueUnVisited;
        // Without a label the host name is shown. The address must be absolute here, or the Uri
        // constructor throws.
        made.Address_OrvLabel.label.Text = link.GetFinalLabel() is { Length: > 0 } label ? label : new Uri(link.URL).Host;
        return made;
    }

    void ClickedLink()
    {
        Address_OrvLabel.Color = UILabelColorType.LinkBlueVisited;
        WebLinks.Open(link.URL);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
