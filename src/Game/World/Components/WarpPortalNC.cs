namespace Emberway;

/// <summary>A portal to another area.</summary>
public sealed partial class WarpPortalNC : NodeComponent;
