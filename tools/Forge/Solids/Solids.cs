using System.Numerics;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// A figure's body at one moment: rounded solids that the <see cref="Camera"/> turns into pixels. Solids added after <see cref="Part"/> are separated
/// from the earlier ones by a line.
/// </summary>
public sealed class Solids
{
    sealed class Store
    {
        public readonly List<Solid> Solids = [];
        public readonly List<Dot> Dots = [];
        public readonly List<Sweep> Sweeps = [];
        public Vector3 Lamp;
        public int Part;
        public bool Hidden;
    }

    internal readonly record struct Sweep((Vector3 Inner, Vector3 Outer)[] Edges, Ramp Ramp, float Strength);

    internal readonly record struct Dot(Vector3 At, Ink Ink, int Width, int Height, float Slack);

    static readonly Vector3 Lamp = Vector3.Normalize(V(-0.55f, 0.8f, 0.5f));

    readonly Store store;
    readonly Vector3 origin;
    readonly Quaternion turn;
    readonly float scale;

    /// <param name="turn">Degrees about the vertical axis: 0 faces the viewer, 180 faces away.</param>
    /// <param name="tilt">How far the camera looks down: 38 in the world, 0 for icons.</param>
    public Solids(float turn = 0, float tilt = 38)
        : this(new Store { Lamp = Lamp.Turned(Turn(tilt)) }, Vector3.Zero, Quaternion.Concatenate(Turn(0, turn), Turn(tilt)), 1) { }

    Solids(Store store, Vector3 origin, Quaternion turn, float scale)
    {
        this.store = store;
        this.origin = origin;
        this.turn = turn;
        this.scale = scale;
    }

    internal List<Solid> All => store.Solids;

    internal List<Dot> Dots => store.Dots;

    internal List<Sweep> Sweeps => store.Sweeps;

    /// <summary>Where the light comes from, as the camera sees it.</summary>
    internal Vector3 Light => store.Lamp;

    /// <summary>Adds to the same figure with a separate position, rotation and size, as for a head or an object in a hand.</summary>
    public Solids At(Vector3 place, Quaternion? turned = null, float size = 1) =>
        new(store, To(place), Quaternion.Concatenate(turned ?? Quaternion.Identity, turn), scale * size);

    /// <summary>Shifts the solids on the screen, whatever the figure's rotation.</summary>
    internal Solids Moved(Vector2 by, float size) => new(store, origin + new Vector3(by, 0), turn, scale * size);

    /// <summary>Starts a new part, such as an arm.</summary>
    public Solids Part()
    {
        store.Part++;
        return this;
    }

    /// <summary>
    /// The solids built here cover and shade the others without being drawn, like the body beneath a coat that has a sheet of its own.
    /// </summary>
    public void Hide(Action<Solids> build)
    {
        store.Hidden = true;
        build(this);
        store.Hidden = false;
        store.Part++;
    }

    /// <summary>A cone with rounded ends, for limbs.</summary>
    public Solid Cone(Vector3 from, Vector3 to, float radius, float endRadius, Ramp ramp) => Add(Solid.Form.Cone, ramp, from, to, radius, endRadius);

    public Solid Ball(Vector3 centre, float radius, Ramp ramp) => Egg(centre, new Vector3(radius), ramp);

    public Solid Egg(Vector3 centre, Vector3 radii, Ramp ramp, Quaternion? turned = null) => Add(Solid.Form.Egg, ramp, centre, centre, 0, 0, radii, turned);

    public Solid Box(Vector3 centre, Vector3 half, Ramp ramp, float round = 0.02f, Quaternion? turned = null) =>
        Add(Solid.Form.Box, ramp, centre, centre, round, 0, half, turned);

    /// <summary>A cylinder with flat ends, for barrels, hats and coins.</summary>
    public Solid Drum(Vector3 from, Vector3 to, float radius, float endRadius, Ramp ramp) => Add(Solid.Form.Drum, ramp, from, to, radius, endRadius);

