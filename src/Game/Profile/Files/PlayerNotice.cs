namespace Emberway;

/// <summary>Something the player must be told once the interface can: two text tokens, and what fills their braces.</summary>
public sealed record PlayerNotice(string Title, string Body, params (string Name, string Value)[] Values);
