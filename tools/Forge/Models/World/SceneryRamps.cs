/*
 * Holds the colour ramps for plants, bark, stone and building materials, each listed from its
 * darkest tone to its lightest. They are shared static instances that builders such as Pines,
 * Ruins and GreenThings import by name, so changing one tone recolours every piece drawn with that
 * ramp.
 */
namespace Emberway.Forge;

public static class SceneryRamps
{
    public static readonly Ramp YoungLeaf = new("young leaf", 0x285040, 0x3b7440, 0x5b9b43, 0x90c24c, 0xcfe46e);
    public static readonly Ramp Bark = new("bark", 0x3a2430, 0x5c3a36, 0x80543c, 0xa57749, 0xcaa168);
    public static readonly Ramp Blossom = new("blossom", 0x7c3462, 0xbc5c8c, 0xe88cac, 0xfcb8c8, 0xffe8e8);
    public static readonly Ramp Plaster = new("plaster", 0x7a6070, 0xb49c90, 0xe0ccac, 0xf4e6c4, 0xfffae4);
    public static readonly Ramp Tiles = new("roof tiles", 0x501c38, 0x8c3038, 0xbc4c3c, 0xdc7448, 0xf4a468);
    public static readonly Ramp Slate = new("slate", 0x1e2444, 0x2e3c60, 0x44587c, 0x647c98, 0x94acbc);
    public static readonly Ramp Birch = new("birch", 0x5e5a6c, 0x93909a, 0xc4c0be, 0xe6e2d6, 0xfffdf0);
    public static readonly Ramp Ivy = new("ivy", 0x1d3b3f, 0x295447, 0x3a7149, 0x5a9350, 0x92bd64);
    public static readonly Ramp OldStone = new("old stone", 0x36395a, 0x565c78, 0x7d8596, 0xa9b0b2, 0xd8dace);
}
