using Emberway.Utils;

namespace Emberway;

/// <summary>The event's shop. Entries that can still be bought come first.</summary>
public sealed class PopupEventRewards : UIWindow
{
    const float StepTime = 0.1f;

    public static PopupEventRewards? Instance;

    /// <summary>The position of the button that opened the window.</summary>
    public static Vector2 localShowPos;

    [StaticReset]
    internal static void ResetStatics() => (Instance, localShowPos) = (null, default);

    UILabel TitleLabel_UILabel = null!;
    UILabel CurrencyLabel_UILabel = null!;
    UISprite CurrencyIcon_UISprite = null!;
    UIGrid EntryGrid_UIGrid = null!;
    UIScrollView EntryMask_UIScrollView = null!;
    OrvButton Close_OrvButton = null!;

    readonly List<CmpEventShopItem> cmps = [];

    protected override void OnMade()
    {
        Instance = this;
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
    }

    public override void Init()
    {
        base.Init();
        PopupEventInfo.MarkAsShown();
        UIComponents.CleanupOrvCmpList(cmps);
        SetLocalizedText();
        if (SpecialEvent.Instance is not { } running || SpecialEventCompletion.Instance is not { } progress)
            return;
        CurrencyIcon_UISprite.Sprite = running.currency.GetIconName();
        for (var i = 0; i < running.currencyRewards.Count; i++)
            running.currencyRewards[i].index = i;
        foreach (var entry in running.currencyRewards.OrderBy(entry => progress.CollectedIndexCount(entry.index) >= entry.stock || entry.IsOwned))
        {
            var row = CmpEventShopItem.Spawn(EntryGrid_UIGrid.Transform);
            row.SetContent(entry, entry.index, false);
            row.transform.SiblingIndex = cmps.Count;
            cmps.Add(row);
        }
        EntryGrid_UIGrid.Reposition();
        EntryMask_UIScrollView.ForgetBounds();
        EntryMask_UIScrollView.ResetPosition();
        foreach (var row in cmps)
            row.gameObject.SetActive(false);
    }

    /// <summary>The shop closes with its event, whose currency is then converted into gold.</summary>
    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (state == State.Active && !LiveOps.RaidActive)
            Close();
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        SetLocalizedText();
    }

    void SetLocalizedText()
    {
        TitleLabel_UILabel.Text = SpecialEvent.Instance?.Name ?? "";
        CurrencyLabel_UILabel.Text = (SpecialEventCompletion.Instance?.currency ?? 0).ToCommaString();
    }

    /// <summary>Called after a purchase. The rows keep their order.</summary>
    public void Refresh()
    {
        TweenRoutines.Pop(CurrencyLabel_UILabel.Transform, 0.2f, 0.2f);
        SetLocalizedText();
        foreach (var row in cmps)
            row.SetContent(row.def, row.index, true);
    }

    protected override IEnumerator TransInCR()
    {
        StartMotion(FadeInDimCR(BGDim_UISprite));
        yield return JuicyShowCR(Window_UIWidget, localShowPos, Vector2.Zero);
        foreach (var row in cmps)
        {
            row.gameObject.SetActive(true);
            Game.JuicyShow(row.transform, true);
            yield return Wait.Seconds(StepTime);
        }
    }

    protected override IEnumerator TransOutCR()
    {
        foreach (var row in cmps)
            SpecialEventCompletion.Instance?.ClearNotif(row.def, row.index);
        InnerScreenEvent.instance.OrNone()?.InitSpecialEvent();
        UI.DismissInfo();
        StartMotion(FadeOutDimCR(BGDim_UISprite));
        yield return JuicyHideCR(Window_UIWidget, Vector2.Zero, localShowPos);
    }
}
