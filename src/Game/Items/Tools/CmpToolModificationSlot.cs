/*
 * Shows one modification of one tool as a selectable slot. Spawn gives an unselected slot,
 * SetContent stores the tool and modification and calls Refresh, and Refresh can be called again
 * alone when the equipped modification changes. The selected frame is separate and follows
 * SetSelected only.
 */
namespace Emberway;

/// <summary>A slot for choosing a modification.</summary>
public sealed class CmpToolModificationSlot : OrvCmp
{
    public const string CMP_NAME = "CmpToolModificationSlot";

    UISprite icon_UISprite = null!;
    Transform selectedFrame_T = null!;
    Transform Equipped_Sprite_T = null!;
    OrvLabel Count_LBL_OrvLabel = null!;

    public OrvButton CmpToolModificationSlot_OrvButton = null!;
    public ToolDef? toolDef;
    public ToolModDef? toolModDef;

    public static CmpToolModificationSlot Spawn(Transform parent)
    {
        var slot = UIComponents.ObjFromTemplate<CmpToolModificationSlot>(CMP_NAME, parent)!;
        slot.SetSelected(false);
        return slot;
    }

    public void SetContent(ToolDef tool, ToolModDef mod)
    {
        (toolDef, toolModDef) = (tool, mod);
        Refresh();
    }

    public void Refresh()
    {
        // Does nothing until SetContent has supplied both definitions, so an early Refresh leaves
        // the slot as it was.
        if (toolModDef is null || toolDef is null)
            return;
        icon_UISprite.Sprite = toolModDef.Icon;
        // If GetToolInst gives null, the comparison of null with an id is false and the equipped
        // mark stays hidden.
        Equipped_Sprite_T.SetActive(PlayerManager.GetToolInst(toolDef.id)?.equippedModDefId == toolModDef.id);
        Count_LBL_OrvLabel.label.Text = "";
        icon_UISprite.Color = toolModDef.id == toolDef.DefaultModDefId ? Colors.NORMAL_COLOR : Colors.DISABLED_COLOR;
    }

    public void SetSelected(bool selected) => selectedFrame_T.SetActive(selected);

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
