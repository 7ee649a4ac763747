namespace Emberway;

/// <summary>
/// A trigger that is set off by the right battle tool. Its radius is the distance below the screen's upper edge from which it can be triggered.
/// </summary>
public sealed class TriggerNC : NodeComponent
{
    public TriggerStyle triggerStyle;
    public SessionSecretType secretType;

    /// <summary>Read by conditions.</summary>
    public bool triggered;

    public override SceneObject? Spawn()
    {
        triggered = false;
        return Game.CreateMapTrigger(this, WorldPos).Object;
    }
}
