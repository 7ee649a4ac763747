/*
 * Ticks the registered palette renderers and drops those that are dead, destroyed or inactive in
 * the tree, so one that is switched on again must register anew.
 */
namespace Emberway;

/// <summary>Sprites that an animated palette runs over.</summary>
public sealed partial class Game
{
    static readonly List<PaletteRenderer> paletteAnims = [];

    public static void RegisterPaletteAnim(PaletteRenderer renderer) => paletteAnims.AddIfNotExists(renderer);

    public static void UpdatePaletteAnims(float dt)
    {
        // Holds even if TickAnim shortens the list: cleared at index 4, Min(4, 0) - 1 gives -1 and
        // ends the loop.
        for (var i = paletteAnims.Count - 1; i >= 0; i = Math.Min(i, paletteAnims.Count) - 1)
        {
            var renderer = paletteAnims[i];
            if (renderer.animDead || !renderer.Exists() || !renderer.Object.ActiveInTree)
                paletteAnims.RemoveAt(i);
            else
                renderer.TickAnim(dt);
        }
    }

    public static void ClearPaletteAnims() => paletteAnims.Clear();
}
