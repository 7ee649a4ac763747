namespace Emberway;

/// <summary>Palette animations in the run, and the colour that lies over the whole world.</summary>
public sealed partial class Game
{
    public static void RegisterPaletteAnim(PaletteRenderer renderer) => currentPaletteAnims.AddIfNotExists(renderer);

    public static void UpdatePaletteAnims(float dt)
    {
        for (var i = currentPaletteAnims.Count - 1; i >= 0; i = System.Math.Min(i, currentPaletteAnims.Count) - 1)
        {
            var renderer = currentPaletteAnims[i];
            if (renderer.animDead || !renderer.Exists() || !renderer.Object.ActiveInTree)
                currentPaletteAnims.RemoveAt(i);
            else
                renderer.TickAnim(dt);
        }
    }

    /// <summary>The hero stays when the road is cleared, and keeps the tints of the effects that go on.</summary>
    public static void ClearPaletteAnims() => currentPaletteAnims.RemoveAll(renderer => !renderer.Exists() || renderer.Object.GetInParents<Player>() is null);

    public static void SetGlobalColor(Color color)
    {
        globalColor = color;
        onGlobalColorChange?.Invoke(color);
    }
}
