namespace Emberway;

/// <summary>Something that the right battle tool sets off. Its radius says how far below the upper edge it must have come.</summary>
public sealed class TriggerNC : NodeComponent
{
    public TriggerStyle triggerStyle;
    public SessionSecretType secretType;

    /// <summary>Conditions ask for it.</summary>
    public bool triggered;

    public override SceneObject? Spawn()
    {
        triggered = false;
        return Game.CreateMapTrigger(this, WorldPos).Object;
    }
}
