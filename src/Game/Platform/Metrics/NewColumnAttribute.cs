namespace Emberway;

/// <summary>A metric that servers which have its table already don't know yet.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NewColumnAttribute : System.Attribute;
