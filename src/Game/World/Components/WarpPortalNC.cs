namespace Emberway;

/// <summary>A portal to another area.</summary>
public sealed class WarpPortalNC : NodeComponent;
