namespace Emberway;

/// <summary>Places by the way run along the spline. The lengths are measured once, at the first question.</summary>
public sealed partial class Bezier2DSpline
{
    CurveInfo[] minMaxDists = [];

    public float totalDist { get; private set; }

    /// <summary>The curve that the last distance fell on, its length and the part of it.</summary>
    public int curIndex { get; private set; }

    public float curLineDist { get; private set; }

    public float curLineProgress { get; private set; }

    public void CalculateLength()
    {
        totalDist = 0;
        minMaxDists = new CurveInfo[CurveCount];
        for (var curve = 0; curve < CurveCount; curve++)
        {
            var length = Utils.Math.Bezier2DLength(points[2 * curve], points[2 * curve + 1], points[2 * curve + 2]);
            minMaxDists[curve] = new CurveInfo(length, totalDist, 2 * curve);
            totalDist += length;
        }
    }

    void MeasureOnce()
    {
        if (minMaxDists.Length == 0)
            CalculateLength();
    }

    /// <param name="progress">Beyond 1 past the end.</param>
    public void EvaluateDist(float curDist, out Vector3 pos, out float progress)
    {
        MeasureOnce();
        progress = totalDist > 0 ? curDist / totalDist : 1;
        curIndex = FindCurve(curDist);
        curLineDist = minMaxDists[curIndex].totalDist;
        curLineProgress = PartOf(curLineDist, curDist - minMaxDists[curIndex].startDist);
        pos = EvaluateCurve(curIndex, curLineProgress);
    }

    /// <summary>A joint belongs to the later curve, and everything outside to the last one.</summary>
    int FindCurve(float dist)
    {
        for (var i = minMaxDists.Length - 1; i >= 0; i--)
        {
            if (minMaxDists[i].startDist <= dist && dist <= minMaxDists[i].endDist)
                return i;
        }
        return minMaxDists.Length - 1;
    }

    static float PartOf(float length, float dist) => length > 0 ? Math.Clamp(dist / length, 0, 1) : 0;

    public void EvaluateDistFromProgress(float progress, out float distanceOnSpline)
    {
        MeasureOnce();
        var (curve, local) = Split(progress);
        distanceOnSpline = minMaxDists[curve].startDist + local * minMaxDists[curve].totalDist;
    }

    public Vector3 SplineCurveEvaluate(int curveIndex, float dist)
    {
        MeasureOnce();
        return EvaluateCurve(curveIndex, PartOf(minMaxDists[curveIndex].totalDist, dist));
    }
}
