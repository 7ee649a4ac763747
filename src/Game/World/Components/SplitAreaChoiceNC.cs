namespace Emberway;

/// <summary>A signpost between two areas: the hero stops, and the player chooses.</summary>
public sealed class SplitAreaChoiceNC : NodeComponent
{
    public AreaSignType areaSignType;

    /// <summary>The ids of exactly two nodes, the left one first.</summary>
    public List<int> nodeChoicesIds = [];

    public MapPathType leftSignPath;
    public MapPathType rightSignPath;

    public override SceneObject? Spawn() => Game.CreateAreaSign(this, WorldPos).Object;
}
