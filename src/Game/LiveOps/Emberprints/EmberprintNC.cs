namespace Emberway;

/// <summary>An old fire at an outpost.</summary>
public sealed class EmberprintNC : NodeComponent
{
    public EmberprintType emberprintType;

    /// <summary>It gives what lasts.</summary>
    public bool loopBonusPrint;

    public override SceneObject? Spawn() => Game.CreateEmberprint(this, WorldPos).Object;
}
