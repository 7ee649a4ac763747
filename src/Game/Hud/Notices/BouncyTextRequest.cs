namespace Emberway;

/// <summary>A word that waits for its turn.</summary>
public sealed record BouncyTextRequest(string text, Action? finishedCallback, UILetterOrder letterOrder);
