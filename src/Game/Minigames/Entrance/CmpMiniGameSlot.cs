namespace Emberway;

/// <summary>A minigame in the list: its sign, or a lock while it hasn't been found.</summary>
public sealed class CmpMiniGameSlot : OrvCmp
{
    const string CMP_NAME = "CmpMiniGameSlot";

    OrvButton CmpMiniGameSlot_OrvButton = null!;
    BoxCollider2D CmpMiniGameSlot_BoxCollider2D = null!;
    UISprite icon_UISprite = null!;
    Transform lock_T = null!;
    Transform dim_T = null!;
    Transform selectedFrame_T = null!;
    Transform new_Icon_T = null!;

    public MinigameDef? currentDef;
    public MinigameInst? currentInst;

    /// <summary>Its place in the whole list.</summary>
    public int selectionIndex;

    public OrvButton Button => CmpMiniGameSlot_OrvButton;

    public static CmpMiniGameSlot Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpMiniGameSlot>(CMP_NAME, parent)!;
        made.SetSelected(false);
        return made;
    }

    public void SetContent(MinigameDef? def)
    {
        CmpMiniGameSlot_BoxCollider2D.Enabled = def is not null;
        if (def is null)
        {
            foreach (var part in (Transform[])[dim_T, lock_T, new_Icon_T])
                part.SetActive(false);
            icon_UISprite.Sprite = "";
            return;
        }
        (currentDef, currentInst) = (def, PlayerManager.minigameData.GetInst(def.id));
        GameSlots.ShowIcon(icon_UISprite, currentInst is null ? null : def.Icon, "Atlases/Pastimes");
        lock_T.SetActive(currentInst is null);
        new_Icon_T.SetActive(currentInst is { isNew: true });
    }

    public void SetSelected(bool active) => selectedFrame_T.SetActive(active);

    /// <summary>Selects one and no other. What was new about it has been seen.</summary>
    public static CmpMiniGameSlot? SetSelected(List<CmpMiniGameSlot> slots, int selectedIndex)
    {
        foreach (var slot in slots)
            slot.SetSelected(slot.selectionIndex == selectedIndex);
        var selected = slots.Find(slot => slot.selectionIndex == selectedIndex);
        if (selected?.currentInst is not { } inst)
            return selected;
        if (inst.isNew)
        {
            inst.isNew = false;
            GameSlots.SeenNew();
        }
        selected.SetContent(selected.currentDef);
        return selected;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
