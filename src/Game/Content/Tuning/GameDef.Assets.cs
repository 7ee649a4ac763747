namespace Emberway;

/// <summary>The larger tables of tuning: each a file of its own, read when it is first asked for.</summary>
public sealed partial class GameDef
{
    Curves? _curves;

    public Curves curves => LazyLoadDef(ref _curves, "Curves");
}
