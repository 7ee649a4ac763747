namespace Emberway.Engine;

/// <summary>Content may call this parameterless operation by its name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MessageAttribute : Attribute;
