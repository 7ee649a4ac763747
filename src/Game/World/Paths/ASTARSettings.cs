namespace Emberway;

public sealed class ASTARSettings : OrvData
{
    /// <summary>Colliders on these layers block a node.</summary>
    public int unwalkableMask;

    public float nodeDiameter = 0.5f;

    /// <summary>Added to a node's radius when it is tested.</summary>
    public float nodePadding;

    /// <summary>Answers come with the next tick instead of inside the request.</summary>
    public bool multiThreaded;

    public bool simplifyPath = true;

    /// <summary>Longer paths are reduced to their turning points.</summary>
    public int simplifyCutoffCount = 5;

    /// <summary>How many requests may wait for their answer.</summary>
    public int coreCount;

    public float nodeRadius => nodeDiameter / 2;

    protected override void OnEnable() => FitToMachine(Environment.ProcessorCount);

    public void FitToMachine(int processors)
    {
        if (processors > 1)
            multiThreaded = true;
        coreCount = processors;
    }
}
