namespace Emberway.Look;

/// <summary>Says what was wrong with the wish.</summary>
sealed class LookException(string message) : Exception(message);
