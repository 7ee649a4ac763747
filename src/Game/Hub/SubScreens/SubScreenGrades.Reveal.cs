/*
 * Plays the entrance and exit of the result screen. MakeElements lists what appears and under
 * which condition, and HideElements clears the stage at each Init. TransInCR then shows the first
 * list, the star, the popups for the finds and the second list, one after another, and only at its
 * end may the player leave. HideElementsCR takes the lists away in reverse order.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>First the result, then the star and the finds, and last what the player can press.</summary>
public sealed partial class SubScreenGrades
{
    const float DimTime = 0.3f;
    const float StarWait = 0.5f;
    const float CountTime = 0.6f;

    UILabel ClearedTitle_UILabel = null!;
    UIWidget AreaAnimContainer_UIWidget = null!;
    UISprite TitleBG_UISprite = null!;
    UISprite StarSelected_UISprite = null!;
    UIWidget StarRays_UIWidget = null!;
    UILabel DifficultyLbl_UILabel = null!;
    UIWidget TimeContainer_UIWidget = null!;
    UISprite StarBorderBottom_UISprite = null!;
    UIWidget BonusGoldContainer_UIWidget = null!;
    UISprite BonusGoldCoin_UISprite = null!;
    UISprite Continue_UISprite = null!;
    UILabel Continue_LBL_UILabel = null!;

    UIElement[] elements = [];
    UIElement[] elements2 = [];

    /// <summary>
    /// The counterpart of offersAd: with 500 bonus gold, a newly completed area pays it outright,
    /// while a repeated one offers it for an advert.
    /// </summary>
    bool PaysBonus => justCompletedStar && currentRequest.bonusGold > 0;

    void MakeElements()
    {
        // Built in OnMade, before there is a request, so the conditions are lambdas to be asked
        // later and not values fixed here.
        elements =
        [
            new(ClearedTitle_UILabel, showWait: 0.01f) { sparkle = true },
            new(AreaAnimContainer_UIWidget, showWait: 0.01f),
            new(TitleBG_UISprite, showWait: 0.01f),
            new(StarSelected_UISprite, showWait: 0.01f),
            new(Star_UISprite, Game.Def.onQuickShowHighlight, showWait: 0.1f),
            new(TitleLabel_UILabel, showWait: 0.1f),
            new(DifficultyLbl_UILabel, showWait: 0.01f),
            new(DifficultyVal_UILabel, showWait: 0.1f),
            new(TimeContainer_UIWidget, showWait: 0.1f),
            new(StarBorderBottom_UISprite, showWait: 0.25f),
            new(BonusGoldContainer_UIWidget, showWait: 0.5f, onShowAction: ShowBonusGold, canShow: () => PaysBonus),
        ];
        elements2 =
        [
            new(BonusGoldAd_LBL_UILabel, showWait: 0.5f, canShow: () => offersAd),
            new(BonusGoldAd_UISprite, showWait: 1, canShow: () => offersAd),
            new(Continue_UISprite, showWait: 0.01f),
            new(Continue_LBL_UILabel, showWait: 0.01f),
        ];
    }

    void HideElements()
    {
        elements.InstaHide();
        elements2.InstaHide();
        StarRays_UIWidget.Alpha = 0;
        // Paired with Arrive in ShowBonusGold, which hangs on the same condition. PaysBonus reads
        // the request, so SetContent must have run before Init.
        if (PaysBonus)
            CmpTopInfo.Await(currentRequest.bonusGold, 0);
    }

    protected override IEnumerator TransInCR()
    {
        Audio.PlaySound(SoundFXType.UIAreaCompleteAppear);
        yield return FadeInDimCR(BGDim_UISprite, DimTime);
        yield return elements.Show(sound: SoundFXType.UiAreaCompleteElementAppear);
        if (justCompletedStar)
            yield return FillStarCR();
        // Not yielded, so the rays fade in while the sequence goes on.
        StartMotion(FadeInCR(StarRays_UIWidget));
        if (currentRequest.finds.Count > 0)
            yield return Wait.Seconds(StarWait);
        foreach (var find in currentRequest.finds)
            UI.ShowNewThingPopup(find);
        yield return Wait.While(PopupsRemain);
        yield return elements2.Show(sound: SoundFXType.UiAreaCompleteElementAppear);
        // Must be set before canClose: Tick closes the screen at zero or below, which is where
        // this field starts and where an earlier countdown may have left it.
        currentGradeContinueTime = Game.Def.AutoModeDef.gradeContinueTime;
        canClose = true;
    }

    IEnumerator FillStarCR()
    {
        yield return Wait.Seconds(StarWait);
        CmpUIAnim.ShowStarBurst(Star_UISprite.Transform.Position.Vec2());
        Audio.PlaySound(SoundFXType.BattleChestCollect);
        Star_UISprite.Sprite = "General/star_lg";
        TweenRoutines.Pop(Star_UISprite.Transform, 0.3f, 0.6f);
        UI.ShowFireworkLine(TitleBG_UISprite, 8, 0.04f, true);
    }

    void ShowBonusGold()
    {
        StartMotion(TweenRoutines.IntCounter(gold => BonusGoldAmount_UILabel.Text = gold.ToCommaString(), 0, currentRequest.bonusGold, CountTime));
        Game.ShowRewardBits(BonusGoldCoin_UISprite, currentRequest.bonusGold, CurrencyType.Gold);
        // 2 * 0.6 = 1.2 s, twice the time that the counter takes to run up.
        CmpTopInfo.Arrive(2 * CountTime);
    }

    IEnumerator HideElementsCR()
    {
        StartMotion(FadeOutCR(StarRays_UIWidget));
        yield return elements2.Hide(true);
        yield return elements.Hide(true);
        yield return FadeOutDimCR(BGDim_UISprite, DimTime);
    }
}
