using Emberway.Utils;

namespace Emberway;

/// <summary>Turns a piece of gear into scrap. The exchange is saved before the animation starts.</summary>
public sealed class PopupRecycleGear : UIWindow
{
    const float dimOverlayFadeInTime = 0.3f;
    const float dimOverlayWaitTime = 0.2f;
    const float dimOverlayFadeOutTime = 0.3f;
    const float dimOverlayFadeOutDelay = 0.2f;
    const float iconScaleTime = 0.4f;
    const int numParticles = 10;
    const float particleOffsetRange = 5;
    const float ParticleSpread = 0.125f;
    const int ParticleDepth = 20;

    OrvButton Close_OrvButton = null!;
    OrvButton RecycleButton_OrvButton = null!;
    OrvButton CollectButton_OrvButton = null!;
    UILabel Title_UILabel = null!;
    OrvLabel Message_OrvLabel = null!;
    UILabel Quantity_UILabel = null!;
    UISprite Icon_UISprite = null!;
    UISprite Frame_UISprite = null!;
    UIWidget DimOverlayContainer_UIWidget = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;
    OrvUIAnim DestroyEffect_OrvUIAnim = null!;
    Transform Content_T = null!;

    UIRecycleGearRequest? request;
    bool busy;

    protected override void OnMade()
    {
        Close_OrvButton.Subscribe(Back);
        CollectButton_OrvButton.Subscribe(Back, SoundFXType.UiClickPositive);
        RecycleButton_OrvButton.Subscribe(RecycleGear, SoundFXType.UiClickPositive);
    }

    public override void SetContent(UIRequest asked)
    {
        if (asked is not UIRecycleGearRequest { gear: { } gear } recycling)
            return;
        (request, busy) = (recycling, false);
        Icon_UISprite.Sprite = gear.GetIconSpriteName();
        Icon_UISprite.Transform.LocalScale = Vector3.One;
        Frame_UISprite.Sprite = gear.GetFrameIconSpriteName();
        var amount = DefManager.GetGlobalGearValues().GetScrapDefForRarity(gear.rarity);
        var scrap = DefManager.GetItemDef(amount?.itemDefId ?? -1);
        var full = scrap is not null && PlayerManager.GetItemInstance(scrap.id)?.count >= scrap.maxQuantity;
        var worn = PlayerManager.IsGearCurrentlyEquipped(gear);
        var weakens = PlayerManager.LosingLowersPower(gear);
        Tell(
            worn ? Game.TEXT(full ? "ui_recycle_gear_popup_message_equipped_max_stack" : "ui_recycle_gear_popup_message_currently_equipped")
                : full ? Game.TEXT("ui_recycle_gear_popup_max_stack").Replace("{ITEM_NAME}", scrap!.LocalizedName)
                : weakens ? Game.TEXT("ui_sell_gear_power")
                : Game.TEXT("ui_recycle_gear_popup_message")
                    .Replace("{MIN}", $"{amount?.minAmount}")
                    .Replace("{MAX}", $"{amount?.maxAmount}")
                    .Replace("{ITEM_NAME}", scrap?.LocalizedName),
            worn || full || weakens ? UILabelColorType.DarkRed : UILabelColorType.Brown
        );
        Title_UILabel.Text = Game.TEXT("ui_recycle_gear_popup_title");
        Quantity_UILabel.Text = "";
        DimOverlayContainer_UIWidget.Alpha = 0;
        DestroyEffect_OrvUIAnim.Object.SetActive(false);
        ShowButtons(idle: true, done: false);
    }

    void Tell(string text, UILabelColorType colour)
    {
        Message_OrvLabel.label.Text = text;
        Message_OrvLabel.Color = colour;
    }

    void ShowButtons(bool idle, bool done)
    {
        Close_OrvButton.Object.SetActive(idle);
        RecycleButton_OrvButton.Object.SetActive(idle);
        CollectButton_OrvButton.Object.SetActive(done);
        if (idle || done)
            UIComponents.HideSpinner(Spinner_OrvUIAnim);
        else
            UIComponents.ShowSpinner(Spinner_OrvUIAnim);
    }

