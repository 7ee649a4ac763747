namespace Emberway.Pilot;

/// <summary>The player gets no further, however long he waits and whatever he taps.</summary>
public sealed class DeadEndException(string message) : Exception(message);
