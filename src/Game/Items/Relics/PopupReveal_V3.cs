using Emberway.Utils;

namespace Emberway;

/// <summary>
/// Shows the relic found in an area. The player owns the relic already, and can exchange it for another one with a free strike or for gems.
/// </summary>
public sealed class PopupReveal_V3 : UIWindow
{
    /// <summary>Seconds without a touch before a strike for gems: the free ones run out while the player is still tapping.</summary>
    const float PauseBeforePaying = 0.8f;

    Content? content;

    OrvButton ClaimButton_OrvButton = null!;
    OrvButton ReRollButton_OrvButton = null!;
    UILabel RelicTitleLabel_UILabel = null!;
    UILabel RelicDescriptionLabel_UILabel = null!;
    UILabel RelicQuantityLabel_UILabel = null!;
    UILabel ReRollRemainingLabel_UILabel = null!;
    OrvLabel ReRollCost_OrvLabel = null!;
    Transform ReRollCostIcon_T = null!;
    Transform ReRollCaption_T = null!;

    /// <summary>The position of the caption beside the price. A free strike has no price, so its caption is centred.</summary>
    Vector3 captionPlace;

    UISprite Icon_UISprite = null!;
    UIOrvAnimator RevealExplosion_UIOrvAnimator = null!;

    protected override void OnMade()
    {
        captionPlace = ReRollCaption_T.LocalPosition;
        ClaimButton_OrvButton.Subscribe(Claim, SoundFXType.UiClickPositive);
        ReRollButton_OrvButton.Subscribe(ClickedStrike, SoundFXType.None);
    }

    protected override OrvButton? OnlyButton => content is { paidOut: true } ? ClaimButton_OrvButton : null;

    public override void SetContent(UIRequest request)
    {
        content = request as Content;
        Show();
    }

    public override void Init()
    {
        base.Init();
        if (Game.focus == GameFocus.AdventureMode)
            HoldRun();
    }

    void Show()
    {
        if (content?.reward is not { } relic)
            return;
        var owned = PlayerManager.CurrentClassInst?.GetRelicInstance(relic.id);
        var strikes = PlayerManager.FreeRelicStrikes;
        var cost = DefManager.mapModeFile.relicStrikeGemCost;
        (Icon_UISprite.Sprite, RelicTitleLabel_UILabel.Text, RelicDescriptionLabel_UILabel.Text) = (relic.Icon, relic.Name, relic.Desc);
        RelicQuantityLabel_UILabel.Text = string.Format(Game.TEXT("ui_relic_revealed_owned"), owned?.level ?? 0, relic.maxLevel);
        ReRollRemainingLabel_UILabel.Object.SetActive(strikes > 0);
        ReRollRemainingLabel_UILabel.Text = string.Format(
            Game.TEXT("ui_relic_revealed_remaining_today"),
            strikes,
            DefManager.mapModeFile.dailyFreeRelicStrikes
        );
        ReRollCostIcon_T.SetActive(strikes < 1);
        ReRollCost_OrvLabel.Object.SetActive(strikes < 1);
        ReRollCaption_T.LocalPosition = strikes < 1 ? captionPlace : captionPlace with { X = 0 };
        ReRollCost_OrvLabel.label.Text = $"{cost}";
        ReRollCost_OrvLabel.Color = PlayerManager.Gems < cost ? UILabelColorType.Red : UILabelColorType.White;
        // A relic at its maximum level was paid out in gold, and can't be exchanged any more.
        ReRollButton_OrvButton.Object.SetActive(!content.paidOut);
    }

    void ClickedStrike()
    {
        if (!CanClick() || content?.reward is not { } shown || PlayerManager.FreeRelicStrikes < 1 && UIPointer.PauseBeforePress < PauseBeforePaying)
            return;
        Audio.PlaySound(SoundFXType.UiClickPositive);
        if (PlayerManager.StrikeRelic(shown) is not { } next)
        {
            Refuse();
            return;
        }
        content.reward = next;
        Show();
        Flourish();
    }

    /// <summary>Shows the message in this window, since another popup would have to wait until this one is closed.</summary>
    void Refuse()
    {
        Audio.PlaySound(SoundFXType.UiClickNegative);
        ReRollRemainingLabel_UILabel.Object.SetActive(true);
        ReRollRemainingLabel_UILabel.Text = Game.TEXT("ui_common_insufficient_gems_title");
        TweenRoutines.FlashNPopText(ReRollCost_OrvLabel);
    }

    void Flourish()
    {
        Audio.PlaySound(SoundFXType.BattleSecretFound);
        RevealExplosion_UIOrvAnimator.PlayOneShotAnim(RevealExplosion_UIOrvAnimator.clip);
        TweenRoutines.Pop(Icon_UISprite.Transform, 0.3f, 0.5f);
        Icon_UISprite.Sparkle(4, 8, 0.08f);
    }

    void Claim()
    {
        if (CanClick())
            Close();
    }

    protected override IEnumerator TransInCR()
    {
        yield return base.TransInCR();
        Flourish();
    }

    /// <summary>The relic that was found.</summary>
    public sealed class Content() : UIRequest(UISubType.PopupReveal_V3, UIType.Popup)
    {
        public Relic? reward;

        /// <summary>True when the relic was already at its maximum level and its value was paid in gold.</summary>
        public bool paidOut;
    }
}