    void RecycleGear()
    {
        if (!CanClick() || busy || ScrapGearRequest.inRequest || request?.gear is not { } gear)
            return;
        busy = ScrapGearRequest.inRequest = true;
        Message_OrvLabel.label.Text = "";
        ShowButtons(idle: false, done: false);
        ServerManager.SendRequest(
            new ScrapGearRequest { function = "PlayerService.ScrapGear", gearId = gear.id },
            json => Answered(ServerManager.GetResponseOfType(json, out ScrapGearResponse reply) && reply.success ? reply.scrap : null),
            _ => Answered(null)
        );
    }

    void Answered(ItemInst? scrap)
    {
        ScrapGearRequest.inRequest = false;
        UIComponents.HideSpinner(Spinner_OrvUIAnim);
        if (scrap is not null)
        {
            StartMotion(RecycleSequence(scrap));
            return;
        }
        busy = false;
        Tell(Game.TEXT("ui_request_failed_body"), UILabelColorType.DarkRed);
        ShowButtons(idle: true, done: false);
    }

    IEnumerator RecycleSequence(ItemInst scrap)
    {
        yield return TweenRoutines.Fade(DimOverlayContainer_UIWidget, 0, 1, dimOverlayFadeInTime);
        yield return Wait.Seconds(dimOverlayWaitTime);
        var broken = false;
        DestroyEffect_OrvUIAnim.onAnimationFinished = () => broken = true;
        DestroyEffect_OrvUIAnim.PlayAnimation(UIAnimationType.TrashPoof);
        Icon_UISprite.Sprite = "";
        Audio.PlaySound(SoundFXType.UiItemTrashed);
        for (var i = 0; i < numParticles; i++)
            Scatter();
        yield return Wait.Until(() => broken);
        DestroyEffect_OrvUIAnim.Object.SetActive(false);
        yield return TweenRoutines.Fade(DimOverlayContainer_UIWidget, 1, 0, dimOverlayFadeOutTime, startDelay: dimOverlayFadeOutDelay);
        Icon_UISprite.Sprite = scrap.count > 0 ? scrap.GetIconSpriteName() : "";
        Quantity_UILabel.Text = scrap.count >= 2 ? $"x{scrap.count}" : "";
        if (scrap.count > 0)
            Title_UILabel.Text = Game.TEXT("ui_common_lootcollected");
        Tell(
            Game.TEXT(scrap.count > 0 ? "ui_recycle_gear_popup_recived" : "ui_recycle_gear_popup_nothing")
                .Replace("{AMOUNT}", $"{scrap.count}")
                .Replace("{ITEM_NAME}", scrap.GetItemName()),
            UILabelColorType.Brown
        );
        Audio.PlaySound(SoundFXType.BattleItemCollected);
        yield return TweenRoutines.Scale(Icon_UISprite.Transform, new Vector3(0.2f, 0.2f, 1), Vector3.One, iconScaleTime, UI.curves.hugeOverShoot);
        ShowButtons(idle: false, done: true);
        busy = false;
        request?.refreshCallback?.Invoke();
        request = null;
    }

    void Scatter()
    {
        if (CmpParticle.Spawn(Content_T, ParticleDepth) is not { } glint)
            return;
        var place = Icon_UISprite.Transform.LocalPosition;
        glint.transform.LocalPosition = place + new Vector3(Rng.Range(-1f, 1f) * particleOffsetRange, Rng.Range(-1f, 1f) * particleOffsetRange, 0);
        glint.PlayAnimation(UIAnimationType.EmberOfLightGlint1);
        StartMotion(ScreenBattleOver.MoveUIParticle(glint.transform, ParticleSpread * glint.transform.LocalPosition.X));
    }

    /// <summary>The window can't be closed while the request or the animation runs.</summary>
    protected override void Back()
    {
        if (!busy)
            Close();
    }
}
