using Emberway.Utils;

namespace Emberway;

/// <summary>
/// Counts down to an event that the server has announced. The banner appears at once, and again whenever the remaining time reaches one of its
/// limits; when no bar is visible at that time, it waits for the next one.
/// </summary>
public sealed class BannerShowInfo(string localizationToken, params int[] warningIntervals)
{
    const float SlideTime = 0.5f;
    const float ShowTime = 3;

    readonly HashSet<int> shownTimeWarnings = [];
    Transform containerTransform = null!;
    UILabel label = null!;
    Routine? slideRoutine;
    bool shownInitial;
    bool cutShort;
    int secondsShown = int.MinValue;
    LocalizedLanguage languageShown;

    public readonly float hiddenY = 20;
    public readonly float showingY = -20;

    /// <summary>Unix time in seconds; -1 for none.</summary>
    public int time = -1;

    /// <summary>Attaches the banner to this bar. An interrupted banner is shown again.</summary>
    public void Bind(Transform container, UILabel text)
    {
        StopSlide();
        (containerTransform, label, secondsShown) = (container, text, int.MinValue);
        container.LocalPosition = new Vector3(0, hiddenY, 0);
        if (cutShort)
            SlideOutBanner();
        cutShort = false;
    }

    public void StopSlide()
    {
        cutShort |= slideRoutine is not null;
        Game.StopCR(ref slideRoutine);
        if (containerTransform.Exists())
            containerTransform.LocalPosition = new Vector3(0, hiddenY, 0);
    }

    /// <summary>A changed time only updates the countdown.</summary>
    public void SetStartTime(int startTime)
    {
        if (startTime == -1)
            return;
        time = startTime;
        if (shownInitial)
            return;
        shownInitial = true;
        var left = startTime - ServerManager.CurrentUnixTime;
        shownTimeWarnings.UnionWith(warningIntervals.Where(mark => mark >= left));
        SlideOutBanner();
    }

    public void Tick(float dt)
    {
        if (time == -1)
            return;
        var span = ServerManager.GetTimeSpanUntil(time);
        var left = (int)span.TotalSeconds;
        foreach (var mark in warningIntervals)
            TryShowingBanner(left, mark);
        if (left == secondsShown && languageShown == Game.gameSettings.selectedLanguage)
            return;
        (secondsShown, languageShown) = (left, Game.gameSettings.selectedLanguage);
        label.Text = Game.TEXT(localizationToken).Replace("{TIMESPAN}", span.ToHMSTimeLeftString());
    }

    void TryShowingBanner(int secondsLeft, int timeLimit)
    {
        if (timeLimit >= secondsLeft && shownTimeWarnings.Add(timeLimit))
            SlideOutBanner();
    }

    void SlideOutBanner() => slideRoutine ??= Game.StartCR(SlideCR());

    IEnumerator SlideCR()
    {
        var (hidden, shown) = (new Vector3(0, hiddenY, 0), new Vector3(0, showingY, 0));
        yield return TweenRoutines.Move(containerTransform, hidden, shown, SlideTime);
        yield return Wait.Seconds(ShowTime);
        yield return TweenRoutines.Move(containerTransform, shown, hidden, SlideTime);
        slideRoutine = null;
    }
}
