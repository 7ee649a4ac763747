namespace Emberway;

/// <summary>Marks a metric that is missing in tables which already exist on a server.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NewColumnAttribute : System.Attribute;
