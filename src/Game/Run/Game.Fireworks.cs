namespace Emberway;

/// <summary>Fireworks over the whole interface.</summary>
public sealed partial class Game
{
    const int FireworkDepth = 28;

    public static void LaunchFireworks(int count) => StartCR(LaunchFireworksCR(count));

    /// <summary>Left and right of the middle in turn.</summary>
    static IEnumerator LaunchFireworksCR(int count)
    {
        Audio.PlaySound(SoundFXType.UIFireworks);
        for (var i = 0; i < count; i++)
        {
            yield return Wait.Seconds(Rng.Range(0.2f, 0.5f));
            if (UI.labelOverlay is not { } overlay || CmpParticle.Spawn(overlay.Transform, FireworkDepth) is not { } firework)
                yield break;
            firework.PlayAnimation(UIAnimationType.Fireworks);
            var (x, y) = (Rng.Range(16f, 48), Rng.Range(12f, 32));
            firework.transform.LocalPosition = new Vector3(i % 2 == 0 ? -x : x, Rng.Value < 0.5f ? -y : y, 0);
        }
    }
}
