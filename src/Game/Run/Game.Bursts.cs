namespace Emberway;

/// <summary>Bursts of several sprite effects, and those of a hit.</summary>
public sealed partial class Game
{
    /// <summary>A burst of effects out of a circle.</summary>
    public static void CreateGenEffectCirclePoof(Vector2 center, GenEffectPoofArgs args)
    {
        var from = center + args.offset;
        for (var left = Rng.Range(args.countMin, args.countMax); left > 0; left--)
        {
            var place = from.RandomCircleOffset(args.minRadius, args.maxRadius);
            CreateGenEffect(place, args.type, flipOnX: Utils.Random.Bool())
                .SetVelocity(Away(from, place) * args.speed, Rng.Range(args.decelMin, args.decelMax));
        }
    }

    public static void CreateLargeDustParticles(int count, Vector2 startPos, Vector2 fromPoint, float randomSpawnRadius = 1, float speed = 30, float decel = 0.8f, bool randomizeDecel = true)
    {
        for (var i = 0; i < count; i++)
        {
            var place = startPos + Rng.InsideUnitCircle * randomSpawnRadius;
            CreateGenEffect(place, GenEffectType.LargeDust).SetVelocity(Away(fromPoint, place) * speed, randomizeDecel ? Rng.Range(decel / 2, decel) : decel);
        }
    }

    static Vector2 Away(Vector2 from, Vector2 place) => place == from ? Vector2.Zero : Vector2.Normalize(place - from);

    public static void PlayHitEffectOnActor(DamageData damageData, Vector3 position, Vector3 offset, float randomSpawnRadius, Actor? owner = null) =>
        PlayHitEffect(damageData, position + offset + new Vector3(Rng.InsideUnitCircle * randomSpawnRadius, 0));

    public static void PlayHitEffect(DamageData damageData, Vector3 position) =>
        CreateGenEffect(position.Vec2(), damageData.GetHitEffectType(), damageData.GetHitEffectPaletteVariation());
}