    /// <summary>A ring that lies flat; <paramref name="turned"/> can set it upright.</summary>
    public Solid Hoop(Vector3 centre, float radius, float thickness, Ramp ramp, Quaternion? turned = null) =>
        Add(Solid.Form.Hoop, ramp, centre, centre, radius, thickness, default, turned);

    /// <summary>A flat shape with edges; <paramref name="face"/> is the direction that its flat side faces.</summary>
    public Solid Blade(Vector3 from, Vector3 to, Vector3 face, float width, float endWidth, Ramp ramp, float thickness = 0.03f) =>
        Ribbon(Solid.Form.Blade, from, to, face, width, endWidth, ramp, thickness);

    /// <summary>Cloth that hangs along several points, each with half the cloth's width there.</summary>
    public void Cloth(Vector3 face, Ramp ramp, params (Vector3 At, float Width)[] folds)
    {
        for (var i = 1; i < folds.Length; i++)
            Ribbon(Solid.Form.Strip, folds[i - 1].At, folds[i].At, face, folds[i - 1].Width, folds[i].Width, ramp, 0.035f);
    }

    /// <summary>A few exact pixels, such as an eye, shown where no solid is in front of them.</summary>
    public void Pixels(Vector3 at, Ink ink, int width = 1, int height = 1, float slack = 0.05f) =>
        store.Dots.Add(new Dot(To(at), store.Hidden ? Ink.None : ink, width, height, slack));

    /// <summary>
    /// The trail of a fast blade, from the positions of its edge at several moments, the latest last. The trail is widest and brightest there.
    /// </summary>
    /// <param name="strength">1 during the cut; with less, only the outer rim remains.</param>
    public void Trail(Ramp ramp, float strength, params (Vector3 Inner, Vector3 Outer)[] edges) =>
        store.Sweeps.Add(new Sweep([.. edges.Select(edge => (To(edge.Inner), To(edge.Outer)))], ramp, strength));

    /// <summary>Moves a position by less than a pixel, so that what is drawn there looks the same in every frame.</summary>
    public Vector3 Snap(Vector3 place)
    {
        var seen = To(place);
        var snapped = new Vector3(MathF.Round(seen.X * Camera.Unit) / Camera.Unit, MathF.Round(seen.Y * Camera.Unit) / Camera.Unit, seen.Z);
        return place + (snapped - seen).Turned(Quaternion.Inverse(turn)) / scale;
    }

    /// <summary>The direction towards the camera, in this part's own space.</summary>
    public Vector3 Viewer => Vector3.UnitZ.Turned(Quaternion.Inverse(turn));

    /// <summary>The position of a point on the screen, in world units from the figure's feet: x to the right, y up.</summary>
    public Vector2 Seen(Vector3 place)
    {
        var seen = To(place);
        return new Vector2(seen.X, seen.Y);
    }

    Solid Ribbon(Solid.Form kind, Vector3 from, Vector3 to, Vector3 face, float width, float endWidth, Ramp ramp, float thickness)
    {
        var along = Vector3.Normalize(to - from);
        var side = Vector3.Cross(along, face);
        side = side.LengthSquared() < 1e-6f ? Vector3.UnitX : Vector3.Normalize(side);
        var flat = Vector3.Cross(side, along);
        var axes = new Matrix4x4(side.X, side.Y, side.Z, 0, along.X, along.Y, along.Z, 0, flat.X, flat.Y, flat.Z, 0, 0, 0, 0, 1);
        return Add(kind, ramp, from, to, width, endWidth, new Vector3(thickness), Quaternion.CreateFromRotationMatrix(axes));
    }

    Solid Add(Solid.Form form, Ramp ramp, Vector3 a, Vector3 b, float r1, float r2, Vector3 size = default, Quaternion? turned = null)
    {
        var facing = turned is { } own ? Quaternion.Concatenate(own, turn) : turn;
        var solid = new Solid(form, ramp, store.Part, store.Hidden, To(a), To(b), r1 * scale, r2 * scale, size * scale, facing);
        store.Solids.Add(solid);
        return solid;
    }

    Vector3 To(Vector3 place) => origin + (place * scale).Turned(turn);
}
