/*
 * Fills one row with a modification's icon, name and description. A caller spawns the row from the
 * template, calls SetContent, and ends with Destroy, which hands the object back to the pool under
 * the same CMP_NAME.
 */
namespace Emberway;

/// <summary>The description of a modification.</summary>
public sealed class CmpToolModDetails : OrvCmp
{
    public const string CMP_NAME = "CmpToolModDetails";

    OrvLabel Name_OrvLabel = null!;
    OrvLabel Desc_OrvLabel = null!;
    UISprite Icon_UISprite = null!;

    public static CmpToolModDetails Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpToolModDetails>(CMP_NAME, parent)!;

    public void SetContent(ToolModDef mod, int position)
    {
        // The sibling index decides where the row stands among its parent's children, so rows keep
        // the caller's order.
        transform.SiblingIndex = position;
        Icon_UISprite.Sprite = mod.Icon;
        (Name_OrvLabel.label.Text, Desc_OrvLabel.label.Text) = (mod.Name, mod.Desc);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
