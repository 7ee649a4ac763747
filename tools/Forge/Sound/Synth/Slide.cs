namespace Emberway.Forge;

/// <summary>A value that changes over time by equal ratios, as pitch and loudness are heard. A plain number is constant.</summary>
public sealed class Slide
{
    readonly (double Time, double Value)[] points;
    double wobbleRate;
    double wobbleDepth;
    double wobbleAfter;

    Slide((double Time, double Value)[] points) => this.points = points;

    public static implicit operator Slide(double value) => new([(0, value)]);

    public static implicit operator Slide((double From, double To, double Seconds) move) => new([(0, move.From), (move.Seconds, move.To)]);

    public static Slide Through(params (double Time, double Value)[] points) => new(points);

    /// <summary>Adds vibrato that reaches its full depth after some seconds; the depth is a fraction of the value.</summary>
    public Slide Wobble(double rate, double depth, double after = 0) =>
        new(points)
        {
            wobbleRate = rate,
            wobbleDepth = depth,
            wobbleAfter = after,
        };

    public double At(double time)
    {
        var value = Course(time);
        if (wobbleDepth == 0)
            return value;
        var depth = time < wobbleAfter ? wobbleDepth * time / wobbleAfter : wobbleDepth;
        return value * (1 + depth * Math.Sin(Math.Tau * wobbleRate * time));
    }

    double Course(double time)
    {
        if (time <= points[0].Time)
            return points[0].Value;
        for (var i = 1; i < points.Length; i++)
        {
            var (start, from) = points[i - 1];
            var (end, to) = points[i];
            if (time < end)
                return from * Math.Pow(to / from, (time - start) / (end - start));
        }

        return points[^1].Value;
    }
}
