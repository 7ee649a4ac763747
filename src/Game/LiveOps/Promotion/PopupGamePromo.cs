namespace Emberway;

/// <summary>Invites the player to another game, once: the answer is to follow, decline, or put it off.</summary>
public sealed class PopupGamePromo : UIWindow
{
    const float ThanksDelay = 2;
    const int Fireworks = 10;

    GamePromoDef? current;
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
        if (request is not PopupGamePromoRequest { gamePromo: { } promo })
        {
            Log.Error($"{request.GetType().Name} names no game to promote");
            return;
        }
        current = promo;
        (Title_UILabel.Text, Description_UILabel.Text) = (Game.TEXT(promo.Title), Game.TEXT(promo.Desc));
        RewardAmount_UILabel.Text = $"+{promo.GemReward}";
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

    /// <summary>The gems are granted before the link opens: the player may not come back soon.</summary>
    void ClickedFollow()
    {
        if (!CanClick() || answered || current is not { } promo)
            return;
        if (!WebLinks.Open(promo.FollowURL))
        {
            UI.ShowText(Game.TEXT("ui_request_failed_title"), Follow_OrvButton.Transform.Position, UILabelColorType.Red);
            return;
        }
        answered = true;
        ShowButtons(false);
        PlayerManager.SaveAsOne(() =>
        {
            Player.GamePromoFollowedURLS.Add(promo.FollowURL);
            PlayerManager.ModifyGems(promo.GemReward);
        });
        Game.DelayedFunction(Thank, ThanksDelay);

        void Thank()
        {
            if (!IsShowing)
                return;
            Game.LaunchFireworks(Fireworks);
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
        Player.GamePromoNoThanksURLS.Add(promo.FollowURL);
        PlayerManager.SavePlayerData(toCloud: false);
        Close();
    }

    /// <summary>While the other page is being read, the window waits with its thanks.</summary>
    protected override void Back()
    {
        if (!answered)
            Close();
    }

    protected override IEnumerator TransOutCR()
    {
        // Not a second time with these days' data.
        if (current is not null)
            current.TimeSpan.enabled = false;
        return base.TransOutCR();
    }
}
