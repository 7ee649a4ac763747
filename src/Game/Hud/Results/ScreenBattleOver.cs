namespace Emberway;

/// <summary>The results of a run that has ended.</summary>
public sealed partial class ScreenBattleOver : UIBase
{
    UILabel TopInfo_DistanceVal_UILabel = null!;
    UILabel TopInfo_TimeVal_UILabel = null!;
    UILabel TopInfo_EarnedVal_UILabel = null!;
    UILabel TopInfo_XPVal_UILabel = null!;
    OrvButton ContinueButton_OrvButton = null!;

    public static Content? contents;

    protected override void OnMade() => ContinueButton_OrvButton.Subscribe(ClickedContinue, SoundFXType.UiClickPositive);

    public override void Init()
    {
        base.Init();
        if (contents is not { } run)
            return;
        TopInfo_DistanceVal_UILabel.Text = $"{run.distance}";
        TopInfo_TimeVal_UILabel.Text = run.timeSpan.ToString("c");
        TopInfo_EarnedVal_UILabel.Text = $"{run.earnedGold}";
        TopInfo_XPVal_UILabel.Text = $"{(int)run.xpEarned}";
    }

    void ClickedContinue()
    {
        if (CanClick())
            UI.ShowScreen(UISubType.ScreenGame);
    }
}
