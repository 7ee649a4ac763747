namespace Emberway;

/// <summary>Centres one child of a list, with its own margins at the ends of the list.</summary>
public sealed class OrvCenterOnChild : UICenterOnChild
{
    /// <summary>How far beyond the content's upper edge the centre can go, in interface pixels.</summary>
    public float topYSettleOffset;

    public float botYSettleOffset;

    /// <summary>The middle of the view once it has come to rest on the child, so that a short drag or the wheel can leave the ends.</summary>
    protected override Vector2 RestingPlace(UIScrollView view, Transform child)
    {
        var middle = view.Panel.ClipArea.Center;
        return middle - Within(view, middle - PlaceOf(view, child));
    }

    protected override Vector2 Within(UIScrollView view, Vector2 distance)
    {
        var settled = base.Within(view, distance);
        var (seen, content) = (view.Panel.ClipArea, view.ContentBounds);
        var (top, bottom) = (seen.Top - content.Top, seen.Y - content.Y);
        // Half a row from its end, a list rests at the end: otherwise its first and last row would always stay partly hidden.
        var near = view.MovesY && Object.Get<UIGrid>() is { } rows ? rows.CellHeight / 2f : 0;
        if (settled.Y > distance.Y || near > 0 && (top >= bottom || distance.Y < top + near))
            settled.Y = top - topYSettleOffset;
        else if (settled.Y < distance.Y || near > 0 && distance.Y > bottom - near)
            settled.Y = bottom - botYSettleOffset;
        return settled;
    }
}
