namespace Emberway;

public sealed class CmpMiniGameSlot : CmpGameSlot
{
    const string CMP_NAME = "CmpMiniGameSlot";

    OrvButton CmpMiniGameSlot_OrvButton = null!;
    BoxCollider2D CmpMiniGameSlot_BoxCollider2D = null!;

    public MinigameDef? currentDef;
    public MinigameInst? currentInst;

    public override OrvButton Button => CmpMiniGameSlot_OrvButton;

    protected override BoxCollider2D Collider => CmpMiniGameSlot_BoxCollider2D;

    public static CmpMiniGameSlot Spawn(Transform parent) => Spawn<CmpMiniGameSlot>(CMP_NAME, parent);

    public void SetContent(MinigameDef? def)
    {
        (currentDef, currentInst) = (def, def is null ? null : PlayerManager.minigameData.GetInst(def.id));
        if (def is null)
            ShowNothing();
        else
            Show(def.Icon, "Atlases/Pastimes", currentInst is not null, currentInst is { isNew: true });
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
