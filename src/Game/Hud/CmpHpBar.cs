namespace Emberway;

/// <summary>The health bar that hangs over a monster.</summary>
public sealed partial class CmpHpBar : OrvCmp
{
    /// <summary>None while there is nothing to hang it in.</summary>
    public static CmpHpBar? Spawn(Transform? parent, Monster monster) => parent is null ? null : UIComponents.ObjFromTemplate<CmpHpBar>("CmpHpBar", parent);

    public void SetType(MonsterDef def) { }

    public void SetProperties(float fillAmount, int hpLeft) { }
}
