namespace Emberway;

/// <summary>How a button speaks up.</summary>
public sealed partial class CmpHudButton
{
    /// <summary>It was used, or is ready again.</summary>
    public void PlayButtonFlashEffect() => Utils.TweenRoutines.Pop(transform);

    public void PlaySuperGainEffect() => PlayButtonFlashEffect();

    public void PlaySuperReadyEffect() => PlayButtonFlashEffect();

    public void StopSuperActiveEffect() { }
}
