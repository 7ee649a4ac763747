namespace Emberway.Forge;

/// <summary>Reports a mistake in a model. The build stops and shows the message beside the model's name.</summary>
public sealed class ForgeException(string message) : Exception(message);
