namespace Emberway;

/// <summary>A station for emberprints.</summary>
public sealed partial class EmberprintNC : NodeComponent;
