namespace Emberway;

/// <summary>
/// The rules of a minigame: three lines and a picture. Shown automatically before a game until the player has seen the minigame's card in the hub.
/// </summary>
public sealed class PopupMinigameRules : UIWindow
{
    UILabel Title_UILabel = null!;
    UILabel Rule_0_UILabel = null!;
    UILabel Rule_1_UILabel = null!;
    UILabel Rule_2_UILabel = null!;
    UISprite RulesIcon_UISprite = null!;
    OrvButton Back_OrvButton = null!;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        Back_OrvButton.Subscribe(Close, SoundFXType.UiClickPositive);
    }

    protected override OrvButton? OnlyButton => Back_OrvButton;

    public override void SetContent(UIRequest request)
    {
        if (request is not PopupMinigameRulesRequest rules)
            return;
        (Title_UILabel.Text, RulesIcon_UISprite.Sprite) = (rules.title, rules.rulesIconName);
        (Rule_0_UILabel.Text, Rule_1_UILabel.Text, Rule_2_UILabel.Text) = (rules.rule0, rules.rule1, rules.rule2);
        RulesIcon_UISprite.MakePixelPerfect();
    }
}
