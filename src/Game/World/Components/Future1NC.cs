namespace Emberway;

/// <summary>Reserved: old content may contain it.</summary>
public sealed class Future1NC : NodeComponent;
