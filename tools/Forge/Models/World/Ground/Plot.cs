namespace Emberway.Forge;

/// <summary>A pixel's position within a stone, a cushion of moss or a leaf.</summary>
/// <param name="X">Measured from the middle of the shape.</param>
/// <param name="Gap">About twice the distance to the shape's border.</param>
/// <param name="Chance">A random value from 0 to 1, the same for the whole shape.</param>
public readonly record struct Plot(float X, float Y, float Gap, float Chance)
{
    /// <summary>Above 0 on the side that the light comes from.</summary>
    public float Lit => -X * 0.5f - Y;
}
