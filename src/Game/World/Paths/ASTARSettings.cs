namespace Emberway;

public sealed class ASTARSettings : OrvData
{
    /// <summary>Colliders on these layers block a node.</summary>
    public int unwalkableMask;

    public float nodeDiameter = 0.5f;

    /// <summary>Added to a node's radius when it is checked for obstacles.</summary>
    public float nodePadding;

    /// <summary>Results are returned on the next tick instead of during the request.</summary>
    public bool multiThreaded;

    public bool simplifyPath = true;

    /// <summary>Paths with more nodes than this are reduced to their turning points.</summary>
    public int simplifyCutoffCount = 5;

    /// <summary>The maximum number of requests that wait for their result.</summary>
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
