namespace Emberway;

/// <summary>Dragging the camera with a finger, and letting it glide on after a quick drag.</summary>
public sealed partial class CameraController
{
    const int RememberedMoves = 20;

    /// <summary>Slows the remaining movement down when the glide has reached the edge.</summary>
    const float EdgeDamping = 0.5f;

    enum DragState
    {
        Dragging = 0,
        NotDragging = 1,
    }

    readonly record struct DragInfo(float Time, float Dist, Vector2 Dir);

    static readonly List<int> fingerGrabs = [];
    static readonly Queue<DragInfo> dragInfo = [];
    static DragState dragState;

    /// <summary>The area in which the camera's centre may be.</summary>
    static Bounds pannableBounds;

    /// <summary>The world position at which the drag began.</summary>
    static Vector2 startClickPos;

    static Vector2 finalPanDirection;
    static float finalPanForce;

    /// <param name="bounds">The area that the view never leaves.</param>
    public static void SetToDraggablePan(Bounds bounds)
    {
        SetState(CameraState.DraggablePan);
        pannableBounds = Bounds.FromSize(bounds.Center, Vector3.Max(Vector3.Zero, bounds.Size - worldBounds.Size));
    }

    public static Vector3 FinalClampedDraggableCamPos(Vector3 newPos) =>
        new(
            Math.Clamp(newPos.X, pannableBounds.Min.X, pannableBounds.Max.X),
            Math.Clamp(newPos.Y, pannableBounds.Min.Y, pannableBounds.Max.Y),
            camTransform!.Position.Z
        );

    static void Drag(float dt)
    {
        var touches = GameInput.GetTouches();
        if (touches.Count == 0)
        {
            if (dragState == DragState.Dragging)
                LetGo();
            Fling(dt);
            return;
        }
        var place = mainCam!.ScreenToWorld(touches.Aggregate(Vector2.Zero, (sum, touch) => sum + touch.Position) / touches.Count).Vec2();
        if (dragState == DragState.NotDragging || IsNewGrab(touches))
            Grab(touches, place);
        else
            DragTo(place, dt);
    }

    static bool IsNewGrab(List<Touch> touches) =>
        touches.Count != fingerGrabs.Count || touches.Any(touch => touch.Phase is TouchPhase.Began or TouchPhase.Canceled || !fingerGrabs.Contains(touch.Id));

    static void Grab(List<Touch> touches, Vector2 place)
    {
        fingerGrabs.Clear();
        fingerGrabs.AddRange(touches.Select(touch => touch.Id));
        startClickPos = place;
        dragState = DragState.Dragging;
        finalPanForce = 0;
        dragInfo.Clear();
    }

    static void DragTo(Vector2 place, float dt)
    {
        var before = currentPosition;
        Place(FinalClampedDraggableCamPos(new Vector3(before + startClickPos - place, 0)).Vec2());
        var way = currentPosition - before;
        finalPanDirection = way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(way);
        if (dragInfo.Count == RememberedMoves)
            dragInfo.Dequeue();
        dragInfo.Enqueue(new DragInfo(dt, way.Length(), finalPanDirection));
    }

    static void LetGo()
    {
        dragState = DragState.NotDragging;
        if (dragInfo.Count > 0)
        {
            finalPanDirection = dragInfo.Aggregate(Vector2.Zero, (sum, info) => sum + info.Dir) / dragInfo.Count;
            finalPanForce = dragInfo.Sum(info => info.Dist) * Game.Def.cameraDragPanForce / dragInfo.Sum(info => info.Time);
        }
        dragInfo.Clear();
    }

    static void Fling(float dt)
    {
        if (finalPanForce <= 0)
            return;
        var wanted = currentPosition + finalPanDirection * finalPanForce * dt;
        Place(FinalClampedDraggableCamPos(new Vector3(wanted, 0)).Vec2());
        if (currentPosition.X != wanted.X)
            finalPanDirection.Y *= dt * EdgeDamping;
        if (currentPosition.Y != wanted.Y)
            finalPanDirection.X *= dt * EdgeDamping;
        finalPanForce -= Game.Def.cameraDragPanDec * dt;
    }

    static void ResetDrag()
    {
        fingerGrabs.Clear();
        dragInfo.Clear();
        (dragState, pannableBounds, startClickPos, finalPanDirection, finalPanForce) = (DragState.Dragging, default, default, default, 0);
    }
}
