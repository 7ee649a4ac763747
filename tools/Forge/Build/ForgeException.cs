namespace Emberway.Forge;

/// <summary>A mistake in a model; the build stops and shows its text beside the model's name.</summary>
public sealed class ForgeException(string message) : Exception(message);
