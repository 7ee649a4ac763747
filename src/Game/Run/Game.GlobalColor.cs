/*
 * Keeps one tint for the world, storing it before the event is raised so that handlers reading the
 * property see the new value.
 */
namespace Emberway;

/// <summary>The light over the whole world.</summary>
public sealed partial class Game
{
    public static event Action<Color>? onGlobalColorChange;

    public static Color globalColor { get; private set; } = Color.White;

    public static void SetGlobalColor(Color color)
    {
        globalColor = color;
        onGlobalColorChange?.Invoke(color);
    }
}
