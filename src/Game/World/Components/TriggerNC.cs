namespace Emberway;

/// <summary>Something that a battle tool sets off.</summary>
public sealed class TriggerNC : NodeComponent
{
    public bool triggered;
}
