namespace Emberway;

/// <summary>
/// A message for the player, shown when the interface is ready: text tokens for title and body, and the values for their placeholders.
/// </summary>
public sealed record PlayerNotice(string Title, string Body, params (string Name, string Value)[] Values);
