/*
 * Shows one piece of gear and sizes the window to fit it. OnMade wires the controls, SetContent
 * only stores the request, and Init does the first full Refresh, so the request has to be there
 * before Init. Refresh fills the texts through detailRefs, rebuilds the special attack row,
 * updates the buttons and, if asked, lays the window out anew. The static SellGear and
 * UpgradeGearLevel change the player's gold and gear without needing an open window. Closing ends
 * in TransOutCR, which runs a purchase left by BuyClicked.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A piece of gear: how strong it is, what it can do, and what can be done with it.</summary>
public sealed partial class PopupGearDetails : UIWindow
{
    const int TextDepth = 1000;

    // From the frame's upper edge: the fixed part, then a row for its special attack, then the buttons.
    const int STARTING_Y = -84;
    const int VERTICAL_PADDING = 2;
    const int ButtonsHeight = 34;
    const int BottomEdge = 9;

    Transform Content_T = null!;
    UISprite BG_UISprite = null!;
    UISprite GearFrame_UISprite = null!;
    UISprite GearIcon_UISprite = null!;
    OrvLabel GearName_OrvLabel = null!;
    UILabel GearDesc_UILabel = null!;
    UILabel AttackLabel_UILabel = null!;
    UILabel AttackAmount_UILabel = null!;
    UISprite AttackTypeIcon_UISprite = null!;
    UILabel DPSLabel_UILabel = null!;
    UILabel DPSAmount_UILabel = null!;
    UILabel UpgradeAmount_UILabel = null!;
    UISprite UpgradeBar_Fill_UISprite = null!;
    UIGrid SpecialGrid_UIGrid = null!;
    Transform Buttons_T = null!;
    OrvButton Close_OrvButton = null!;

    readonly List<CmpGearSpecial> _gearSpecialComponents = [];
    readonly OrvSprite iconFlash = new();
    UIDetailsRefs detailRefs = null!;
    Transform Strength_T = null!;

    // An accessory has neither attack nor defence, and tells what it gives in their place.
    Transform Gifts_T = null!;
    UILabel GiftsLabel_UILabel = null!;

    UIGearDetailsRequest? _request;
    /// <summary>
    /// Set by BuyClicked and run by TransOutCR; null means the window closes without a purchase.
    /// </summary>
    Action? onBuyCallback;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.MidLeft;
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
        BindButtons();
        iconFlash.Init(GearIcon_UISprite);
        detailRefs = new UIDetailsRefs
        {
            nameLabel = GearName_OrvLabel.label,
            nameOrvLabel = GearName_OrvLabel,
            icon = GearIcon_UISprite,
            frame = GearFrame_UISprite,
            descLineOne = GearDesc_UILabel,
            atkLabel = AttackLabel_UILabel,
            atkAmount = AttackAmount_UILabel,
            attackTypeIcon = AttackTypeIcon_UISprite,
            dpsLabel = DPSLabel_UILabel,
            dpsAmount = DPSAmount_UILabel,
            upgradeVal = UpgradeAmount_UILabel,
            upgradeFill = UpgradeBar_Fill_UISprite,
        };
    }

    public override void SetContent(UIRequest request)
    {
        // Drops a callback left from an earlier showing, so that closing this one can't set off
        // that purchase.
        onBuyCallback = null;
        // A request of another type becomes null, and Refresh then returns without touching
        // anything.
        _request = request as UIGearDetailsRequest;
    }

    public override void Init()
    {
        base.Init();
        iconFlash.Clear();
        Refresh(true);
    }

    public void Refresh(bool relayout)
    {
        // The figures are worked out for the class named in the request, or for the current one if
        // it names none.
        if (_request?.gear is not { } gear || (_request.classInst ?? PlayerManager.CurrentClassInst) is not { } wearer)
            return;
        gear.SetUIInfoDetails(detailRefs, wearer);
        Strength_T.SetActive(!gear.IsAccessory);
        Gifts_T.SetActive(gear.IsAccessory);
        // One line for each attribute, without those whose value is 0.
        GiftsLabel_UILabel.Text = string.Join('\n', gear.GearDef.attribs.Where(entry => entry.value != 0).Select(entry =>
            $"{entry.attribute.LocalizedNameEX()} {AttribAdditions.GetAttribValueString(entry.attribute, entry.value, null, true, true)}"));
        UIComponents.CleanupOrvCmpList(_gearSpecialComponents);
        if (gear.GearDef.CanDisplaySpecialAttack())
        {
            var row = CmpGearSpecial.Spawn(SpecialGrid_UIGrid.Transform, "cmpSpecialAttack");
            row.SetAttackSpecial(gear);
            _gearSpecialComponents.Add(row);
        }
        SpecialGrid_UIGrid.Reposition();
        // Has to come before the layout, which asks HasButtons whether to leave room for them.
        UpdateButtonsSection(gear);
        if (relayout)
            ReadjustPopupForContent();
    }

    /// <summary>The window is as tall as what it has to tell.</summary>
    void ReadjustPopupForContent()
    {
        // y is the lower edge of what has been placed so far and sinks with each part. With
        // buttons but no special attack it goes from -84 to -118, the buttons are centred at -101,
        // and the height is 9 + 118 = 127. With neither, the height is 9 + 84 = 93.
        var y = STARTING_Y;
        if (_gearSpecialComponents.Count > 0)
        {
            // Positions are centres, hence half a row further down than its upper edge.
            SpecialGrid_UIGrid.Transform.LocalPosition = new Vector3(0, y - VERTICAL_PADDING - CmpGearSpecial.HEIGHT / 2, 0);
            y -= _gearSpecialComponents.Count * CmpGearSpecial.HEIGHT + VERTICAL_PADDING;
        }
        if (HasButtons)
        {
            Buttons_T.LocalPosition = new Vector3(0, y - ButtonsHeight / 2, 0);
            y -= ButtonsHeight;
        }
        SetHeight(BG_UISprite, BottomEdge - y, Content_T);
    }

    protected override IEnumerator TransOutCR()
    {
        yield return base.TransOutCR();
        // Runs only after the closing transition is through, and is cleared afterwards so that one
        // click buys once.
        onBuyCallback?.Invoke();
        onBuyCallback = null;
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(_gearSpecialComponents);
    }
}
