/*
 * Keeps the renderers whose palettes are animated, ticks them, and drops those that are finished,
 * gone or inactive.
 */
namespace Emberway;

/// <summary>Sprites that an animated palette runs over.</summary>
public sealed partial class Game
{
    public static readonly List<PaletteRenderer> currentPaletteAnims = [];

    /// <summary>
    /// A renderer is listed once at most, or it would run at double speed.
    /// </summary>
    public static void RegisterPaletteAnim(PaletteRenderer renderer) => currentPaletteAnims.AddIfNotExists(renderer);

    public static void UpdatePaletteAnims(float dt)
    {
        // Runs backwards so that removals skip nobody. A tick may shorten the list: if it is
        // cleared while i is 5, the next index is -1 and the loop ends.
        for (var i = currentPaletteAnims.Count - 1; i >= 0; i = Math.Min(i, currentPaletteAnims.Count) - 1)
        {
            var renderer = currentPaletteAnims[i];
            if (renderer.animDead || !renderer.Exists() || !renderer.Object.ActiveInTree)
                currentPaletteAnims.RemoveAt(i);
            else
                renderer.TickAnim(dt);
        }
    }

    public static void ClearPaletteAnims() => currentPaletteAnims.Clear();
}
