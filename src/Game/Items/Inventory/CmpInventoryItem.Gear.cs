/*
 * Draws the card of a piece of gear and runs equipping, selling and upgrading from it. For a sale
 * or upgrade, activeServerRequest is set on the piece before the request, Wait hides the buttons,
 * and the callback clears the flag before anything is redrawn. RefreshGear calls Wait again while
 * the flag is set, so a redraw in the meantime keeps the buttons hidden. The outcome is read from
 * the data: the piece is gone after a sale, its level is higher after an upgrade.
 */
using static Emberway.ThingLooks;

namespace Emberway;

public sealed partial class CmpInventoryItem
{
    OrvButton GearSellButton_OrvButton = null!;
    Transform GearCantEquip_T = null!;
    UILabel GearName_UILabel = null!;

    void RefreshGear(GearInstance piece)
    {
        // The first line of an accessory's card is already its name.
        GearName_UILabel.Text = piece.IsAccessory ? "" : piece.GearDef.Name;
        // Weapons are compared by damage per second, so the card shows that.
        if (piece.GearDef.type == GearType.Weapon)
            ItemName_OrvLabel.label.Text = LocalizationManager.NameAndValue(Game.TEXT("ui_common_dps"), $"{MathF.Round(Game.player.GetDPSWith(piece)):n0}");
        var worn = piece.IsEquipped(Current);
        var wearable = piece.CanEquip(Current, out _);
        Offer(GearSellButton_OrvButton, !worn, SellGear);
        Offer(EquipButton_OrvButton, wearable, EquipGear);
        OfferUpgrade(worn && piece.CanUpgrade(), CurrencyType.Gold, piece.GetUpgradeGoldCost(), UpgradeGear);
        // A worn piece isn't greyed out, even if CanEquip refuses it.
        DisabledOverlay_T.SetActive(!wearable && !worn);
        GearCantEquip_T.SetActive(!wearable && !worn);
        // Refresh has set the colour back to white before this, so green lasts only while the
        // piece is better than the worn one.
        if (wearable && PlayerManager.EquippableGearBetterThanEquipped(piece, Current))
            ItemName_OrvLabel.Color = UILabelColorType.Green;
        Bg_OrvButton.clickCallback = GearDetails;
        // Has to come after the offers above, which would show the buttons again.
        if (piece.activeServerRequest)
            Wait();
    }

    public void HideGearButtons()
    {
        foreach (var button in new[] { EquipButton_OrvButton, UpgradeButton_OrvButton, GearSellButton_OrvButton })
            button.Object.SetActive(false);
    }

    public void GearDetails()
    {
        if (gear is null or { activeServerRequest: true })
            return;
        ClearNewFlag();
        TipManager.Skip(TipType.GearDetails);
        UI.ShowGearDetailsPopup(gear, Current, showSell: true, showReroll: true, showUpgrade: true, showBuyButton: false, null);
    }

    public void EquipGear()
    {
        if (gear is null)
            return;
        ClearNewFlag();
        TipManager.Skip(TipType.GearDetails);
        if (!gear.CanEquip(Current, out var rule))
            return;
        // CanEquip can agree and still give a rule; the rule is then shown and nothing is
        // equipped.
        if (rule != "")
        {
            Explain(rule);
        }
        else if (gear.IsAccessory)
        {
            // An accessory needs the player to choose a position; other gear goes straight to
            // index 0 of its slot type.
            UI.ShowEquipSlotPopup(gear, EquipSlotType.Accessory, () => Changed(false));
        }
        else
        {
            gear.Equip(Current, gear.GetEquipSlotType(), 0);
            PlayEquipSound(gear);
            Changed(false);
        }
    }

    public void SellGear()
    {
        if (gear is not { activeServerRequest: false } piece)
            return;
        ClearNewFlag();
        var gold = piece.GetGoldSellCost();
        ShowSellGearPopup(piece, Wait, () =>
        {
            // Still finding this piece means the sale did not go through, so the card is drawn
            // again with its buttons.
            if (PlayerManager.GetGearById(piece.gearDefId) == piece)
                Refresh();
            else
                PlaySale(gold);
        });
    }

    /// <summary>Asks for confirmation, and sells once.</summary>
    public static void ShowSellGearPopup(GearInstance gear, Action? onConfirmClicked, Action? onComplete)
    {
        // The checks for the last weapon and for worn gear apply only if the player owns this very
        // piece.
        var owned = PlayerManager.GetGearById(gear.gearDefId) == gear;
        if (owned && PlayerManager.IsLastWeapon(gear))
        {
            UI.ShowConfirmation(new OkRequest { title = Game.TEXT("ui_sell_gear_last_title"), body = Game.TEXT("ui_sell_gear_last_body") });
            return;
        }
        // Shared by the confirmations of this popup. activeServerRequest is cleared once the
        // answer arrives, but this stays set, so a second confirmation does nothing even then.
        var sold = false;
        var worn = owned && PlayerManager.IsGearCurrentlyEquipped(gear);
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                title = Game.TEXT(worn ? "ui_merchant_sell_equipped_title" : "ui_sell_gear_confirm_title"),
                body =
                    Game.TEXT("ui_sell_gear_confirm_body").Replace("{NAME}", gear.GearDef.Name).Replace("{AMOUNT}", gear.GetGoldSellCost().ToCommaString())
                    + (PlayerManager.LosingLowersPower(gear) ? " " + Game.TEXT("ui_sell_gear_power") : "")
                    + (worn ? " " + Game.TEXT("ui_merchant_sell_equipped_body") : ""),
                confirmCallBack = () =>
                {
                    if (sold || gear.activeServerRequest)
                        return;
                    sold = gear.activeServerRequest = true;
                    onConfirmClicked?.Invoke();
                    PopupGearDetails.SellGear(gear, () =>
                    {
                        // Cleared before onComplete, because a refresh from there would otherwise
                        // call Wait again.
                        gear.activeServerRequest = false;
                        onComplete?.Invoke();
                    });
                },
            }
        );
    }

    /// <summary>Shows coins for the gold and smoke for the sold thing.</summary>
    public static IEnumerator SellJuiceCR(UISprite sprite, int goldEarn)
    {
        UI.ShowCoins(sprite, goldEarn);
        yield return UI.PoofSpriteCR(sprite);
        yield return Engine.Wait.Seconds(0.5f);
        // Announced only after the smoke and the pause, so the effects have had their time.
        Changed(true);
    }

    public void UpgradeGear()
    {
        if (gear is not { activeServerRequest: false } piece)
            return;
        ClearNewFlag();
        var cost = piece.GetUpgradeGoldCost();
        if (PlayerManager.Gold < cost)
        {
            UI.ShowNotEnoughGoldPopup("UpgradeGearLevelInventoryItem", cost, UpgradeGear, OfferGems);
            return;
        }
        piece.activeServerRequest = true;
        Wait();
        var before = piece.level;
        PopupGearDetails.UpgradeGearLevel(piece, () =>
        {
            piece.activeServerRequest = false;
            // A level that went from 4 to 5 flashes and is shown in large; an unchanged one means
            // no upgrade took place, and the effects are left out.
            flashOnRefresh = piece.level > before;
            Changed(false);
            if (piece.level == before)
                return;
            ShowStarBurst();
            Slam(LevelText(piece.level));
            PlayLevelSound(piece.level);
        });
    }

    static void OfferGems() => UI.ShowNotEnoughGems(true);
}
