namespace Emberway.Forge;

/// <summary>Colours of grounds: calmer than those of things, so that whatever stands on them is seen at once.</summary>
public static class GroundRamps
{
    public static readonly Ramp Turf = new("turf", 0x2f5a3b, 0x38703e, 0x468543, 0x579a48, 0x74b152);
    public static readonly Ramp DeepTurf = new("deep turf", 0x234a3c, 0x2c5d41, 0x376f45, 0x46834a, 0x5f9a52);
    public static readonly Ramp Earth = new("earth", 0x6b4636, 0x946c45, 0xa67d4e, 0xb68f59, 0xd0ad74);
    public static readonly Ramp Soil = new("soil", 0x3e2931, 0x57382f, 0x6f4c35, 0x8a6340, 0xa67d4e);
    public static readonly Ramp Brook = new("brook", 0x1f4a7c, 0x2a639a, 0x3b80b4, 0x5ba5cd, 0xb4e4ee);
    public static readonly Ramp Slab = new("slab", 0x454a63, 0x5f6679, 0x7a8290, 0x949ca2, 0xb4bab6);
    public static readonly Ramp Joint = new("joint", 0x2d2f49, 0x3b3f58, 0x4a5067, 0x5c6477, 0x747c8a);
    public static readonly Ramp Mossy = new("mossy", 0x284640, 0x345a45, 0x436e49, 0x57844e, 0x759e58);
    public static readonly Ramp Gravel = new("gravel", 0x4e4a58, 0x69646c, 0x837d7e, 0x9d9790, 0xbab4a6);
}
