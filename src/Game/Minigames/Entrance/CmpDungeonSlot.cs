namespace Emberway;

public sealed class CmpDungeonSlot : CmpGameSlot
{
    const string CMP_NAME = "CmpDungeonSlot";

    OrvButton CmpDungeonSlot_OrvButton = null!;
    BoxCollider2D CmpDungeonSlot_BoxCollider2D = null!;

    public DungeonDef? currentDef;
    public DungeonInst? currentInst;
    public MapAreaDef? currentMapArea;

    public override OrvButton Button => CmpDungeonSlot_OrvButton;

    protected override BoxCollider2D Collider => CmpDungeonSlot_BoxCollider2D;

    public static CmpDungeonSlot Spawn(Transform parent) => Spawn<CmpDungeonSlot>(CMP_NAME, parent);

    public void SetContent(DungeonDef? def)
    {
        currentDef = def;
        currentInst = def is null ? null : PlayerManager.dungeonData.GetInst((int)def.dungeonId);
        currentMapArea = def is null ? null : Map.CurrentMap?.GetMapArea((int)def.dungeonId);
        if (def is null)
            ShowNothing();
        else
            Show(def.Icon, "Atlases/UI", currentInst is not null, currentInst is { isNew: true }, dimmed: currentInst is null);
    }

    protected override bool SeeNews()
    {
        if (currentInst is not { isNew: true } inst)
            return false;
        inst.isNew = false;
        return true;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
