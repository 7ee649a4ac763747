/*
 * Shows an enchantment as a card and sells its first level and its upgrades. SetContent stores the
 * enchantment and its ability, Refresh works out what the player may do, and RefreshButton turns
 * that into prices and button callbacks. Both buttons go through Buy, and after a success
 * ShowBought plays the effects and refreshes every card in the static list, since they share the
 * same gold. Spawn and Destroy keep that list up to date.
 */
using static Emberway.ThingLooks;

namespace Emberway;

/// <summary>One enchantment of an ability: its effect, the effect of the next level, and the button to buy it.</summary>
public sealed class CmpEnchantment : OrvCmp
{
    public const string CMP_NAME = "CmpEnchantment";

    /// <summary>
    /// The cards in use. ShowBought enumerates the list, so no card may be spawned or destroyed
    /// during a Refresh.
    /// </summary>
    static readonly List<CmpEnchantment> shown = [];

    OrvButton BuyButton_OrvButton = null!;
    UISprite BuyButton_UISprite = null!;
    OrvButton UpgradeButton_OrvButton = null!;
    UISprite UpgradeButton_UISprite = null!;
    OrvLabel TitleLabel_OrvLabel = null!;
    OrvLabel DescriptionLabel_OrvLabel = null!;
    OrvLabel NextLabel_OrvLabel = null!;
    OrvLabel LevelLabel_OrvLabel = null!;
    OrvLabel BuyVal_OrvLabel = null!;
    OrvLabel UpgradeLabel_OrvLabel = null!;
    OrvLabel UnlocksLabelLarge_OrvLabel = null!;
    OrvLabel UnlocksLabelSmall_OrvLabel = null!;
    UISprite EnchantmentIcon_UISprite = null!;
    Transform LockFade_T = null!;
    Transform LockIcon_T = null!;

    public AbilityEnchantment def = null!;

    /// <summary>Null while the class hasn't learnt the ability.</summary>
    public AbilityInst? abilityInst;
    public Ability_Def abilityDef = null!;
    /// <summary>
    /// Null until the enchantment is bought; looked up again at each Refresh.
    /// </summary>
    public EnchantmentInst? enchantmentInst;

    // The state at the last refresh.
    public bool locked;
    public bool owned;
    public bool canUpgrade;
    public bool canPurchase;
    /// <summary>
    /// The price of the next purchase, or int.MaxValue when the enchantment is neither owned nor
    /// for sale.
    /// </summary>
    public int curCost;

    public static CmpEnchantment Spawn(Transform parent)
    {
        var card = UIComponents.ObjFromTemplate<CmpEnchantment>(CMP_NAME, parent)!;
        shown.Add(card);
        return card;
    }

    public void SetContent(AbilityEnchantment enchantment, AbilityInst? ability, Ability_Def ofAbility)
    {
        (def, abilityInst, abilityDef) = (enchantment, ability, ofAbility);
        Refresh();
    }

    public void Refresh()
    {
        enchantmentInst = abilityInst?.GetEnchantmentInst(def.id);
        owned = enchantmentInst is not null;
        locked = !owned && PlayerManager.PlayerLevel < def.playerReqLevel;
        // The level alone isn't enough: the class must have learnt the ability too.
        canPurchase = !owned && !locked && abilityInst is not null;
        // Comparing a null level gives false, so an enchantment must be bought before it can be
        // upgraded. With a maximum of 5, level 4 allows an upgrade and level 5 doesn't.
        canUpgrade = enchantmentInst?.level < def.maxLevel;

        TitleLabel_OrvLabel.label.Text = def.LocalizedName;
        DescriptionLabel_OrvLabel.label.Text = def.GetLocalizedDescription(enchantmentInst, abilityDef);
        NextLabel_OrvLabel.label.Text = def.GetLocalizedNextDescription(enchantmentInst);
        EnchantmentIcon_UISprite.Sprite = def.IconSpriteName;
        UnlocksLabelSmall_OrvLabel.label.Text = locked ? LevelText(def.playerReqLevel) : "";
        UnlocksLabelLarge_OrvLabel.label.Text = locked
            ? Game.TEXT("ui_subscreen_abilities_enchant_unlocks_at").Replace("{LEVEL}", $"{def.playerReqLevel}")
            : "";
        if (enchantmentInst is null)
            LevelLabel_OrvLabel.label.Text = "";
        else
            UI.SetLevelLabel(LevelLabel_OrvLabel, enchantmentInst.level, def.maxLevel);
        RefreshButton();
    }

