namespace Emberway;

/// <summary>Extensions for positions, sizes and parents.</summary>
public static class OV_TransformExtension
{
    /// <summary>Leaves the transform where it is when the position is null.</summary>
    public static void SetPosition(this Transform t, Vector3? position)
    {
        if (position is { } place)
            t.Position = place;
    }

    public static void SetX(this Transform t, float value) => t.Position = t.Position.SetX(value);

    public static void SetY(this Transform t, float value) => t.Position = t.Position.SetY(value);

    public static void SetXY(this Transform t, float x, float y) => t.Position = t.Position.SetXY(x, y);

    public static void SetXY(this Transform t, Vector2 position) => t.SetXY(position.X, position.Y);

    public static void AddX(this Transform t, float value) => t.Position = t.Position.ModX(value);

    public static void AddY(this Transform t, float value) => t.Position = t.Position.ModY(value);

    public static void SetLocalX(this Transform t, float value) => t.LocalPosition = t.LocalPosition.SetX(value);

    public static void SetLocalY(this Transform t, float value) => t.LocalPosition = t.LocalPosition.SetY(value);

    public static void SetLocalZ(this Transform t, float value) => t.LocalPosition = t.LocalPosition.SetZ(value);

    public static void SetLocalXY(this Transform t, float x, float y) => t.LocalPosition = t.LocalPosition.SetXY(x, y);

    public static void SetLocalXY(this Transform t, Vector2 position) => t.SetLocalXY(position.X, position.Y);

    public static void IncLocalX(this Transform t, float value) => t.LocalPosition = t.LocalPosition.ModX(value);

    public static void IncLocalY(this Transform t, float value) => t.LocalPosition = t.LocalPosition.ModY(value);

    public static void IncLocalZ(this Transform t, float value) => t.LocalPosition += new Vector3(0, 0, value);

    public static void IncLocalXY(this Transform t, float x, float y) => t.LocalPosition = t.LocalPosition.ModXY(x, y);

    public static void IncLocalXY(this Transform t, Vector2 offset) => t.IncLocalXY(offset.X, offset.Y);

    public static void SetScale(this Transform t, float scale) => t.LocalScale = new Vector3(scale);

    /// <summary>Resets the local position, rotation and scale.</summary>
    public static void Reset(this Transform t)
    {
        t.LocalPosition = Vector3.Zero;
        t.LocalRotation = 0;
        t.LocalScale = Vector3.One;
    }

    public static void SetParentAndReset(this Transform t, Transform? p)
    {
        t.SetParent(p);
        t.Reset();
    }

    /// <summary>Copies the position of the second transform to the first, despite the method's name.</summary>
    public static void CopyTo(this Transform src, Transform dst)
    {
        src.LocalPosition = dst.LocalPosition;
        src.LocalRotation = dst.LocalRotation;
        src.LocalScale = dst.LocalScale;
    }

    /// <summary>Never moves past the target; z becomes 0.</summary>
    public static void MoveTowards(this Transform t, Vector2 to, float amount) => t.Position = new Vector3(t.Position.Vec2().MoveTowards(to, amount), 0);

    /// <summary>Rotates the transform's upper side to the direction; ignored for a zero vector.</summary>
    public static void PointUp(this Transform t, Vector2 up)
    {
        if (up != Vector2.Zero)
            t.Rotation = up.DirectionToAngle() - 90;
    }

    /// <summary>Rotates the transform's upper side towards the target.</summary>
    public static void LookAtOnY(this Transform t, Vector3 target) => t.Rotation = t.Position.DegreesToVec3(target) - 90;

    public static void LookAtOnY(this Transform t, Transform target) => t.LookAtOnY(target.Position);

    public static float DegreesToTransform(this Transform t, Transform end) => t.Position.DegreesToVec3(end.Position);

    public static Transform[] GetChildren(this Transform t)
    {
        var children = new Transform[t.ChildCount];
        for (var i = 0; i < children.Length; i++)
            children[i] = t.GetChild(i);
        return children;
    }

    /// <summary>All parents, from the nearest to the root.</summary>
    public static List<Transform> GetParents(this Transform child)
    {
        var parents = new List<Transform>();
        for (var at = child.Parent; at is not null; at = at.Parent)
            parents.Add(at);
        return parents;
    }

    /// <summary>The names of all parents and the object: "Root.Row.Icon".</summary>
    public static string GetParentsString(this Transform child) => string.Join('.', child.GetParents().GetReversed().Append(child).Select(at => at.Name));

    /// <summary>Moves and scales the box; rotation doesn't enlarge it.</summary>
    public static Bounds TransformBounds(this Transform transform, Bounds localBounds)
    {
        var center = transform.TransformPoint(localBounds.Center);
        return new Bounds(center, Vector3.Abs(transform.TransformPoint(localBounds.Center + localBounds.Extents) - center));
    }
}
