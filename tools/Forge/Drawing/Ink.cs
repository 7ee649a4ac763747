namespace Emberway.Forge;

/// <summary>The colour of a pixel: a tone of a ramp, or a plain colour. The default value draws nothing.</summary>
public readonly record struct Ink
{
    public static readonly Ink None;

    /// <summary>The two plain colours that every palette holds, for eyes and glints.</summary>
    public static readonly Ink Black = new(0x1a0f1e);
    public static readonly Ink White = new(0xffffff);

    readonly uint colour;

    public Ink(Ramp ramp, int tone)
    {
        Ramp = ramp;
        Tone = (byte)tone;
    }

    /// <param name="rgb">0xrrggbb</param>
    /// <param name="alpha">Below 255 only for effects and shadows that are meant to be translucent.</param>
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

    /// <summary>The ink some tones lighter or darker; plain colours stay the same.</summary>
    public Ink Step(int tones) => Ramp == null ? this : Ramp[Math.Clamp(Tone + tones, 1, Ramp.Tones - 1)];
}
