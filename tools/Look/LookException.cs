namespace Emberway.Look;

/// <summary>Says what was wrong with the request.</summary>
sealed class LookException(string message) : Exception(message);
