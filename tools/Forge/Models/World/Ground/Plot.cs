namespace Emberway.Forge;

/// <summary>A pixel's place in a stone, a cushion or a leaf.</summary>
/// <param name="X">From its middle.</param>
/// <param name="Gap">About twice the distance to its border.</param>
/// <param name="Chance">0 to 1, the same all over it.</param>
public readonly record struct Plot(float X, float Y, float Gap, float Chance)
{
    /// <summary>Above 0 on the side that the light comes from.</summary>
    public float Lit => -X * 0.5f - Y;
}
