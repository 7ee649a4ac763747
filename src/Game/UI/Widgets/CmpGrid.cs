namespace Emberway;

/// <summary>A row of cells for a page of widgets, with an optional frame. It has no template.</summary>
public sealed class CmpGrid : OrvCmp
{
    const int FrameMargin = 11;

    public static readonly string cmpName = nameof(CmpGrid);

    public UIWidget widget = null!;
    public UIGrid grid = null!;
    public UISprite? frame;

    public static CmpGrid? Spawn(Transform parent, string transformName, int childCount, int cellWidth, int cellHeight, UIPivot pivot)
    {
        if (ObjectPooling.Spawn<CmpGrid>(cmpName) is not { } row)
            return null;
        row.gameObject.Name = transformName;
        row.transform.SetParent(parent, false);
        row.grid ??= row.gameObject.Add<UIGrid>();
        row.widget ??= row.gameObject.Add<UIWidget>();
        (row.grid.CellWidth, row.grid.CellHeight) = (cellWidth, cellHeight);
        (row.grid.Pivot, row.grid.HideInactive) = (pivot, true);
        row.widget.SetSize(childCount * cellWidth, cellHeight);
        return row;
    }

    /// <summary>Creates a frame around the present children, once per row.</summary>
    public void AddBackgroundFrame(int depth) => frame ??= CmpFrame.AddFrameToTransform(Game.Def.uiAtlas, "panel_frame_brown", transform, depth, FrameMargin);

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
