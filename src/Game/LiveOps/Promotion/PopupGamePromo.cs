/*
 * Offers another game and rewards the player for following its link. SetContent takes the
 * promotion from the request, and Init resets the answer and the buttons. Following or declining
 * sets the answered flag, which blocks further answers, and stores the link in the matching list
 * of the profile. Closing without an answer stores nothing there. After a followed link the window
 * waits to thank the player and then closes itself.
 */
namespace Emberway;

/// <summary>Advertises another game once: the player can follow the link, decline, or decide later.</summary>
public sealed class PopupGamePromo : UIWindow
{
    const float ThanksDelay = 2;
    const int Fireworks = 10;

    GamePromoDef? current;
    /// <summary>
    /// True from the player's answer until the next Init; it also stops Back from closing the
    /// window before the thanks.
    /// </summary>
    bool answered;

    UILabel Title_UILabel = null!;
    UILabel Description_UILabel = null!;
    UISprite GameBG_UISprite = null!;
    UISprite Plus_UISprite = null!;
    UILabel RewardAmount_UILabel = null!;
    OrvButton Follow_OrvButton = null!;
    OrvButton NoThanks_OrvButton = null!;
    OrvButton Close_OrvButton = null!;

    static PlayerData Player => PlatformManager.saveData!.playerData;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        Close_OrvButton.Subscribe(Back, SoundFXType.UiClose);
        NoThanks_OrvButton.Subscribe(ClickedNoThanks, SoundFXType.UiClickNegative);
        Follow_OrvButton.Subscribe(ClickedFollow, SoundFXType.UiClickPositive);
    }

    public override void SetContent(UIRequest request)
    {
        // A request without a promotion is logged and leaves the present content unchanged.
        if (request is not PopupGamePromoRequest { gamePromo: { } promo })
        {
            Log.Error($"{request.GetType().Name} names no game to promote");
            return;
        }
        current = promo;
        (Title_UILabel.Text, Description_UILabel.Text) = (Game.TEXT(promo.Title), Game.TEXT(promo.Desc));
        RewardAmount_UILabel.Text = $"+{promo.GemReward}";
        // The enum member's name serves as the name of the sprite.
        GameBG_UISprite.Sprite = $"{promo.PopupImage}";
        GameBG_UISprite.MakePixelPerfect();
    }

    public override void Init()
    {
        base.Init();
        answered = false;
        ShowButtons(true);
    }

    void ShowButtons(bool shown)
    {
        foreach (var button in (OrvButton[])[Follow_OrvButton, NoThanks_OrvButton, Close_OrvButton])
            button.Object.SetActive(shown);
    }

    /// <summary>The gems are saved at once, since the player may not return from the link soon.</summary>
    void ClickedFollow()
    {
        if (!CanClick() || answered || current is not { } promo)
            return;
        // If the link doesn't open, there is no reward and no answer, so the player can try again.
        if (!WebLinks.Open(promo.FollowURL))
        {
            UI.ShowText(Game.TEXT("ui_request_failed_title"), Follow_OrvButton.Transform.Position, UILabelColorType.Red);
            return;
        }
        // Set before the reward, so that a second click can't pay twice.
        answered = true;
        ShowButtons(false);
        // The followed link and the gems belong to one save, so that neither is stored without the
        // other.
        PlayerManager.SaveAsOne(() =>
        {
            Player.GamePromoFollowedURLS.Add(promo.FollowURL);
            PlayerManager.ModifyGems(promo.GemReward);
        });
        Game.DelayedFunction(Thank, ThanksDelay);

        void Thank()
        {
            // The window may have been closed or opened anew during the delay; the thanks are
            // dropped then, but the gems have already been given.
            if (!IsShowing)
                return;
            Game.LaunchFireworks(Fireworks);
            // Shows the reward flying from the plus sign; the amount was added in ClickedFollow.
            Game.ShowRewardBits(Plus_UISprite, promo.GemReward, CurrencyType.Gem);
            Close();
        }
    }

    bool IsShowing => state == State.Active && answered;

    void ClickedNoThanks()
    {
        if (!CanClick() || answered || current is not { } promo)
            return;
        answered = true;
        // Kept apart from the followed links, and no gems are given.
        Player.GamePromoNoThanksURLS.Add(promo.FollowURL);
        PlayerManager.SavePlayerData(toCloud: false);
        Close();
    }

    /// <summary>After a click on the link the window stays open, so that it can thank the player.</summary>
    protected override void Back()
    {
        if (!answered)
            Close();
    }

    /// <summary>
    /// The body has no yield, so the flag changes as soon as this is called, before the returned
    /// routine takes its first step.
    /// </summary>
    protected override IEnumerator TransOutCR()
    {
        // Prevents the window from opening again with the current data.
        if (current is not null)
            current.TimeSpan.enabled = false;
        return base.TransOutCR();
    }
}
