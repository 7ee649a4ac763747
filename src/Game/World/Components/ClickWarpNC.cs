namespace Emberway;

/// <summary>An entrance that a tap opens.</summary>
public sealed partial class ClickWarpNC : NodeComponent;
