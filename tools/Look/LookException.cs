namespace Emberway.Look;

/// <summary>Tells what was wrong with the request.</summary>
sealed class LookException(string message) : Exception(message);
