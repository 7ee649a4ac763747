namespace Emberway.Engine;

/// <summary>The object layers that the engine itself uses; the game defines the others.</summary>
public static class Layer
{
    public const int Default = 0;
    public const int Interface = 5;
}
