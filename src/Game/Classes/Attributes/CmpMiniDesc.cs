/*
 * Shows a title and a body text on a coloured background, as a pooled row that Destroy hands back.
 * SetProperties must run after Spawn, because it stores the index from which the body text is
 * looked up. A language change refreshes only the body; the title stays as the caller passed it.
 */
namespace Emberway;

/// <summary>A note that explains one attribute.</summary>
public sealed class CmpMiniDesc : OrvCmp
{
    public const string cmpName = "CmpMiniDesc";

    UILabel title_UILabel = null!;
    UILabel body_UILabel = null!;
    UISprite bg_UISprite = null!;
    /// <summary>
    /// The row's position in the list of displayed attributes, not the Attrib number.
    /// </summary>
    int _attributeIndex;

    public UIWidget CmpMiniDesc_UIWidget = null!;

    public static CmpMiniDesc Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpMiniDesc>(cmpName, parent)!;

    public void SetProperties(string title, int attributeIndex, Color background)
    {
        _attributeIndex = attributeIndex;
        title_UILabel.Text = title;
        bg_UISprite.Color = background;
        Refresh();
    }

    public void Refresh() => body_UILabel.Text = Game.TEXT($"ui_attrib_desc_{_attributeIndex}");

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        Refresh();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
