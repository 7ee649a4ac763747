namespace Emberway.Forge;

/// <summary>What a pixel is made of: a tone of a ramp, or a plain colour. The default is nothing at all.</summary>
public readonly record struct Ink
{
    public static readonly Ink None;

    /// <summary>The two plain colours that every palette holds, for eyes and glints.</summary>
    public static readonly Ink Black = new(0x1a0f1e);
    public static readonly Ink White = new(0xffffff);

    private readonly uint colour;

    public Ink(Ramp ramp, int tone)
    {
        Ramp = ramp;
        Tone = (byte)tone;
    }

    /// <param name="rgb">0xrrggbb</param>
    /// <param name="alpha">Only effects and shadows that fade by design are not opaque.</param>
    public Ink(uint rgb, int alpha = 255)
    {
        colour = (uint)alpha << 24 | rgb;
    }

    public Ramp? Ramp { get; }

    public byte Tone { get; }

    public bool IsNone => Ramp == null && colour == 0;

    /// <summary>0xaarrggbb</summary>
    public uint Colour => Ramp == null ? colour : 0xff000000 | Ramp.Colour(Tone);

    public static implicit operator Ink(uint rgb) => new(rgb);

    /// <summary>Lighter or darker by some steps; plain colours stay.</summary>
    public Ink Step(int tones) => Ramp == null ? this : Ramp[Math.Clamp(Tone + tones, 1, Ramp.Tones - 1)];
}
