namespace Emberway;

/// <summary>Kept free: old content may hold some.</summary>
public sealed class Future2NC : NodeComponent;
