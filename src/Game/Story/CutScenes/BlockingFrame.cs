namespace Emberway;

/// <summary>Moves the figure from one position to another, in a straight line or a curve. Positions are relative to the scene.</summary>
public class BlockingFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.Blocking)
{
    public Vector3 startPoint;
    public Vector3 endPoint;

    /// <summary>The control point of the curve.</summary>
    public Vector3 controlPoint;
    public bool asBezier;
    public Curve? curve;

    public override float EndTime() => timeStamp + duration;

    public override void Validate() => speedFactor = Math.Max(speedFactor, float.Epsilon);

    public override void PerformAction(CutSceneComponentCache? cache)
    {
        if (cache is null)
            return;
        var at = cache.transform;
        cache.Move(
            asBezier
                ? Utils.TweenRoutines.MoveAlongBezier(at, new Bezier2(startPoint, controlPoint, endPoint), duration, curve)
                : Utils.TweenRoutines.Move(at, startPoint, endPoint, duration, curve)
        );
        if (duration <= 0)
            at.LocalPosition = endPoint;
    }

    public override void ForceEnd(CutSceneComponentCache? cache) => cache?.PutAt(endPoint);
}
