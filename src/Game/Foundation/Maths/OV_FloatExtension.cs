namespace Emberway;

/// <summary>Halves are always rounded to the even neighbour.</summary>
public static class OV_FloatExtension
{
    const float Quietest = 0.0001f;

    public static float RoundToNearestPixel(this float value, float pixelsPerUnit) => MathF.Round(value * pixelsPerUnit) / pixelsPerUnit;

    public static float RoundTo(this float value, float roundBy) => MathF.Round(value / roundBy) * roundBy;

    public static float ClampAngle(this float value, float angleClamp) => value.RoundTo(angleClamp);

    /// <summary>Like <see cref="RoundTo"/>, but a value halfway between two multiples is rounded towards zero.</summary>
    public static float RoundToInterval(this float value, float interval)
    {
        var rest = value % interval;
        return value - rest + MathF.Round(rest / interval) * interval;
    }

    /// <summary>The same angle in the range from 0 up to, but not including, 360.</summary>
    public static float WrapAngle(this float value)
    {
        var angle = value % 360;
        if (angle < 0)
            angle += 360;
        return angle >= 360 ? 0 : angle;
    }

    /// <summary>0 points up and 90 to the right.</summary>
    public static Vector2 AngleToDirection(this float value)
    {
        var (sin, cos) = MathF.SinCos(value * (MathF.PI / 180));
        return new Vector2(sin, cos);
    }

    public static float Inverse01(this float value) => Math.Clamp(1 - value, 0, 1);

    public static float RandFlip(this float value) => Utils.Random.Bool() ? value : -value;

    public static float LinearToDBVolume(this float value) => 20 * MathF.Log10(MathF.Max(value, Quietest));

    public static float DBToLinearVolume(this float value) => MathF.Pow(10, value / 20);

    /// <summary>A value outside the range becomes the nearest valid number and is logged.</summary>
    public static long ToInt64(this float value)
    {
        if (value >= long.MinValue && value < long.MaxValue)
            return (long)MathF.Round(value);
        Log.Error($"{value} is outside the range of the Int64 type.");
        return value < 0 ? long.MinValue : long.MaxValue;
    }
}
