using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Arranges its children in cells, in sibling order, from the upper left: across first, or down first when <see cref="Vertical"/> is set. The pivot
/// sets which point of the whole grid is at the object's position.
/// </summary>
public sealed class UIGrid : Component
{
    public int CellWidth { get; set; } = 32;

    public int CellHeight { get; set; } = 32;

    /// <summary>The cell's width and height together; templates write "32 16".</summary>
    public Vector2 Cell
    {
        get => new(CellWidth, CellHeight);
        set => (CellWidth, CellHeight) = ((int)value.X, (int)value.Y);
    }

    /// <summary>The number of cells in a line; 0 keeps all in one line.</summary>
    public int Columns { get; set; }

    public bool Vertical { get; set; }

    public UIPivot Pivot { get; set; } = UIPivot.TopLeft;

    /// <summary>Inactive children take no cell.</summary>
    public bool HideInactive { get; set; } = true;

    /// <summary>Raised after each layout.</summary>
    public event Action? Repositioned;

    protected override void OnEnable() => Reposition();

    /// <summary>The children that have a cell, in order.</summary>
    public List<Transform> GetChildren()
    {
        var children = new List<Transform>();
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            if (HasCell(Transform.GetChild(i)))
                children.Add(Transform.GetChild(i));
        }
        return children;
    }

    bool HasCell(Transform child) => !HideInactive || child.Object.ActiveSelf;

    public void Reposition()
    {
        var count = 0;
        for (var i = 0; i < Transform.ChildCount; i++)
            count += HasCell(Transform.GetChild(i)) ? 1 : 0;
        var line = Columns > 0 ? Math.Min(Columns, count) : count;
        if (line == 0)
            return;
        var lines = (count + line - 1) / line;
        var last = Vertical ? new Vector2(lines - 1, line - 1) : new Vector2(line - 1, lines - 1);
        var pivot = Pivot.ToVector();
        var start = new Vector2(-pivot.X * last.X * CellWidth, (1 - pivot.Y) * last.Y * CellHeight);
        var index = 0;
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var child = Transform.GetChild(i);
            if (!HasCell(child))
                continue;
            var (along, across) = (index % line, index / line);
            var (x, y) = Vertical ? (across, along) : (along, across);
            child.LocalPosition = new Vector3(start.X + x * CellWidth, start.Y - y * CellHeight, child.LocalPosition.Z);
            index++;
        }
        Object.GetInParents<UIScrollView>()?.ForgetBounds();
        Repositioned?.Invoke();
    }
}
