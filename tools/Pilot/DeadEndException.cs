namespace Emberway.Pilot;

/// <summary>Thrown when the scripted player can't continue, whatever it taps.</summary>
public sealed class DeadEndException(string message) : Exception(message);
