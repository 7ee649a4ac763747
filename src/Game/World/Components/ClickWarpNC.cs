namespace Emberway;

/// <summary>An entrance that a tap opens.</summary>
public sealed class ClickWarpNC : NodeComponent;
