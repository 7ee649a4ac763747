/*
 * Holds the colours that the grounds share through a static import. Each ramp lists five colours
 * from dark to light, and Floor and Side pick from it by index, with 5 the highest they ask for. A
 * changed colour shows in each ground that uses the ramp: Turf, for example, colours MeadowGrass,
 * Duckweed and the grass on Ledge.
 */
namespace Emberway.Forge;

/// <summary>The colours of grounds. They are less saturated than those of objects, so that objects stand out.</summary>
public static class GroundRamps
{
    public static readonly Ramp Turf = new("turf", 0x2d6043, 0x3f8245, 0x4f9747, 0x62aa4b, 0x8cc65a);
    public static readonly Ramp DeepTurf = new("deep turf", 0x22503f, 0x2d6543, 0x377544, 0x448847, 0x5ea24d);
    public static readonly Ramp Earth = new("earth", 0x7c5338, 0xa07245, 0xb3854f, 0xc2975b, 0xdcba7c);
    public static readonly Ramp Soil = new("soil", 0x3e2931, 0x57382f, 0x6f4c35, 0x8a6340, 0xa67d4e);
    public static readonly Ramp Brook = new("brook", 0x1f4a7c, 0x2a639a, 0x3b80b4, 0x5ba5cd, 0xb4e4ee);
    /// <summary>
    /// Flagstones has a method of this name and must write GroundRamps.Slab to reach the ramp.
    /// </summary>
    public static readonly Ramp Slab = new("slab", 0x454a63, 0x5f6679, 0x7a8290, 0x949ca2, 0xb4bab6);
    public static readonly Ramp Joint = new("joint", 0x2d2f49, 0x3b3f58, 0x4a5067, 0x5c6477, 0x747c8a);
    public static readonly Ramp Mossy = new("mossy", 0x284640, 0x345a45, 0x436e49, 0x57844e, 0x759e58);
    public static readonly Ramp Cobble = new("cobble", 0x464658, 0x5c5c68, 0x747478, 0x82807e, 0x9c9a90);
    public static readonly Ramp Straw = new("straw", 0x7a4a2a, 0xb27c2e, 0xd5a238, 0xeac24c, 0xfbe382);
    public static readonly Ramp Ling = new("ling", 0x3e3050, 0x62426e, 0x7e5284, 0x9c669c, 0xc88cb8);
    public static readonly Ramp Marble = new("marble", 0x6f5f66, 0x9c8c86, 0xb5a698, 0xc6b9a6, 0xded4be);
    public static readonly Ramp Brick = new("brick", 0x64404a, 0x8e6460, 0xa0766a, 0xac8472, 0xc09c84);
    /// <summary>
    /// KeepWall also takes index 0 from this ramp, for the joints in its side.
    /// </summary>
    public static readonly Ramp Basalt = new("basalt", 0x201a2e, 0x352c44, 0x433850, 0x50445c, 0x6a5c72);
    /// <summary>
    /// Not only the carpet's cloth: it is also the dull glow beside the fire in CinderSlabs and the
    /// cooled crust of LavaFlow.
    /// </summary>
    public static readonly Ramp Velvet = new("velvet", 0x3c1430, 0x621c38, 0x7e243c, 0x963040, 0xb84848);
    public static readonly Ramp Sand = new("sand", 0xa0683c, 0xcf9450, 0xe0ac64, 0xecc27c, 0xfce4ac);
    public static readonly Ramp Gravel = new("gravel", 0x4e4a58, 0x69646c, 0x837d7e, 0x9d9790, 0xbab4a6);
}
