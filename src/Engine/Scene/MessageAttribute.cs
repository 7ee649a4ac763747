namespace Emberway.Engine;

/// <summary>Marks a parameterless method that content can call by its name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MessageAttribute : Attribute;
