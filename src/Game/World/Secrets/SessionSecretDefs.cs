/*
 * Tracks the progress of the secrets and announces each advance with a sound and a short message.
 * Init has to run before progress can count, since it builds the lookup by type that the static
 * methods use. The lookup holds the same objects as the list, so progress is written into the
 * definitions themselves.
 */
namespace Emberway;

public sealed class SessionSecretDefs : OrvData
{
    const int NoSecret = -1;

    static Dictionary<SessionSecretType, SessionSecret> sessionSecretsDic = [];

    public List<SessionSecret> sessionSecrets = [];

    /// <summary>Clears the secrets at the start of each run.</summary>
    public void Init()
    {
        sessionSecretsDic = sessionSecrets.FirstBy(secret => secret.type);
        foreach (var secret in sessionSecrets)
            secret.Reset();
    }

    [StaticReset]
    public static void ResetStatics() => sessionSecretsDic = [];

    public static bool IsComplete(SessionSecretType type) => sessionSecretsDic.GetValueOrDefault(type)?.isComplete ?? false;

    /// <summary>
    /// An unknown type gives -1, which differs from a known secret without progress, at 0.
    /// </summary>
    public static int GetProgress(SessionSecretType type) => sessionSecretsDic.GetValueOrDefault(type)?.currentAmount ?? NoSecret;

    public static void IncrementType(SessionSecretType type, Transform followTransform, Vector2 posOffset, int amount)
    {
        // A completed secret ignores further objects, so its completion is announced once a run.
        if (!sessionSecretsDic.TryGetValue(type, out var secret) || secret.isComplete)
            return;
        // Capped at the goal: with 4 of 5 and an amount of 3, the result is 5 and the secret is
        // complete.
        secret.currentAmount = Math.Min(secret.currentAmount + amount, secret.requiredAmount);
        secret.isComplete = secret.currentAmount >= secret.requiredAmount;
        Audio.PlaySound(secret.isComplete ? secret.completeSFX : secret.progressSFX);
        ScreenHUD
            .instance.OrNone()
            ?.ShowMiniShoutout(followTransform, posOffset, TextOf(secret), secret.isComplete ? secret.completeIcon : secret.progressIcon);
    }

    static string TextOf(SessionSecret secret)
    {
        if (secret.isComplete)
            return LocalizationManager.GetText(secret.completedToken);
        var text = LocalizationManager.GetText(secret.addProgressToken);
        return secret.hideProgressValue ? text : $"{text} {secret.currentAmount:n0}/{secret.requiredAmount:n0}";
    }
}
