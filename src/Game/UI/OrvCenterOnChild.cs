namespace Emberway;

/// <summary>Centres one child of a list, with its own margins at the ends of the list.</summary>
public sealed class OrvCenterOnChild : UICenterOnChild
{
    /// <summary>How far beyond the content's upper edge the centre can go, in interface pixels.</summary>
    public float topYSettleOffset;

    public float botYSettleOffset;

    protected override Vector2 Within(UIScrollView view, Vector2 distance)
    {
        var settled = base.Within(view, distance);
        if (settled.Y > distance.Y)
            settled.Y -= topYSettleOffset;
        else if (settled.Y < distance.Y)
            settled.Y -= botYSettleOffset;
        return settled;
    }
}
