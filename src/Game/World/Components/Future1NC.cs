namespace Emberway;

/// <summary>Kept free: old content may hold some.</summary>
public sealed class Future1NC : NodeComponent;
