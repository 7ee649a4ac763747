/*
 * Makes the world's sprite effects, steps them and returns them to their pool. CreateGenEffect
 * adds each one it makes to currentGenEffects, which UpdateGenEffects walks and ClearGenEffects
 * empties. The two burst methods create through the same path and set a velocity afterwards, in
 * this order because Init clears earlier movement.
 */
namespace Emberway;

public sealed partial class Game
{
    const float EffectMargin = 3;

    /// <summary>In the order in which they were made.</summary>
    public static readonly List<GenEffect> currentGenEffects = [];

    public static GenEffect CreateGenEffect(Vector2 position, GenEffectType type, int paletteVariationOverride = -1, Transform? followTransform = null,
        float speedMultiplier = 1, object? source = null, bool flipOnX = false, bool flipOnY = false)
    {
        var template = LoadRes<GenEffect>(Def.genericEffectDefs.genEffectTemplate) ?? throw new InvalidOperationException("The sprite effects have no template");
        var effect = ObjectPooling.Spawn(template, new Vector3(position, 0))!;
        effect.Init(type, paletteVariationOverride, followTransform, speedMultiplier, flipOnX, flipOnY);
        currentGenEffects.Add(effect);
        return effect;
    }

    public static void UpdateGenEffects(float dt)
    {
        // Count is read again at each turn, so trail particles that a Tick appends are ticked in
        // the same pass.
        for (var i = 0; i < currentGenEffects.Count; i++)
        {
            var effect = currentGenEffects[i];
            effect.Tick(dt);
            // Only the lower edge of the view counts: with Min.Y at 10, even a living effect is
            // dropped once its Y is below 7.
            if (!effect.dead && effect.Transform.Position.Y + EffectMargin >= CameraController.Min.Y)
                continue;
            ObjectPooling.Despawn(effect);
            // Stepping back keeps the effect that slides into the freed place from being skipped.
            currentGenEffects.RemoveAt(i--);
        }
    }

    public static void ClearGenEffects()
    {
        foreach (var effect in currentGenEffects)
            ObjectPooling.Despawn(effect);
        currentGenEffects.Clear();
    }

    /// <summary>A burst of effects out of a circle.</summary>
    public static void CreateGenEffectCirclePoof(Vector2 center, GenEffectPoofArgs args)
    {
        var count = Rng.Range(args.countMin, args.countMax);
        for (var i = 0; i < count; i++)
        {
            // One angle serves both place and velocity, so each effect flies straight away from
            // the circle's middle.
            var (sin, cos) = MathF.SinCos(Rng.Range(0, MathF.Tau));
            var outward = new Vector2(cos, sin);
            CreateGenEffect(center + args.offset + outward * Rng.Range(args.minRadius, args.maxRadius), args.type, flipOnX: Utils.Random.Bool())
                .SetVelocity(outward * args.speed, Rng.Range(args.decelMin, args.decelMax));
        }
    }

    public static void CreateLargeDustParticles(int count, Vector2 startPos, Vector2 fromPoint, float randomSpawnRadius = 1, float speed = 30, float decel = 0.8f, bool randomizeDecel = true)
    {
        for (var i = 0; i < count; i++)
        {
            var place = startPos + Rng.InsideUnitCircle * randomSpawnRadius;
            // Normalizing a zero vector would give NaN, so dust exactly on fromPoint flies along
            // +Y instead.
            var away = place == fromPoint ? Vector2.UnitY : Vector2.Normalize(place - fromPoint);
            CreateGenEffect(place, GenEffectType.LargeDust).SetVelocity(away * speed, randomizeDecel ? Rng.Range(decel / 2, decel) : decel);
        }
    }
}
