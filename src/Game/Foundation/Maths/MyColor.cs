namespace Emberway;

/// <summary>A colour in definition files, channel by channel.</summary>
public sealed class MyColor(float r, float g, float b, float a)
{
    public float r = r,
        g = g,
        b = b,
        a = a;

    public MyColor()
        : this(0, 0, 0, 0) { }

    public MyColor(Color color)
        : this(color.R, color.G, color.B, color.A) { }

    public Color ToColor() => new(r, g, b, a);

    public MyColor FromColor(Color col)
    {
        (r, g, b, a) = (col.R, col.G, col.B, col.A);
        return this;
    }
}
