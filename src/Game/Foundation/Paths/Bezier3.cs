namespace Emberway;

/// <summary>A curve from A to D that leaves towards B and arrives from C.</summary>
public sealed class Bezier3(Vector3 start, Vector3 startTangent, Vector3 endTangent, Vector3 end)
{
    public Vector3 A = start;
    public Vector3 B = startTangent;
    public Vector3 C = endTangent;
    public Vector3 D = end;

    /// <summary>The control point of the simple arc from A to D that touches the middle of this curve.</summary>
    public Vector3 Q => (3 * C - D + 3 * B - A) / 4;

    public Vector3 P(float t) => A + 3 * t * (B - A) + 3 * t * t * (C - 2 * B + A) + t * t * t * (D - 3 * C + 3 * B - A);

    public Bezier3[] SplitAt(float t)
    {
        var (ab, bc, cd) = (Vector3.Lerp(A, B, t), Vector3.Lerp(B, C, t), Vector3.Lerp(C, D, t));
        var (abc, bcd) = (Vector3.Lerp(ab, bc, t), Vector3.Lerp(bc, cd, t));
        return [new Bezier3(A, ab, abc, P(t)), new Bezier3(P(t), bcd, cd, D)];
    }
}
