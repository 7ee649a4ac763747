namespace Emberway;

/// <summary>A dungeon in the list: its sign, or a lock while its way in hasn't been found.</summary>
public sealed class CmpDungeonSlot : OrvCmp
{
    const string CMP_NAME = "CmpDungeonSlot";

    OrvButton CmpDungeonSlot_OrvButton = null!;
    BoxCollider2D CmpDungeonSlot_BoxCollider2D = null!;
    UISprite icon_UISprite = null!;
    Transform lock_T = null!;
    Transform dim_T = null!;
    Transform selectedFrame_T = null!;
    Transform new_Icon_T = null!;

    public DungeonDef? currentDef;
    public DungeonInst? currentInst;
    public MapAreaDef? currentMapArea;

    /// <summary>Its place in the whole list.</summary>
    public int selectionIndex;

    public OrvButton Button => CmpDungeonSlot_OrvButton;

    public static CmpDungeonSlot Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpDungeonSlot>(CMP_NAME, parent)!;
        made.SetSelected(false);
        return made;
    }

    public void SetContent(DungeonDef? def)
    {
        CmpDungeonSlot_BoxCollider2D.Enabled = def is not null;
        if (def is null)
        {
            foreach (var part in (Transform[])[dim_T, lock_T, new_Icon_T])
                part.SetActive(false);
            icon_UISprite.Sprite = "";
            return;
        }
        (currentDef, currentInst) = (def, PlayerManager.dungeonData.GetInst((int)def.dungeonId));
        currentMapArea = Map.CurrentMap?.GetMapArea((int)def.dungeonId);
        GameSlots.ShowIcon(icon_UISprite, currentInst is null ? null : def.Icon, "Atlases/UI");
        lock_T.SetActive(currentInst is null);
        dim_T.SetActive(currentInst is null);
        new_Icon_T.SetActive(currentInst is { isNew: true });
    }

    public void SetSelected(bool active) => selectedFrame_T.SetActive(active);

    /// <summary>Selects one and no other. What was new about it has been seen.</summary>
    public static CmpDungeonSlot? SetSelected(List<CmpDungeonSlot> slots, int selectedIndex)
    {
        foreach (var slot in slots)
            slot.SetSelected(slot.selectionIndex == selectedIndex);
        var selected = slots.Find(slot => slot.selectionIndex == selectedIndex);
        if (selected?.currentInst is not { isNew: true } inst)
            return selected;
        inst.isNew = false;
        GameSlots.SeenNew();
        selected.SetContent(selected.currentDef);
        return selected;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
