/*
 * Keeps the tree of parents and children and computes world placement from local values only when
 * it is read. Local setters call Touch, which marks this transform and those below it stale;
 * Update later rebuilds the matrix, going up through stale parents. SetParent is the main way to
 * change the tree, and it also keeps the scene's roots, layers, activity and parent callbacks in
 * step.
 */
using System.Numerics;

namespace Emberway.Engine;

/// <summary>Position, rotation and scale in the x-y plane; z only affects the drawing order. Angles are in degrees, counter-clockwise.</summary>
public sealed class Transform : Component
{
    readonly List<Transform> children = [];
    Vector3 localPosition;
    Vector3 localScale = Vector3.One;
    float localRotation;
    Matrix3x2 world = Matrix3x2.Identity;
    float worldZ;
    /// <summary>
    /// While a transform is stale, all below it are stale too. Touch relies on this to stop early,
    /// and Update keeps it by refreshing the parent along with the child.
    /// </summary>
    bool stale;

    public Transform? Parent { get; private set; }

    public int ChildCount => children.Count;

    public Transform GetChild(int index) => children[index];

    /// <summary>Increases whenever the world position may have changed; caches compare it.</summary>
    public int Version { get; private set; }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;
            localPosition = value;
            Touch();
        }
    }

    public float LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value)
                return;
            localRotation = value;
            Touch();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            Touch();
        }
    }

    public Vector3 Position
    {
        get
        {
            Update();
            return new Vector3(world.M31, world.M32, worldZ);
        }
        // A world position is stored as a local one, so it won't stay fixed if the parent moves
        // afterwards.
        set => LocalPosition = Parent is null ? value : Parent.InverseTransformPoint(value);
    }

    public float Rotation
    {
        get => Parent is null ? localRotation : Parent.Rotation + localRotation;
        set => LocalRotation = Parent is null ? value : value - Parent.Rotation;
    }

    /// <summary>
    /// Multiplies axis by axis and ignores rotation, so it can differ from the real extent below a
    /// rotated, unevenly scaled parent.
    /// </summary>
    public Vector3 LossyScale => Parent is null ? localScale : Parent.LossyScale * localScale;

    public Matrix3x2 WorldMatrix
    {
        get
        {
            Update();
            return world;
        }
    }

    public Vector2 Up => Direction(90);

    public Vector2 Right => Direction(0);

    /// <summary>
    /// At rotation 0, Right is (1, 0) and Up is (0, 1); at 90, Right is about (0, 1) and Up about
    /// (-1, 0).
    /// </summary>
    Vector2 Direction(float offset)
    {
        var (sin, cos) = MathF.SinCos((Rotation + offset) * (MathF.PI / 180));
        return new Vector2(cos, sin);
    }

    public Vector3 TransformPoint(Vector3 local)
    {
        Update();
        var point = Vector2.Transform(new Vector2(local.X, local.Y), world);
        return new Vector3(point, worldZ + local.Z);
    }

    public Vector3 InverseTransformPoint(Vector3 point)
    {
        Update();
        // A scale of 0 on x or y flattens the matrix and leaves no inverse, so x and y become 0
        // and only z is converted.
        if (!Matrix3x2.Invert(world, out var inverse))
            return new Vector3(0, 0, point.Z - worldZ);
        var local = Vector2.Transform(new Vector2(point.X, point.Y), inverse);
        return new Vector3(local, point.Z - worldZ);
    }

    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        // A new object already has a null parent, so this returns before AddRoot. Whoever creates
        // a root must register it, as Scene.Instantiate does.
        if (parent == Parent)
            return;
        // Checked before anything changes, because a loop in the tree would make the recursive
        // walks endless.
        for (var at = parent; at is not null; at = at.Parent)
        {
            if (at == this)
                throw new ArgumentException($"{Name} can't stand below itself");
        }
        // Must be read while the old parent is still set; the setters below then convert these
        // values for the new one.
        var (position, rotation, scale) = keepWorld ? (Position, Rotation, LossyScale) : default;
        Parent?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        if (parent is null)
            Scene.AddRoot(Object);
        else
            Scene.RemoveRoot(Object);
        Touch();
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            var outer = parent?.LossyScale ?? Vector3.One;
            LocalScale = new Vector3(Ratio(scale.X, outer.X), Ratio(scale.Y, outer.Y), Ratio(scale.Z, outer.Z));
        }
        // Activity callbacks can run from here on, so links and placement must already be final.
        Object.RefreshLayer();
        Object.RefreshActive();
        NotifyParentChanged();
    }

    /// <summary>
    /// A world scale of 6 below a parent of 2 gives 3. A parent scale of 0 can't be divided out, so
    /// the value is kept.
    /// </summary>
    static float Ratio(float value, float by) => by == 0 ? value : value / by;

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null || SiblingIndex == value)
                return;
            Parent.children.Remove(this);
            // Clamped after the removal, when the list is one shorter: moving the first of three
            // to 5 inserts at 2, the end.
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
        }
    }

    /// <summary>
    /// Only cuts the link, without callbacks or a new root entry; SceneObject.DestroyNow uses it
    /// once the components are released.
    /// </summary>
    internal void Detach()
    {
        Parent?.children.Remove(this);
        Parent = null;
    }

    void NotifyParentChanged()
    {
        var components = Object.Components;
        for (var i = 0; i < components.Count; i++)
            components[i].OnParentChanged();
        for (var i = 0; i < children.Count; i++)
            children[i].NotifyParentChanged();
    }

    void Touch()
    {
        Version++;
        if (stale)
            return;
        stale = true;
        for (var i = 0; i < children.Count; i++)
            children[i].Touch();
    }

    void Update()
    {
        if (!stale)
            return;
        stale = false;
        var (sin, cos) = localRotation == 0 ? (0f, 1f) : MathF.SinCos(localRotation * (MathF.PI / 180));
        // Scales, then rotates, then moves. With scale (2, 1), rotation 90 and position (5, 0),
        // the point (1, 0) lands at about (5, 2).
        world = new Matrix3x2(cos * localScale.X, sin * localScale.X, -sin * localScale.Y, cos * localScale.Y, localPosition.X, localPosition.Y);
        worldZ = localPosition.Z;
        if (Parent is null)
            return;
        // Local comes first because vectors multiply from the left. Reading WorldMatrix also
        // updates the parent, so its worldZ is current on the next line.
        world *= Parent.WorldMatrix;
        worldZ += Parent.worldZ;
    }
}
