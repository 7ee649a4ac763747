namespace Emberway;

/// <summary>A pair of numbers in definition files.</summary>
public sealed class Vec2
{
    public float x;
    public float y;

    public Vec2 Clone() => (Vec2)MemberwiseClone();
}
