namespace Emberway;

/// <summary>A station for emberprints.</summary>
public sealed class EmberprintNC : NodeComponent;
