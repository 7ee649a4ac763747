namespace Emberway;

/// <summary>Brings one child of a list to the middle, and leaves room of its own at the list's ends.</summary>
public sealed class OrvCenterOnChild : UICenterOnChild
{
    /// <summary>How much higher than the content's edge the middle may go at the top, in interface pixels.</summary>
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
