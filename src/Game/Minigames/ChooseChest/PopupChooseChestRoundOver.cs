namespace Emberway;

/// <summary>The results of a round in the chest minigame, shown line by line.</summary>
public sealed class PopupChooseChestRoundOver : UIWindow
{
    const float BeforeCount = 0.5f;
    const float BetweenLines = 0.25f;

    UILabel ChestValue_UILabel = null!;
    UILabel HeartValue_UILabel = null!;
    UILabel RoundValue_UILabel = null!;
    UILabel BonusValue_UILabel = null!;
    OrvButton NextButton_OrvButton = null!;

    UIChooseChestRoundOverRequest? request;

    protected override void OnMade() => NextButton_OrvButton.Subscribe(Back, SoundFXType.UiClickPositive);

    public override void SetContent(UIRequest request) => this.request = request as UIChooseChestRoundOverRequest ?? this.request;

    protected override OrvButton? OnlyButton => NextButton_OrvButton;

    protected override void Back()
    {
        if (NextButton_OrvButton.Object.ActiveSelf)
            Close();
    }

    protected override IEnumerator TransInCR()
    {
        (UILabel Label, int Value)[] lines =
        [
            (ChestValue_UILabel, request!.numUnopenedChests),
            (HeartValue_UILabel, request.numHearts),
            (RoundValue_UILabel, request.round),
            (BonusValue_UILabel, request.bonusPoints),
        ];
        foreach (var (label, _) in lines)
            label.Text = "";
        NextButton_OrvButton.Object.SetActive(false);
        StartMotion(base.TransInCR());
        yield return Wait.Seconds(BeforeCount);
        foreach (var (label, value) in lines)
        {
            label.Text = value.ToCommaString();
            Utils.TweenRoutines.Pop(label.Transform, growth: 0.3f);
            Audio.PlaySound(SoundFXType.UiAreaCompleteElementAppear);
            yield return Wait.Seconds(BetweenLines);
        }
        NextButton_OrvButton.Object.SetActive(true);
        yield return null;
    }

    protected override IEnumerator TransOutCR()
    {
        yield return base.TransOutCR();
        var then = request?.closeCallback;
        if (request is not null)
            request.closeCallback = null;
        then?.Invoke();
    }
}
