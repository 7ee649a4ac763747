namespace Emberway;

/// <summary>The position of one curve along a spline's length, and in its list of points.</summary>
public readonly record struct CurveInfo(float totalDist, float startDist, int startIndex)
{
    public float endDist => startDist + totalDist;

    public int midIndex => startIndex + 1;

    public int endIndex => startIndex + 2;
}
