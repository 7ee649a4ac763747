namespace Emberway;

/// <summary>A point that moves up the road in front of the hero and swings from side to side, both with growing speed.</summary>
public sealed class SinFollower
{
    readonly SinWaveArgs args;
    readonly Vector2 axis;
    readonly float speedGrowth;
    readonly float frequencyGrowth;
    readonly float magnitudeGrowth;
    Vector2 offset;
    float speed;
    float frequency;
    float magnitude;
    float sinWaveProgress;

    /// <param name="startOffset">The start position, relative to the hero.</param>
    public SinFollower(Vector2 startOffset, SinWaveArgs args)
    {
        this.args = args;
        offset = startOffset;
        axis = args.randomFlipAxis ? new Vector2(args.sinAxis.X * Side(), args.sinAxis.Y * Side()) : args.sinAxis;
        speed = Rng.Range(args.speedMin, args.speedMax);
        frequency = Rng.Range(args.frequencyMin, args.frequencyMax);
        magnitude = Rng.Range(args.magnitudeMin, args.magnitudeMax);
        speedGrowth = Rng.Range(args.speedGrowthMin, args.speedGrowthMax);
        frequencyGrowth = Rng.Range(args.frequencyGrowthMin, args.frequencyGrowthMax);
        magnitudeGrowth = Rng.Range(args.magnitudeGrowthMin, args.magnitudeGrowthMax);
    }

    static int Side() => Utils.Random.Bool() ? 1 : -1;

    /// <summary>Returns the new position.</summary>
    public Vector2 Tick(float dt)
    {
        sinWaveProgress += speed * dt;
        offset.Y += speed * dt;
        var place = Game.player.Position + offset + axis * (MathF.Sin(sinWaveProgress * frequency) * magnitude);
        speed = Grown(speed, speedGrowth, args.speedCap);
        frequency = Grown(frequency, frequencyGrowth, args.frequencyCap);
        magnitude = Grown(magnitude, magnitudeGrowth, args.magnitudeCap);
        return place;
    }

    /// <param name="cap">The highest value; 0 means no limit.</param>
    static float Grown(float value, float growth, float cap) => cap == 0 ? value + growth : MathF.Min(value + growth, cap);
}
