namespace Emberway;

/// <summary>The bonus of a power milestone, dimmed until it is reached.</summary>
public sealed class CmpPowerBonus : OrvCmp
{
    public const string CMP_NAME = "CmpPowerBonus";

    UILabel PowerStatsLabel_UILabel = null!;
    UILabel RequiredLabel_UILabel = null!;
    Transform Dim_T = null!;

    public GenericMilestone def = null!;

    public static CmpPowerBonus Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpPowerBonus>(CMP_NAME, parent)!;

    public void SetContent(GenericMilestone milestone, bool owned)
    {
        def = milestone;
        RequiredLabel_UILabel.Text = $"{def.requirement}";
        PowerStatsLabel_UILabel.Text = def.Desc;
        Dim_T.SetActive(!owned);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