    public void RefreshButton()
    {
        // An enchantment that isn't owned yet has no level, and its price is looked up as for
        // level 1.
        curCost = owned || canPurchase ? def.GetUpgradeCost(enchantmentInst?.level ?? 1) : int.MaxValue;
        var affordable = curCost > 0 && curCost < PlayerManager.Gold;
        UI.SetPriceLabel(UpgradeLabel_OrvLabel, owned ? curCost.ToCommaString() : "", affordable);
        UI.SetPriceLabel(BuyVal_OrvLabel, canPurchase ? curCost.ToCommaString() : "", affordable);
        UpgradeButton_OrvButton.Object.SetActive(canUpgrade);
        BuyButton_OrvButton.Object.SetActive(canPurchase);
        LockFade_T.SetActive(!owned);
        LockIcon_T.SetActive(locked);
        // Without a possible purchase the callbacks are null, so a click can't start one.
        UpgradeButton_OrvButton.clickCallback = canUpgrade ? TryUpgradingEnchantment : null;
        BuyButton_OrvButton.clickCallback = canPurchase ? TryUnlockingEnchantment : null;
    }

    public override void Destroy()
    {
        base.Destroy();
        // A card left in the list would still be refreshed by ShowBought while it lies in the
        // pool.
        shown.Remove(this);
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    /// <summary>
    /// The list is static and would otherwise carry old cards past the reset.
    /// </summary>
    [StaticReset]
    internal static void ResetStatics() => shown.Clear();

    /// <summary>
    /// Null while another subscreen is active; the calls through it then do nothing.
    /// </summary>
    static SubScreenAbilities_V3? Owner => UI.activeSubscreen as SubScreenAbilities_V3;

    public void TryUnlockingEnchantment()
    {
        if (Buy())
            ShowBought(BuyButton_UISprite, () => UI.ShowFireworkLine(EnchantmentIcon_UISprite, 3, 0.05f, true));
    }

    public void TryUpgradingEnchantment()
    {
        if (Buy())
            ShowBought(UpgradeButton_UISprite, () =>
                CmpUIAnim.ShowStarBurst(EnchantmentIcon_UISprite.Transform.Position.Vec2(), EnchantmentIcon_UISprite.Transform)
            );
    }

    /// <summary>
    /// Serves the first purchase and the upgrades alike. Equip mode ends even if the purchase
    /// fails. The gold check comes before BuyEnchantment, which runs only for a learnt ability, and
    /// its result decides whether the effects are shown.
    /// </summary>
    bool Buy()
    {
        CheckAbilityEquipModeCancel();
        return UI.CanCompleteGoldPurchase(curCost, OnStoreRedirect) && abilityInst is not null && PlayerManager.BuyEnchantment(abilityInst, def);
    }

    void ShowBought(UISprite button, Action celebrate)
    {
        var cost = curCost;
        Audio.PlaySound(SoundFXType.UiEquipAbility);
        Audio.PlaySound(SoundFXType.UiSpendGold);
        UI.ShowCoins(button, cost);
        celebrate();
        // The player may not be able to afford the others any more.
        foreach (var card in shown)
            card.Refresh();
        // The price of the selected ability depends on the same gold.
        Owner?.RefreshPrices();
    }

    /// <summary>A purchase ends the selection of a slot.</summary>
    static void CheckAbilityEquipModeCancel() => Owner?.EnableEquipMode(false);

    static void OnStoreRedirect() => Owner?.TryClose();
}
