namespace Emberway;

/// <summary>An emberprint at an outpost.</summary>
public sealed class EmberprintNC : NodeComponent
{
    public EmberprintType emberprintType;

    /// <summary>The emberprint offers looping bonuses.</summary>
    public bool loopBonusPrint;

    public override SceneObject? Spawn() => Game.CreateEmberprint(this, WorldPos).Object;
}
