namespace Emberway;

/// <summary>The upper half of the map, as hard as it gets.</summary>
public sealed class MapTopExhibit : MapExhibit
{
    protected override string Name => "maptop";

    protected override float From => 420;

    protected override MapModeDifficulty Difficulty => MapModeDifficulty.Heroic;
}
