namespace Emberway;

/// <summary>A name with its value. Every second line of a list has a darker background.</summary>
public sealed class CmpLineStat : OrvCmp
{
    public const string CMP_NAME = "CmpLineStat";

    UILabel StatLabel_UILabel = null!;
    UILabel StatValue_UILabel = null!;
    Transform Backing_T = null!;

    public static CmpLineStat Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpLineStat>(CMP_NAME, parent)!;

    public void SetContent(string label, string value, bool backing)
    {
        (StatLabel_UILabel.Text, StatValue_UILabel.Text) = (label, value);
        Backing_T.SetActive(backing);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
