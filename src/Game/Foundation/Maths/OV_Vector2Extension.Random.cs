namespace Emberway;

/// <summary>Scatter. X is drawn before y.</summary>
public static partial class OV_Vector2Extension
{
    public static Vector2 RandomFlipX(this Vector2 v) => new(v.X.RandFlip(), v.Y);

    public static Vector2 RandomFlipY(this Vector2 v) => new(v.X, v.Y.RandFlip());

    public static Vector2 RandomFlipXY(this Vector2 v) => new(v.X.RandFlip(), v.Y.RandFlip());

    public static float Random2(this Vector2 value) => Rng.Range(value.X, value.Y);

    public static Vector2 Randomize(this Vector2 v) => new(Spread(v.X), Spread(v.Y));

    public static Vector2 RandomizeX(this Vector2 v) => new(Spread(v.X), v.Y);

    public static Vector2 RandomizeY(this Vector2 v) => new(v.X, Spread(v.Y));

    public static Vector2 RandomXOffset(this Vector2 v, float xOffset) => v.AddX(Spread(xOffset));

    public static Vector2 RandomYOffset(this Vector2 v, float yOffset) => v.AddY(Spread(yOffset));

    public static Vector2 RandomXYOffset(this Vector2 v, float xOffset, float yOffset) => v.RandomXOffset(xOffset).RandomYOffset(yOffset);

    public static Vector2 RandomXYOffset(this Vector2 v, Vector2 offset) => v.RandomXYOffset(offset.X, offset.Y);

    public static Vector2 RandomCircleOffset(this Vector2 v, float radiusMin, float radiusMax)
    {
        var radius = Rng.Range(radiusMin, radiusMax);
        return v + new Vector2(radius, 0).Rotate(Rng.Range(0, 360));
    }

    static float Spread(float reach) => Rng.Range(-reach, reach);
}
