/*
 * Turns map nodes into scenery effects and keeps them in currentProps, the list that the lookups
 * by type search. UpdateProps drops a prop once it is dead or has fallen behind the camera.
 * ClearProps kills whatever is left in one go.
 */
namespace Emberway;

public sealed partial class Game
{
    /// <summary>
    /// Slack below the camera's lower edge: with Min.Y at 10, a prop at 8 stays and one at 7.9
    /// goes.
    /// </summary>
    const float PropMargin = 2;

    public static GenEffect? CreateProp(NodeComponent? component, Vector2 position)
    {
        if (component is not PropNC prop)
            return null;
        var effect = CreateGenEffect(position, prop.genEffectType, prop.paletteOverride, null, 1, null, prop.flipOnX, false);
        effect.flipOnX = prop.flipOnX;
        effect.autoDisposeWhenFinished = prop.destroyWhenFinished;
        currentProps.Add(effect);
        return effect;
    }

    /// <summary>They tick with the effects; here they only leave when the screen has passed them.</summary>
    public static void UpdateProps()
    {
        // Backwards, so that RemoveAt only shifts entries that were already looked at.
        for (var i = currentProps.Count - 1; i >= 0; i--)
        {
            var prop = currentProps[i];
            if (!prop.dead && prop.Transform.Position.Y + PropMargin >= CameraController.Min.Y)
                continue;
            prop.Kill();
            currentProps.RemoveAt(i);
        }
    }

    public static void ClearProps()
    {
        foreach (var prop in currentProps)
            prop.Kill();
        currentProps.Clear();
    }

    public static List<GenEffect> GetCurrentPropsOfType(GenEffectType type) => currentProps.FindAll(prop => prop.currentDef?.type == type);

    public static GenEffect? GetPropOfType(GenEffectType type) => currentProps.Find(prop => prop.currentDef?.type == type);
}
