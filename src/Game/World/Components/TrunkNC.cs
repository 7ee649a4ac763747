namespace Emberway;

/// <summary>A trunk that takes the hero's loot.</summary>
public sealed partial class TrunkNC : NodeComponent;
