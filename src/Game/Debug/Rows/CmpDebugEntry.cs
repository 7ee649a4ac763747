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

    /// <summary>Adds a row for each live operation above the others. Those that hold now are green.</summary>
    public static IEnumerable<CmpDebugEntry> ListLiveOps(UIGrid grid)
    {
        var place = 0;
        foreach (var table in LiveOps.inst?.Tables ?? [])
        {
            var row = Spawn(grid.Transform, $"{table.GetType().Name} {table}");
            row.transform.SiblingIndex = place++;
            row.CmpDebugEntry_LBL_UILabel.Color = table.GetColor();
            yield return row;
        }
    }

    /// <summary>Information about the machine, one fact per line.</summary>
    public static void ListSystem(UIGrid grid)
    {
        foreach (var (name, value) in SystemInfo.Describe())
            Spawn(grid.Transform, $"{name}: {value}");
        grid.Reposition();
    }

    public override void Destroy() => ObjectPooling.Despawn(this, CMP_NAME);
}
