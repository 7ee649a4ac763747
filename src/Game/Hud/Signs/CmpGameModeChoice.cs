namespace Emberway;

/// <summary>Two signs: one continues the road, the other leads to a side mode.</summary>
public sealed class CmpGameModeChoice : OrvCmp
{
    public const string CMP_NAME = "CmpGameModeChoice";
    const float TOP_SIGN_HIDDEN_Y = 122;
    const float ARROW_SIGN_HIDDEN_Y = 137;

    Transform TopSign_T = null!;
    Transform SignLeft_T = null!;
    Transform SignRight_T = null!;
    UISprite SignLeft_UISprite = null!;
    UISprite SignRight_UISprite = null!;
    OrvButton SignLeft_OrvButton = null!;
    OrvButton SignRight_OrvButton = null!;
    UILabel SignLeft_LBL_UILabel = null!;
    UILabel SignRight_LBL_UILabel = null!;
    UISprite SignLeft_Icon_UISprite = null!;
    UISprite SignRight_Icon_UISprite = null!;

    bool bound;
    float topSignShowingY;
    float arrowSignShowingY;
    float continueTime;
    GameModeChoiceNC nodeComponent = null!;
    bool madeChoice = true;

    /// <summary>Called when the player has chosen.</summary>
    public Action? answered;

    bool gameModeIsRight;
    Routine? moving;

    /// <summary>The signs have arrived and can be tapped.</summary>
    public bool fullyShowing;

    public static CmpGameModeChoice Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpGameModeChoice>(CMP_NAME, parent)!;
        if (made.bound)
            return made;
        made.bound = true;
        made.SignLeft_OrvButton.Subscribe(() => made.MakeChoice(!made.gameModeIsRight));
        made.SignRight_OrvButton.Subscribe(() => made.MakeChoice(made.gameModeIsRight));
        (made.topSignShowingY, made.arrowSignShowingY) = (made.TopSign_T.LocalPosition.Y, made.SignRight_T.LocalPosition.Y);
        return made;
    }

    public Routine Init(GameModeChoiceNC component)
    {
        (madeChoice, fullyShowing, nodeComponent) = (false, false, component);
        gameModeIsRight = component.choicePathType == MapPathType.Right;
        continueTime = Game.Def.AutoModeDef.GMCContinueTime;
        ApplyAppearance(SignLeft_UISprite, SignLeft_LBL_UILabel, SignLeft_Icon_UISprite, !gameModeIsRight);
        ApplyAppearance(SignRight_UISprite, SignRight_LBL_UILabel, SignRight_Icon_UISprite, gameModeIsRight);
        moving?.Stop();
        return moving = Game.StartCR(ShowCR());
    }

    void ApplyAppearance(UISprite sign, UILabel label, UISprite icon, bool leadsToMode)
    {
        SetSpriteFromPathTypeAndSide(sign, leadsToMode ? nodeComponent.choicePathType : nodeComponent.continuePathType);
        var picture = leadsToMode ? IconOf(nodeComponent) : "";
        icon.Sprite = picture;
        icon.Object.SetActive(picture != "");
        label.Object.SetActive(picture == "");
        label.Text = Game.TEXT(leadsToMode ? $"ui_sign_{nodeComponent.gameMode.ToString().ToLowerInvariant()}" : "ui_common_continue");
    }

    static string IconOf(GameModeChoiceNC component) =>
        component.gameMode switch
        {
            GameModeChoice.Fishing => "icon_sign_fishing",
            GameModeChoice.MiniGame => DefManager.GetMiniGameDef(component.miniGameId)?.SignIcon ?? "",
            _ => "",
        };

    public static void SetSpriteFromPathTypeAndSide(UISprite sign, MapPathType way)
    {
        sign.Sprite = way == MapPathType.Straight ? "sign_bg_up" : "sign_bg";
        sign.FlipX = way == MapPathType.Right;
    }

    IEnumerator ShowCR()
    {
        foreach (var sign in (Transform[])[TopSign_T, SignLeft_T, SignRight_T])
            sign.Object.SetActive(true);
        TopSign_T.LocalPosition = TopSign_T.LocalPosition with { Y = TOP_SIGN_HIDDEN_Y };
        SignSlides.SlideDown(SignLeft_T, ARROW_SIGN_HIDDEN_Y, arrowSignShowingY);
        yield return SignSlides.SlideDown(SignRight_T, ARROW_SIGN_HIDDEN_Y, arrowSignShowingY);
        yield return SignSlides.SlideDown(TopSign_T, TOP_SIGN_HIDDEN_Y, topSignShowingY);
        fullyShowing = true;
    }

    public void Hide()
    {
        (madeChoice, fullyShowing) = (true, false);
        moving?.Stop();
        moving = Game.Run(HideCR());
    }

    IEnumerator HideCR()
    {
        yield return SignSlides.SlideUp(TopSign_T, TOP_SIGN_HIDDEN_Y);
        SignSlides.SlideUp(SignLeft_T, ARROW_SIGN_HIDDEN_Y);
        yield return SignSlides.SlideUp(SignRight_T, ARROW_SIGN_HIDDEN_Y);
        foreach (var sign in (Transform[])[TopSign_T, SignLeft_T, SignRight_T])
            sign.Object.SetActive(false);
    }

    /// <summary>Automatic play continues on the road after a while.</summary>
    public void Tick(float dt)
    {
        if (fullyShowing && Game.autoModeEnabled && !UI.activePopupOrSubscreen && Game.DecrementTimer(ref continueTime, dt))
            MakeChoice(false);
    }

    /// <summary>Further taps are ignored.</summary>
    void MakeChoice(bool choseGameMode)
    {
        if (madeChoice || !Game.RunGoesOn)
            return;
        Hide();
        answered?.Invoke();
        if (choseGameMode && !nodeComponent.EnterOnFoot())
            nodeComponent.EnterAtOnce();
        else
            Game.player.ContinueWalking();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
