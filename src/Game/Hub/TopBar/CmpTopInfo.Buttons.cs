/*
 * Wires the bar's buttons and decides what a click may do. Options and status open only when
 * CanShowStatusOrOptions allows it, while gold and energy lead to their sections of the shop. The
 * shelf's buttons scroll within the shop directly. The dimming kept here is only drawn; the click
 * handlers make their own checks.
 */
namespace Emberway;

public sealed partial class CmpTopInfo
{
    const float DimAlpha = 0.4f;

    static readonly Color Resting = new(0.45f, 0.45f, 0.45f);

    OrvButton Options_OrvButton = null!;
    OrvButton Status_OrvButton = null!;
    UISprite Options_UISprite = null!;
    UISprite Status_UISprite = null!;
    float buttonAlpha = 1;
    OrvButton Gold_OrvButton = null!;
    OrvButton Energy_OrvButton = null!;

    /// <summary>A button that keeps its template's sound gets only its action.</summary>
    void WireButtons()
    {
        Options_OrvButton.clickCallback = ShowOptionsClicked;
        Status_OrvButton.clickCallback = ShowStatusClicked;
        Gold_OrvButton.clickCallback = () => ShowStore(ScrollToGold, CurrencyType.Gold);
        Energy_OrvButton.clickCallback = () => ShowStore(ScrollToEnergy, CurrencyType.Energy);
        QuestCheckNotifBG_OrvButton.clickCallback = ClickedQuestNotif;
        ButtonChestsIcon_OrvButton.clickCallback = () => InnerScreenShop.instance.OrNone()?.ScrollToChests();
        ButtonItemsIcon_OrvButton.clickCallback = () => InnerScreenShop.instance.OrNone()?.ScrollToItemsSection();
        // Subscribed without a sound because Switch plays two of its own.
        ButtonCoinIcon_OrvButton.Subscribe(() => Switch(ScrollToGold), SoundFXType.None);
        ButtonExpansionsIcon_OrvButton.Subscribe(() => Switch(ScrollToEnergy), SoundFXType.None);
    }

    /// <summary>The bar doesn't react to clicks while a hub page is open, so its two buttons are drawn dim.</summary>
    public void DimButtons(bool dim)
    {
        // Stored as well as drawn, because Refresh calls ShowButtons again and must keep the
        // dimming. Tick also reads it to learn whether the bar is dim.
        buttonAlpha = dim ? DimAlpha : 1;
        ShowButtons();
    }

    /// <summary>The options can't be opened during the first lessons either.</summary>
    void ShowButtons()
    {
        // The tutorial changes the colour and a hub page the alpha, so both can apply at once:
        // grey at 0.4.
        Options_UISprite.Color = (Game.InTutorial ? Resting : Colors.NORMAL_COLOR).WithAlpha(buttonAlpha);
        Status_UISprite.Alpha = buttonAlpha;
    }

    public static void ShowOptionsClicked()
    {
        if (CanShowStatusOrOptions())
            UI.ShowSubScreen(UISubType.SubScreenOptions);
    }

    public void ShowStatusClicked()
    {
        if (CanShowStatusOrOptions())
            UI.ShowPlayerStatusPopup(PlayerStatusTab.Status);
    }

    /// <summary>
    /// Does nothing while no shop screen exists.
    /// </summary>
    static void ScrollToGold() => InnerScreenShop.instance.OrNone()?.ScrollToGoldSection();

    static void ScrollToEnergy() => InnerScreenShop.instance.OrNone()?.ScrollToEnergySection();

    /// <summary>Opens a section of the shop from anywhere in the hub.</summary>
    public void ShowStore(Action scrollToSection, CurrencyType wanted)
    {
        if (Game.focus != GameFocus.MainMenu || ScreenGame.selectedInnerScreen.OrNone() is not { } selected)
            return;
        // Three cases: outside the main game screen the shop tab is opened for the wanted
        // currency; with the shop already selected it only scrolls; from another tab the scroll is
        // handed to SelectTab along with the switch.
        if (!UI.IsInScreenGame())
            UI.OpenShopTab(wanted);
        else if (selected.type == InnerScreenType.InnerScreenShop)
            scrollToSection();
        else
            ScreenGame.instance.OrNone()?.SelectTab(InnerScreenType.InnerScreenShop, false, scrollToSection);
    }

    void Switch(Action scrollToSection)
    {
        PlayTabClickSounds();
        scrollToSection();
    }

    public void PlayTabClickSounds()
    {
        Audio.PlaySound(SoundFXType.UiTabSwitch);
        Audio.PlaySound(SoundFXType.UiSwipeHorizontal);
    }
}
