namespace Emberway;

/// <summary>Effects that go on appearing all over a place.</summary>
public sealed partial class Game
{
    /// <param name="onSpawn">Called with each of them.</param>
    public static IEnumerator SpawnGeneffectsInRadiusCR(GenEffectType type, Vector2 centerPos, float radius, float time, float spawnTimeMin, float spawnTimeMax, Action? onSpawn = null)
    {
        var pause = 0f;
        for (var passed = 0f; passed < time; passed += dt)
        {
            pause -= dt;
            if (pause <= 0)
            {
                CreateGenEffect(centerPos + Rng.InsideUnitCircle * radius, type);
                pause = Rng.Range(spawnTimeMin, spawnTimeMax);
                onSpawn?.Invoke();
            }
            yield return Wait.Until(NotPaused);
        }
    }
}
