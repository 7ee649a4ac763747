/*
 * Two palette tables, each loaded through LazyLoadDef on first read and then kept.
 */
namespace Emberway;

public sealed partial class GameDef
{
    AnimPaletteDefs? _animPaletteDefs;
    PaletteRefs? _paletteRefs;

    public AnimPaletteDefs animPaletteDefs => LazyLoadDef(ref _animPaletteDefs, "AnimPaletteDefs");

    public PaletteRefs paletteRefs => LazyLoadDef(ref _paletteRefs, "PaletteRefs");
}
