namespace Emberway;

/// <summary>The parts that the beams of the hero and of monsters share.</summary>
static class Moonlight
{
    public const int Sparkles = 5;
    public const float SparkleTime = 0.5f;
    public static readonly Vector2 burstOffset = new(0, 0.05f);

    /// <summary>A random place above the given one.</summary>
    public static Vector2 SparkleNear(Vector2 place) => place + new Vector2(Rng.Range(-0.5f, 0.5f), 1 + Rng.Value);

    /// <summary>The beam strikes when it has come down.</summary>
    public static void Begin(GenEffectType beam, Vector2 place, Action strike)
    {
        var shown = Game.CreateGenEffect(place, beam);
        shown.OnStartIdle = () =>
        {
            shown.OnStartIdle = null;
            strike();
        };
    }
}
