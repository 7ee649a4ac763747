namespace Emberway;

/// <summary>The sparks of the ember.</summary>
public sealed partial class ScreenBattleOver
{
    const int GlintDepth = 20;
    const float TrailWidth = 5;

    public static readonly UIAnimationType[] glintAnimations =
    [
        UIAnimationType.EmberOfLightGlint1,
        UIAnimationType.EmberOfLightGlint2,
        UIAnimationType.EmberOfLightGlint3,
        UIAnimationType.EmberOfLightGlint4,
    ];

    static CmpParticle? SpawnGlint(Transform parent)
    {
        var glint = CmpParticle.Spawn(parent, GlintDepth);
        glint?.PlayRandomAnimation(glintAnimations);
        return glint;
    }

    /// <summary>With a chance of one half, creates a spark at a random place across the screen, at the height of the position.</summary>
    public static void SpawnRandomParticle(Vector3 worldPosition, Transform parent)
    {
        if (Utils.Random.Bool() && SpawnGlint(parent) is { } glint)
            glint.transform.Position = worldPosition with { X = worldPosition.X + Rng.Range(-UI.Width() / 2, UI.Width() / 2) };
    }

    /// <summary>Leaves a trail of sparks behind a moving object. The sparks remove themselves.</summary>
    public static IEnumerator SpawnGlintParticlesCR(float time, float spawnRate, Transform spawnParent, Transform follow)
    {
        for (var (gone, waited) = (0f, 0f); gone < time; )
        {
            gone += Game.dt;
            waited += Game.dt;
            if (waited >= spawnRate && SpawnGlint(spawnParent) is { } glint)
            {
                glint.transform.LocalPosition = follow.LocalPosition + new Vector3(Rng.Range(-TrailWidth, TrailWidth), 0, 0);
                waited = 0;
            }
            yield return null;
        }
    }

    /// <summary>Moves a spark that is thrown up: it slows down, then falls faster and faster while it drifts sideways.</summary>
    public static IEnumerator MoveUIParticle(Transform t, float sideWays)
    {
        var (influence, acceleration) = (Rng.Range(1, 1.5f), 2.66f);
        while (t.Exists() && t.Object.ActiveSelf)
        {
            t.Position += new Vector3(sideWays, 0.5f * influence, 0) * Clock.Delta;
            influence -= Clock.Delta * acceleration;
            acceleration += Clock.Delta * 0.8f;
            yield return null;
        }
    }
}
