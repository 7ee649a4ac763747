/*
 * Describes a move as data, which Displacement.From later turns into a target, starting from the
 * place it is given. The factories fill only the axes they name, and null marks the others as
 * unchanged; Z is always kept. From (5, 7, 2), ToPositionX(1) leads to (1, 7, 2) and ToOffsetY(3)
 * to (5, 10, 2).
 */
namespace Emberway;

public static partial class UI
{
    /// <summary>A way to go: to a place, or by an offset. What isn't given stays as it is.</summary>
    public readonly record struct Displacement(float? PositionX = null, float? PositionY = null, float? OffsetX = null, float? OffsetY = null)
    {
        /// <summary>Once a place is given, offsets don't count.</summary>
        public Vector3 From(Vector3 place) => PositionX is not null || PositionY is not null
            ? place with { X = PositionX ?? place.X, Y = PositionY ?? place.Y }
            : place with { X = place.X + (OffsetX ?? 0), Y = place.Y + (OffsetY ?? 0) };
    }

    public static Displacement ToOffset(float x, float y) => new(OffsetX: x, OffsetY: y);

    public static Displacement ToOffset(Vector2 offset) => ToOffset(offset.X, offset.Y);

    public static Displacement ToOffsetX(float x) => new(OffsetX: x);

    public static Displacement ToOffsetY(float y) => new(OffsetY: y);

    public static Displacement ToPosition(float x, float y) => new(x, y);

    public static Displacement ToPosition(Vector2 position) => new(position.X, position.Y);

    public static Displacement ToPositionX(float x) => new(PositionX: x);

    public static Displacement ToPositionY(float y) => new(PositionY: y);

    /// <summary>
    /// Zero is a place here, not a distance: this leads to the origin, while ToOffset(0, 0) stays
    /// where it is.
    /// </summary>
    public static Displacement ToZero() => new(0, 0);

    public static Displacement ToZeroX() => new(PositionX: 0);

    public static Displacement ToZeroY() => new(PositionY: 0);
}
