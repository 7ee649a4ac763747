namespace Emberway;

/// <summary>A text that waits to be shown.</summary>
public sealed record BouncyTextRequest(string text, Action? finishedCallback, UILetterOrder letterOrder);
