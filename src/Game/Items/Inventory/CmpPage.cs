/*
 * Groups the rows of one inventory page and switches them off while the page is out of view. Other
 * code fills rows and calls TickActiveState with the panel that clips the page.
 */
namespace Emberway;

/// <summary>A page of rows with its own panel.</summary>
public sealed class CmpPage : OrvCmp
{
    const string cmpName = "CmpPage";
    const float Inwards = 0.1f;

    UIGrid CmpPage_UIGrid = null!;
    UISprite CmpPage_UISprite = null!;

    public readonly List<CmpInventoryRow> rows = [];
    public int index;

    public UIGrid grid => CmpPage_UIGrid;

    public UISprite frame => CmpPage_UISprite;

    public static CmpPage Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpPage>(cmpName, parent)!;

    public void SetBackground(UISprite backgroundToCopy)
    {
        frame.Atlas = backgroundToCopy.Atlas;
        frame.Sprite = backgroundToCopy.Sprite;
        frame.Type = backgroundToCopy.Type;
        frame.Size = backgroundToCopy.Size;
        frame.Depth = backgroundToCopy.Depth;
    }

    public void SetRowsState(bool active)
    {
        // Touches only rows whose state differs, so a call in each frame costs little while
        // nothing changes.
        foreach (var row in rows.Where(row => row.gameObject.ActiveInTree != active))
            row.SetActive(active);
    }

    /// <summary>Deactivates the rows while the page isn't visible.</summary>
    public void TickActiveState(UIPanel panel)
    {
        var corners = frame.Corners;
        var inwards = new Vector3(Inwards, 0, 0);
        // One visible top corner is enough. The points lie 0.1 inside the frame, so a page that
        // only touches the panel's edge doesn't count as visible.
        SetRowsState(panel.IsVisible(corners.TopLeft + inwards) || panel.IsVisible(corners.TopRight - inwards));
    }

    public override void Destroy()
    {
        base.Destroy();
        UIComponents.CleanupOrvCmpList(rows);
        ObjectPooling.Despawn(this, cmpName);
    }
}
