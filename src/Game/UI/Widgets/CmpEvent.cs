using Emberway.Utils;

namespace Emberway;

/// <summary>The banner for achievements and similar events: it fades in, grows, stays for a while and disappears.</summary>
public sealed class CmpEvent : OrvCmp
{
    public const string CMP_NAME = "CmpEvent";

    const int SECRET_FIREWORK_COUNT = 6;
    const int ClosedHeight = 4;
    const int OpenHeight = 14;

    // The start and the width of the text: beside an icon, or from the banner's edge.
    const int BesideIcon = -38;
    const int AtEdge = -56;
    const int RightEdge = 64;
    const float WordsFade = 0.15f;

    UIWidget CmpEvent_UIWidget = null!;
    UISprite bodyBg_UISprite = null!;
    UIWidget words_UIWidget = null!;
    UISprite icon_UISprite = null!;
    OrvUIAnim icon_OrvUIAnim = null!;
    UILabel title_UILabel = null!;
    UILabel body_UILabel = null!;
    Action? finishedCallback;
    Routine? showing;

    public static CmpEvent? Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpEvent>(CMP_NAME, parent);

    public void Show(CmpEventContent content)
    {
        finishedCallback = content.finishedCallback;
        CmpEvent_UIWidget.Alpha = words_UIWidget.Alpha = 0;
        ShowIcon(content.animType);
        PlaceWords(content.animType == UIAnimationType.NONE ? AtEdge : BesideIcon);
        title_UILabel.Text = content.title;
        body_UILabel.Text = content.body;
        bodyBg_UISprite.Alpha = content.bodyTransparency;
        if (content.animType == UIAnimationType.SecretAchievement)
            Game.LaunchFireworks(SECRET_FIREWORK_COUNT);
        Game.player.OrNone()?.PlayCheerAnimation();
        Game.StopCR(showing);
        showing = Game.StartCR(ShowCR(content));
    }

    void ShowIcon(UIAnimationType type)
    {
        icon_OrvUIAnim.StopAnimation();
        if (type == UIAnimationType.NONE)
            return;
        icon_OrvUIAnim.AnimationType = type;
        icon_UISprite.Alpha = 1;
        Audio.PlaySound(SoundOf(type));
    }

    void PlaceWords(int left)
    {
        foreach (var label in (UILabel[])[title_UILabel, body_UILabel])
        {
            label.SetSize(RightEdge - left, label.Height);
            label.Transform.LocalPosition = label.Transform.LocalPosition with { X = left };
        }
    }

    static SoundFXType SoundOf(UIAnimationType type) =>
        type switch
        {
            UIAnimationType.MonsterMasteryScore => SoundFXType.UiMasteryCompleted,
            UIAnimationType.PlayerPerkIcon
            or UIAnimationType.WeaponPerkIcon
            or UIAnimationType.ArmorPerkIcon
            or UIAnimationType.AccessoryPerkIcon
            or UIAnimationType.HelmetPerkIcon => SoundFXType.UiPerkUnlocked,
            UIAnimationType.SecretAchievement => SoundFXType.UiSecretAchievementCompleted,
            UIAnimationType.Achievement => SoundFXType.UiAchievementCompleted,
            _ => SoundFXType.None,
        };

    /// <summary>While a window pauses the run, the banner would cover it or the gold that it pays, so it is hidden and goes on afterwards.</summary>
    static bool IsCovered(CmpEventContent content) => !content.showsInPause && Game.IsPaused() && (UI.IsShowingSubscreen() || UI.IsShowingPopup());

    /// <summary>The plate covers the gold and gems of the top bar. The words come after it and go before it, so that they never lie over the numbers.</summary>
    IEnumerator ShowCR(CmpEventContent content)
    {
        yield return Wait.While(() => IsCovered(content));
        Game.StartCR(TweenRoutines.Fade(CmpEvent_UIWidget, 0, 1, 0.2f));
        var width = bodyBg_UISprite.Width;
        yield return TweenRoutines.SizeChange(bodyBg_UISprite, new Vector2(width, ClosedHeight), new Vector2(width, OpenHeight), 0.3f, UI.curves.hugeOverShoot);
        yield return TweenRoutines.Fade(words_UIWidget, 0, 1, WordsFade);
        for (var left = content.showTime; left > 0; )
        {
            yield return null;
            CmpEvent_UIWidget.Alpha = IsCovered(content) ? 0 : 1;
            // The pause window hides the banners above all views, too.
            if ((content.showsInPause || Game.NotPaused()) && CmpEvent_UIWidget.FinalAlpha > 0)
                left -= Game.dt;
        }
        yield return TweenRoutines.Fade(words_UIWidget, 1, 0, WordsFade);
        yield return TweenRoutines.Fade(CmpEvent_UIWidget, 1, 0, 0.3f);
        finishedCallback?.Invoke();
    }

    /// <summary>Texts that are still waiting are dropped.</summary>
    public override void Destroy()
    {
        base.Destroy();
        Game.StopCR(ref showing);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
