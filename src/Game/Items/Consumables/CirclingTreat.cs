namespace Emberway;

/// <summary>Shows an eaten item beside the hero for a while: it fades in, sparkles and fades out.</summary>
static class CirclingTreat
{
    const float FADE_TIME = 0.2f;
    const float EFFECT_TOTAL_TIME = 2;

    /// <summary>Seconds between fading in and fading out.</summary>
    public const float ShowTime = EFFECT_TOTAL_TIME - 2 * FADE_TIME;

    public static IEnumerator Show(Player hero, GenEffectType type, Action? onSparkling = null)
    {
        var treat = Game.CreateGenEffect(hero.Position, type, followTransform: hero.Transform);
        var shown = new Living<GenEffect>(treat);
        treat.instUseTrailData = false;
        yield return Utils.TweenRoutines.Fade(alpha => shown.Value?.SetAlpha(alpha), 0, 1, FADE_TIME);
        SetSparkling(true);
        onSparkling?.Invoke();
        yield return Wait.SecondsWhile(ShowTime, Game.NotPaused);
        SetSparkling(false);
        shown.Value?.FadeKill(FADE_TIME);

        void SetSparkling(bool on)
        {
            if (shown.Exists)
                treat.instUseTrailData = on;
        }
    }
}
