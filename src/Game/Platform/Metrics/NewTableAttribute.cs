namespace Emberway;

/// <summary>A table that no server has yet.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class NewTableAttribute : System.Attribute;
