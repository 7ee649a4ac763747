/*
 * Plays the round banner as a timed sequence: the heading appears, then the number, and then the
 * letters of both leave one after the other. ShowMinigameRound starts it and returns at once,
 * while ShowMinigameRoundCR lets another coroutine wait for the end. showingMinigameRoundText is
 * true from the first step until the callback has returned.
 */
namespace Emberway;

/// <summary>The banner for a minigame's round, such as "Round 3".</summary>
public sealed partial class ScreenHUD
{
    const float BannerStep = 0.5f;

    UILabel MinigameCommonRound_UILabel = null!;
    TweenLetters MinigameCommonRound_TweenLetters = null!;
    UILabel MinigameCommonRoundVal_UILabel = null!;
    TweenLetters MinigameCommonRoundVal_TweenLetters = null!;

    public void ShowMinigameRound(int roundNumber, Action? completeCallback, string alternateRoundText) =>
        Routines.Start(ShowMinigameRoundCR(roundNumber, completeCallback, alternateRoundText), Object);

    /// <param name="alternateRoundText">The heading; when empty, the usual text for "round".</param>
    public IEnumerator ShowMinigameRoundCR(int roundNumber, Action? completeCallback, string alternateRoundText)
    {
        showingMinigameRoundText = true;
        Prepare(MinigameCommonRound_UILabel, alternateRoundText == "" ? Game.TEXT("ui_common_minigame_round") : alternateRoundText);
        Prepare(MinigameCommonRoundVal_UILabel, $"{roundNumber}");
        // Both labels are still hidden. The heading appears after 0.5 seconds, the number after 1,
        // and the letters start to leave after 1.5.
        yield return Wait.Seconds(BannerStep);
        MinigameCommonRound_UILabel.Object.SetActive(true);
        yield return Wait.Seconds(BannerStep);
        MinigameCommonRoundVal_UILabel.Object.SetActive(true);
        yield return Wait.Seconds(BannerStep);
        Audio.PlaySound(SoundFXType.MinigameRoundLettersFalloff);
        yield return MinigameCommonRound_TweenLetters.RunLetterTweenCR();
        yield return MinigameCommonRoundVal_TweenLetters.RunLetterTweenCR();
        // Runs before the flag is cleared, so code in the callback still sees the banner as
        // showing.
        completeCallback?.Invoke();
        showingMinigameRoundText = false;
    }

    /// <summary>
    /// The labels are used again for each banner, so visibility, text and alpha are set anew before
    /// the sequence starts.
    /// </summary>
    static void Prepare(UILabel label, string text)
    {
        label.Object.SetActive(false);
        label.Text = text;
        label.Alpha = 1;
    }
}
