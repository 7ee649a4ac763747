namespace Emberway;

/// <summary>The sprite effects of the run.</summary>
public sealed partial class Game
{
    /// <summary>How far below the picture an effect may fall before it is dropped.</summary>
    const float EffectMargin = 5;

    /// <summary>In the order in which they were made.</summary>
    public static readonly List<GenEffect> currentGenEffects = [];

    /// <summary>
    /// Shows an effect. What else it shall do is said to it afterwards. It is taken from a pool and goes back by itself: whoever
    /// wants to end it later keeps it as a <see cref="Living{T}"/>.
    /// </summary>
    public static GenEffect CreateGenEffect(Vector2 position, GenEffectType type, int paletteVariationOverride = -1, Transform? followTransform = null,
        float speedMultiplier = 1, object? source = null, bool flipOnX = false, bool flipOnY = false)
    {
        var effect = ObjectPooling.Spawn(Def.genericEffectDefs.Template, new Vector3(position, 0))!;
        effect.Init(type, paletteVariationOverride, followTransform, speedMultiplier, source, flipOnX, flipOnY);
        currentGenEffects.Add(effect);
        return effect;
    }

    public static void UpdateGenEffects(float dt)
    {
        for (var i = 0; i < currentGenEffects.Count; i++)
        {
            var effect = currentGenEffects[i];
            if (!effect.dead && effect.Object.ActiveInTree && !IsFarBelowView(effect.SpriteRenderer))
            {
                effect.Tick(dt);
                continue;
            }
            currentGenEffects.RemoveAt(i--);
            Release(effect);
        }
    }

    static bool IsFarBelowView(SpriteRenderer shown) => shown.Sprite is not null && shown.Bounds.Max.Y + EffectMargin < CameraController.Min.Y;

    static void Release(GenEffect effect)
    {
        effect.DeathCleanup();
        ObjectPooling.Despawn(effect);
    }

    /// <summary>What the last words of some effects call up goes with them.</summary>
    public static void ClearGenEffects()
    {
        for (var i = currentGenEffects.Count - 1; i >= 0; i--)
            currentGenEffects[i].DeathCleanup();
        foreach (var effect in currentGenEffects)
            ObjectPooling.Despawn(effect);
        currentGenEffects.Clear();
    }
}
