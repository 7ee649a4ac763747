/*
 * Loads the SeenFlags table on first read and keeps it.
 */
namespace Emberway;

public sealed partial class GameDef
{
    SeenFlags? _seenFlags;

    public SeenFlags SeenFlags => LazyLoadDef(ref _seenFlags, "SeenFlags");
}
