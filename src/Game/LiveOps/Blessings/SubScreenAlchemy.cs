/*
 * Builds one card for each blessing definition and ties the cards to the screen. Init makes the
 * cards, Tick drives their timers, and a card reports its purchase to OnSuccessfulPurchase, which
 * updates the others and plays the effects. The cards come from a pool and are returned in
 * Cleanup, while the top bar is held in a static field and removed when the screen fades out.
 */
namespace Emberway;

/// <summary>The alchemist's kitchen, where the player buys temporary blessings and can talk to her.</summary>
public sealed class SubScreenAlchemy : UIBase
{
    public static SubScreenAlchemy? instance;
    static CmpTopInfo? topInfo;

    /// <summary>The alchemist's dialogue tree; set in the template.</summary>
    public string alchemistDialogueTree = "";

    OrvButton Exit_OrvButton = null!;
    OrvButton Chat_OrvButton = null!;
    UIPanel Main_UIPanel = null!;
    UITexture HeroIcon_UITexture = null!;
    UIGrid ScrollGrid_UIGrid = null!;
    UIScrollView Scroll_UIScrollView = null!;
    UIOrvAnimator CollectEffect_UIOrvAnimator = null!;

    readonly List<CmpAlchemyEffect> alchemyEffectComponents = [];

    protected override void OnMade()
    {
        // Lets a card close this screen when the player goes to the shop for gems.
        instance = this;
        Exit_OrvButton.Subscribe(Leave);
        Chat_OrvButton.Subscribe(ChatClicked);
        CollectEffect_UIOrvAnimator.Object.SetActive(false);
    }

    public override void Init()
    {
        base.Init();
        // Made only if there is none yet, so a repeated Init doesn't add a second bar.
        topInfo ??= CmpTopInfo.Spawn(Main_UIPanel.Transform);
        HeroIcon_UITexture.Source = Game.displayCamera.Target;
        // Returns the cards of an earlier Init first; otherwise the list would contain each
        // blessing twice.
        UIComponents.CleanupOrvCmpList(alchemyEffectComponents);
        foreach (var def in DefManager.GetBlessingDefs())
        {
            var card = CmpAlchemyEffect.Spawn(ScrollGrid_UIGrid.Transform);
            // The count before adding is the card's place: the first gets 0, the second 1. A
            // pooled card could otherwise keep another position.
            card.transform.SiblingIndex = alchemyEffectComponents.Count;
            card.SetContent(def);
            card.onSuccessfulPurchase = OnSuccessfulPurchase;
            alchemyEffectComponents.Add(card);
        }
        // The grid can be arranged only when all cards are in it, and the scroll position depends
        // on that arrangement.
        ScrollGrid_UIGrid.Reposition();
        Scroll_UIScrollView.ResetPosition();
        TipManager.Check(TipType.AlchemyShopIntro);
    }

    /// <summary>
    /// Null when no card shows this blessing.
    /// </summary>
    public CmpAlchemyEffect? GetEffect(int id) => alchemyEffectComponents.Find(card => card.Id == id);

    void OnSuccessfulPurchase(BlessingDef def, bool isFreeUse)
    {
        Audio.PlaySound(SoundFXType.VellTownAlchemyShopPurchase);
        // One purchase changes the balance for all cards, so each checks again whether its price
        // can be paid.
        alchemyEffectComponents.ForEach(card => card.RefreshPrice());
        Game.displayPlayer.SetDisplayData(PlayerManager.displayData, "SideIdle");
        // The effect is hidden in OnMade and must be visible before its clip plays.
        CollectEffect_UIOrvAnimator.Object.SetActive(true);
        Game.Def.uiOrvAnimClips.PlayCurrencyClip(CollectEffect_UIOrvAnimator, def.currencyType);
        // Only a free use of the experience blessing has its own metric; every other purchase is
        // counted with its id.
        if (isFreeUse && def.id == BlessingDef.XP_BONUS_ID)
            MetricManager.Submit(MetricType.NOT_USED_17);
        else
            MetricManager.Submit(MetricType.NOT_USED_16, "EffectId", def.id);
    }

    void ChatClicked()
    {
        // A missing dialogue tree makes the button do nothing.
        if (CanClick() && Game.LoadRes<DialogueTree>(alchemistDialogueTree) is { } tree)
            DialogueTreeManager.BeginNewDialogueTree(tree);
    }

    void Leave()
    {
        if (CanClick())
            FancyClose();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        // The back key takes the same way out as the exit button, including the check in CanClick.
        if (BackPressed())
            Leave();
        foreach (var card in alchemyEffectComponents)
            card.Tick(dt);
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        foreach (var card in alchemyEffectComponents)
            card.LocalizationChanged(newLanguage);
    }

    /// <summary>
    /// Waits one frame before removing the top bar. Passing the field by reference lets Kill clear
    /// it, which Init relies on to make a new one.
    /// </summary>
    protected override IEnumerator TransOutCR()
    {
        yield return null;
        CmpTopInfo.Kill(ref topInfo);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(alchemyEffectComponents);
    }

    [StaticReset]
    internal static void ResetStatics() => (instance, topInfo) = (null, null);
}
