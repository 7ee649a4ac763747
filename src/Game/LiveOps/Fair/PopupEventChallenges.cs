namespace Emberway;

/// <summary>The window with the daily challenges. It opens from the position of its button.</summary>
public sealed class PopupEventChallenges : UIWindow
{
    const float StepTime = 0.1f;

    /// <summary>The position of that button.</summary>
    public static Vector2 localShowPos;

    [StaticReset]
    internal static void ResetStatics() => localShowPos = default;

    UILabel TitleLabel_UILabel = null!;
    UILabel DescriptionLabel_UILabel = null!;
    UIGrid EntryGrid_UIGrid = null!;
    OrvButton Close_OrvButton = null!;

    readonly List<CmpEventChallenge> cmps = [];

    protected override void OnMade()
    {
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
    }

    public override void Init()
    {
        base.Init();
        PopupEventInfo.MarkAsShown();
        UIComponents.CleanupOrvCmpList(cmps);
        if (SpecialEvent.Instance is not { } running)
            return;
        TitleLabel_UILabel.Text = running.Name;
        DescriptionLabel_UILabel.Text = running.Desc;
        var activities = SpecialEventCompletion.Instance?.GetCurrentActivitys(running) ?? running.GetDailyActivitiesAtIndicies(0, 0, 0);
        for (var tier = 0; tier < activities.Length; tier++)
        {
            if (activities[tier] is not { } activity)
                continue;
            var row = CmpEventChallenge.Spawn(EntryGrid_UIGrid.Transform);
            row.SetContent(activity, tier);
            cmps.Add(row);
        }
        EntryGrid_UIGrid.Reposition();
        foreach (var row in cmps)
            row.gameObject.SetActive(false);
    }

    protected override IEnumerator TransInCR()
    {
        StartMotion(FadeInDimCR(BGDim_UISprite));
        yield return JuicyShowCR(Window_UIWidget, localShowPos, Vector2.Zero);
        foreach (var row in cmps)
        {
            row.gameObject.SetActive(true);
            Game.JuicyShow(row.transform, true);
            Game.StartCR(row.SyncUpCR());
            yield return Wait.Seconds(StepTime);
        }
    }

    protected override IEnumerator TransOutCR()
    {
        UI.DismissInfo();
        StartMotion(FadeOutDimCR(BGDim_UISprite));
        yield return JuicyHideCR(Window_UIWidget, Vector2.Zero, localShowPos);
    }
}
