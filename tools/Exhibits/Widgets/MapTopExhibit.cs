namespace Emberway;

/// <summary>The upper half of the map at the highest difficulty.</summary>
public sealed class MapTopExhibit : MapExhibit
{
    protected override string Name => "maptop";

    protected override float From => 420;

    protected override MapModeDifficulty Difficulty => MapModeDifficulty.Heroic;
}
