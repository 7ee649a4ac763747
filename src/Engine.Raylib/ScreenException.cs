namespace Emberway.Engine.Raylib;

/// <summary>No window can be opened here. The message says all that the user needs.</summary>
public sealed class ScreenException(string message) : Exception(message);
