namespace Emberway;

/// <summary>Marks a table that doesn't exist on any server yet.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class NewTableAttribute : System.Attribute;
