namespace Emberway.Engine;

/// <summary>Object layers that the engine itself knows; the game names the others.</summary>
public static class Layer
{
    public const int Default = 0;
    public const int Interface = 5;
}
