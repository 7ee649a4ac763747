namespace Emberway.Pilot;

/// <summary>The scripted player gets no further, whatever is tapped.</summary>
public sealed class DeadEndException(string message) : Exception(message);
