namespace Emberway;

/// <summary>A line of text in one of the developer's lists.</summary>
public sealed class CmpDebugEntry : OrvCmp
{
    const string CMP_NAME = "CmpDebugEntry";

    UILabel CmpDebugEntry_LBL_UILabel = null!;

    public static CmpDebugEntry Spawn(Transform parent, string content)
    {
        var row = UIComponents.ObjFromTemplate<CmpDebugEntry>(CMP_NAME, parent)!;
        row.SetContent(content);
        return row;
    }

    public void SetContent(string content) => CmpDebugEntry_LBL_UILabel.Text = content;

    /// <summary>Information about the machine, one fact per line.</summary>
    public static void ListSystem(UIGrid grid)
    {
        foreach (var (name, value) in SystemInfo.Describe())
            Spawn(grid.Transform, $"{name}: {value}");
        grid.Reposition();
    }

    public override void Destroy() => ObjectPooling.Despawn(this, CMP_NAME);
}
