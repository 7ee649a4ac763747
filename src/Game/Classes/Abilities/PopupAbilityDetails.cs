/*
 * Shows one ability in a popup and lets the player upgrade it from there. SetContent takes the
 * ability and its card from the request, and RefreshContent fills the labels from the definition
 * and from what the current class owns. TryUpgrade only checks the conditions and leaves the
 * purchase to the card. OnUpgraded then redraws the content and plays the effects.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The details of an ability: effect, cooldown, cost and level.</summary>
public sealed class PopupAbilityDetails : CardWindow
{
    const float FlashTime = 0.6f;

    UISprite ItemFrame_UISprite = null!;
    UISprite ItemFrameFlash_UISprite = null!;
    UISprite ItemIcon_UISprite = null!;
    UILabel Title_UILabel = null!;
    UILabel SubTitle_UILabel = null!;
    UILabel Body_0_Desc_UILabel = null!;
    OrvLabel Body_1_Desc_0_OrvLabel = null!;
    OrvLabel Body_1_Desc_1_OrvLabel = null!;
    UILabel Requirements_UILabel = null!;
    OrvButton Upgrade_OrvButton = null!;
    OrvLabel UpgradeCost_OrvLabel = null!;
    OrvButton Close_OrvButton = null!;

    AbilityInventoryItem? ability;

    /// <summary>
    /// Read anew at each use, so it follows a change of class. The popup needs a current class:
    /// without one, reading its members throws.
    /// </summary>
    static CharacterClassInst Hero => PlayerManager.CurrentClassInst!;

    protected override void OnMade()
    {
        base.OnMade();
        transInPos = transOutPos = UIPosition.MidLeft;
        Close_OrvButton.Subscribe(Close);
        Upgrade_OrvButton.Subscribe(TryUpgrade, SoundFXType.UiClickPositive);
    }

    public override void SetContent(UIRequest request)
    {
        // Any other request, or an item without an ability, leaves the popup as it was.
        if (request is not AbilityDetailsRequest { item: { ability: { } shown } item } details)
            return;
        ability = shown;
        TakeCard(item, details.cards);
        RefreshContent();
    }

    /// <summary>
    /// Builds the kind of request that SetContent accepts and passes the list of cards on
    /// unchanged.
    /// </summary>
    protected override UIRequest RequestFor(CmpInventoryItem other, CmpInventoryItem[] list) => new AbilityDetailsRequest { item = other, cards = list };

    void RefreshContent()
    {
        var def = ability!.def;
        // Null for an ability that isn't learnt; its definition is shown all the same, without
        // level and upgrade price.
        var owned = Hero.GetAbilityInstance(def.id);
        ItemFrame_UISprite.Sprite = ability.GetFrameName();
        ItemIcon_UISprite.Sprite = def.IconSpriteName;
        ItemIcon_UISprite.MakePixelPerfect();
        (Title_UILabel.Text, Body_0_Desc_UILabel.Text) = (def.LocalizedName, def.LocalizedDescription);
        SubTitle_UILabel.Text = owned is null ? "" : LocalizationManager.LevelAndKind(owned.level, Game.TEXT("ui_common_ability"));
        Compare(Body_1_Desc_0_OrvLabel, BattleAbility.GetModifiedCooldownTime(Game.player, def), def.cooldown, "ui_common_second_recharge");
        Compare(Body_1_Desc_1_OrvLabel, BattleAbility.GetModifiedApCost(Game.player, def, false), def.abilityCost, "ui_common_ap_costperuse");
        Upgrade_OrvButton.Object.SetActive(owned is { MaxLevel: false });
        UI.SetPriceLabel(UpgradeCost_OrvLabel, owned?.UpgradeCost.ToCommaString() ?? "", owned is not null && ability.CanAffordUpgrade());
        // For an unlearnt ability the level comes first: with a required level of 5, a hero at
        // level 4 reads the requirement and one at level 5 that it isn't learnt. A learnt ability
        // below its maximum needs no text.
        Requirements_UILabel.Text = owned switch
        {
            { MaxLevel: true } => Game.TEXT("ui_common_maxed"),
            null when Hero.level < def.playerReqLevel => Game.TEXT("ui_required_level").Replace("{LEVEL}", $"{def.playerReqLevel}"),
            null => Game.TEXT("ui_ability_unlearnt"),
            _ => "",
        };
    }

    /// <summary>Values changed by the hero's attributes are light blue.</summary>
    static void Compare(OrvLabel label, int value, float usual, string unitToken)
    {
        label.label.Text = $"{value} {Game.TEXT(unitToken)}";
        // Any difference counts, better or worse: a cooldown of 8 instead of 10 is light blue, and
        // so is 12.
        label.Color = value == usual ? UILabelColorType.White : UILabelColorType.LightBlue;
    }

    /// <summary>The card does the upgrade. Without enough gold the card opens a popup, so this one closes first.</summary>
    void TryUpgrade()
    {
        // Looks the instance up again, because the ability may have been upgraded since the popup
        // was filled.
        if (!CanClick() || ability is null || Hero.GetAbilityInstance(ability.def.id) is not { MaxLevel: false })
            return;
        if (!ability.CanAffordUpgrade())
            Close();
        // Reached with and without enough gold, since the card handles both cases.
        card!.UpgradeAbility();
    }

    /// <summary>Called when the shown ability was learned or upgraded.</summary>
    public void OnUpgraded()
    {
        // Comes first, so that the effects play over the new level and price.
        RefreshContent();
        CmpUIAnim.ShowStarBurst(ItemIcon_UISprite.Transform.Position.Vec2(), ItemIcon_UISprite.Transform);
        UI.ShowFireworks(ItemIcon_UISprite, 6);
        Hero.GetAbilityInstance(ability!.def.id)?.ShowLevelText(ItemIcon_UISprite.Transform);
        StartMotion(TweenRoutines.Fade(ItemFrameFlash_UISprite, 0, 1, FlashTime, UI.curves.flashCurve));
    }
}
