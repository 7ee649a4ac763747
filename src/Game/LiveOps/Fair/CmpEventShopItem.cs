/*
 * Shows one entry of the event's shop and sells it. SetContent binds the object to an entry and
 * its index, and draws price, stock and badge from the player's purchase counts; ShowReward fills
 * in the reward itself. Buy checks again, plays the effects and leaves payment and counting to
 * SpecialEventCompletion.PurchaseReward. It then refreshes the popup and the event screen, since
 * the balance has changed.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>An entry in the event's shop, with its price and the number left.</summary>
public sealed class CmpEventShopItem : OrvCmp
{
    const string CMP_NAME = "CmpEventShopItem";
    const float BadgeDelay = 0.6f;

    OrvButton EntryButton_OrvButton = null!;
    UISprite EntryButton_UISprite = null!;
    OrvButton RewardBG_OrvButton = null!;
    OrvLabel EntryCurrencyLabel_OrvLabel = null!;
    UISprite EntryCurrencyIcon_UISprite = null!;
    UILabel EntryTitleLabel_UILabel = null!;
    UILabel EntryTypeLabel_UILabel = null!;
    UILabel EntryDescriptionLabel_UILabel = null!;
    UILabel EntryQuantity_UILabel = null!;
    UISprite EntryBacking_UISprite = null!;
    UILabel LongtermRewardLabel_UILabel = null!;
    UISprite LongtermRewardIcon_UISprite = null!;
    Transform LongTermCollectedContainer_T = null!;
    Transform SoldOut_T = null!;
    OrvUIAnim NewNotif_OrvUIAnim = null!;

    public SE_Reward def = null!;
    /// <summary>
    /// The entry's position in the lists of purchase counts and seen badges. A wrong index would
    /// charge for this entry but count the purchase for another.
    /// </summary>
    public int index;

    public static CmpEventShopItem Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpEventShopItem>(CMP_NAME, parent)!;

    public void SetContent(SE_Reward entry, int place, bool isRefresh)
    {
        (def, index) = (entry, place);
        if (SpecialEvent.Instance is not { } running || SpecialEventCompletion.Instance is not { } progress)
            return;
        var reward = entry.reward;
        var bought = progress.CollectedIndexCount(place);
        // An entry is closed when its stock is used up or the player owns the reward. With a stock
        // of 3 and 1 bought it stays open and shows 1/3; an owned one shows 1/1 whatever the
        // count.
        var soldOut = bought >= entry.stock || entry.IsOwned;
        EntryBacking_UISprite.Color = soldOut ? Colors.DISABLED_COLOR : Colors.WHITE;
        foreach (var text in (UILabel[])[EntryTitleLabel_UILabel, EntryTypeLabel_UILabel, EntryDescriptionLabel_UILabel, EntryQuantity_UILabel])
            text.Color = soldOut ? Colors.DISABLED_WORDS : Colors.WHITE;
        EntryTitleLabel_UILabel.Text = reward.Name;
        // For other rewards the description is enough.
        EntryTypeLabel_UILabel.Text = reward.rewardType is RewardType.Relic or RewardType.Ability or RewardType.GearDefId ? reward.TypeName : "";
        // Coloured numbers would stand out from a dimmed entry.
        EntryDescriptionLabel_UILabel.Text = soldOut ? UIMarkup.Strip(reward.Desc) : reward.Desc;
        EntryQuantity_UILabel.Text = entry.IsOwned ? "1/1" : $"{bought}/{entry.stock}";
        EntryCurrencyLabel_OrvLabel.label.Text = entry.cost.ToCommaString();
        EntryCurrencyLabel_OrvLabel.SetColorAndStroke(UILabelColorType.White, UILabelStrokeType.Red);
        EntryCurrencyIcon_UISprite.Sprite = running.currency.GetIconName();
        // CanPurchase also extends both lists up to this index, with 0 purchases and -1 for the
        // badge. Red therefore means that the currency is short, as the button is hidden for a
        // closed entry.
        EntryButton_UISprite.Sprite = progress.CanPurchase(entry, place) ? "button_small_yellow" : "button_small_red";
        EntryButton_UISprite.Object.SetActive(!soldOut);
        LongTermCollectedContainer_T.SetActive(soldOut);
        // The stock is the same for all classes. An ability that only this class knows is still for sale to the others.
        SoldOut_T.SetActive(bought >= entry.stock);
        ShowReward(reward, soldOut);
        EntryButton_OrvButton.clickCallback = Buy;
        // A refresh leaves the badge as it is, so that it doesn't vanish and pop up again after
        // each purchase.
        if (!isRefresh)
            NewNotif_OrvUIAnim.Object.SetActive(false);
        // Decided now and not after the delay, so clearing the badge in the meantime doesn't stop
        // it from appearing. An affordable entry that was never seen has -1 against 0 purchases
        // and gets a badge; once cleared it has 0 against 0 and gets none.
        var isNew = progress.CanShowNotif(entry, place);
        Game.DelayedFunction(
            () =>
            {
                // The object may show another entry by the time the delay is over. The second test
                // avoids replaying the animation when the badge is already right.
                if (def == entry && NewNotif_OrvUIAnim.Object.ActiveSelf != isNew)
                    Game.JuicyShow(NewNotif_OrvUIAnim.Transform, isNew);
            },
            BadgeDelay
        );
    }

    void ShowReward(RewardDef reward, bool soldOut)
    {
        reward.SetIcon(LongtermRewardIcon_UISprite);
        reward.SetQuantity(LongtermRewardLabel_UILabel);
        reward.SetInfoCallback(RewardBG_OrvButton);
        // Depends on the quantity label, so SetQuantity has to run before it. An ability uses 1.24
        // with or without a quantity; other icons sit at 0 without one and at 5 above it.
        var height =
            reward.rewardType == RewardType.Ability ? 1.24f
            : LongtermRewardLabel_UILabel.Text == "" ? 0
            : 5;
        LongtermRewardIcon_UISprite.Transform.LocalPosition = LongtermRewardIcon_UISprite.Transform.LocalPosition with { Y = height };
        LongtermRewardLabel_UILabel.Object.SetActive(!soldOut);
    }

    void Buy()
    {
        // The red button calls this too, so the check is what stops a tap that can't be paid for.
        // PurchaseReward checks as well but reports nothing back, and the effects below would play
        // without a purchase.
        if (SpecialEvent.Instance is not { } running || SpecialEventCompletion.Instance is not { } progress || !progress.CanPurchase(def, index))
            return;
        TweenRoutines.Pop(EntryQuantity_UILabel.Transform, 0.2f, 0.2f);
        UI.ShowCurrency(running.currency, LongtermRewardIcon_UISprite, def.cost, true);
        progress.PurchaseReward(def, index, LongtermRewardIcon_UISprite);
        PopupEventRewards.Instance.OrNone()?.Refresh();
        InnerScreenEvent.instance.OrNone()?.InitSpecialEvent();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
