namespace Emberway;

public sealed class CmpRelicGroup : CmpTitledGroup<CmpRelic>
{
    public const string CMP_NAME = "CmpRelicGroup";

    public static CmpRelicGroup Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpRelicGroup>(CMP_NAME, parent)!;

    /// <summary>New relics are marked once.</summary>
    public void SetContent(string title, string subtitle, IEnumerable<Relic> relics, Action<CmpRelic>? clicked, bool clickFirst)
    {
        Begin(title, subtitle);
        var seen = false;
        foreach (var relic in relics)
        {
            var slot = CmpRelic.Spawn(Grid_UIGrid.Transform);
            slot.transform.SiblingIndex = cmps.Count;
            slot.SetContent(relic, clicked);
            cmps.Add(slot);
            if (clickFirst && cmps.Count == 1)
                slot.Clicked();
            if (slot.inst is not { isNew: true })
                continue;
            slot.inst.isNew = false;
            seen = true;
        }
        End();
        if (seen)
            PlayerManager.SavePlayerData(toCloud: false);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
