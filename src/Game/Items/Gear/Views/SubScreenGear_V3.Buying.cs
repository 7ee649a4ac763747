namespace Emberway;

/// <summary>Buying and equipping gear, and the power bar that grows with every owned piece.</summary>
public sealed partial class SubScreenGear_V3
{
    OrvButton BuyButton_OrvButton = null!;
    OrvLabel BuyLabel_OrvLabel = null!;
    OrvButton EquipButton_OrvButton = null!;
    OrvButton PowerBonusButton_OrvButton = null!;
    UISprite PowerFill_UISprite = null!;
    UISprite PowerFlash_UISprite = null!;
    UILabel PowerLabel_UILabel = null!;

    /// <summary>Shows a text with the reason when there is no button.</summary>
    void ShowButtons(CmpGear cell)
    {
        EquipButton_OrvButton.Object.SetActive(cell.canEquip);
        BuyButton_OrvButton.Object.SetActive(cell.canPurchase);
        UI.SetPriceLabel(BuyLabel_OrvLabel, cell.def.goldCost.ToCommaString(), cell.canAfford);
        StateLabel_UILabel.Text =
            cell.equipped ? Game.TEXT("ui_common_equipped")
            : cell.locked ? Game.TEXT("ui_gear_for_sale").Replace("{LEVEL}", $"{cell.def.requiredLevel}")
            : "";
    }

    /// <summary>A bought piece is equipped at once, unless the hero would lose damage or a helmet by it.</summary>
    public void TryBuyingSelected()
    {
        if (
            selected is not { canPurchase: true } cell
            || !UI.CanCompleteGoldPurchase(cell.def.goldCost, OnStoreRedirect)
            || PlayerManager.BuyGear(cell.def) is null
        )
            return;
        Audio.PlaySound(SoundFXType.UiSpendGold);
        UI.ShowCoins(cell.GearIcon_UISprite, cell.def.goldCost);
        cell.Refresh();
        if (cmps.Find(other => other.equipped) is { } worn && CostsStrength(cell, worn))
            ShowChange(cell);
        else
            TryEquippingSelected();
        SetPowerLevel(true);
    }

    static bool CostsStrength(CmpGear piece, CmpGear worn) =>
        piece.def.type == GearType.Weapon
            ? DamageWith(piece) < DamageWith(worn)
            : piece.def.subtype == GearSubtype.Hair && worn.def.subtype != GearSubtype.Hair;

    /// <summary>Called after a purchase and after equipping: both change what is affordable and better.</summary>
    void ShowChange(CmpGear cell)
    {
        RefreshAllCmps();
        OnCmpClick(cell);
        RefreshCanBuy();
        RefreshTabs();
    }

    public void TryEquippingSelected()
    {
        if (selected is not { canEquip: true, inst: { } gear } cell)
            return;
        if (PlayerManager.IsGearCurrentlyEquipped(gear))
        {
            Audio.PlaySound(SoundFXType.UiClickNegative);
            UI.ShowText(Game.TEXT("ui_gear_worn_by_other"), EquipButton_OrvButton.Transform.Position with { X = 0 }, UILabelColorType.Red);
            return;
        }
        gear.EquipOnCurrentClass();
        CmpUIAnim.ShowStarBurst(DetailFrame_UISprite.Transform.Position.Vec2());
        Audio.PlaySound(SoundFXType.UiEquipAbility);
        ShowChange(cell);
    }

    void OnStoreRedirect() => Close();

    /// <param name="canFlash">Plays an effect when a milestone has just been reached.</param>
    void SetPowerLevel(bool canFlash)
    {
        if (PowerBar.Refresh(GenericMilestone.Type.Gear, PowerFill_UISprite, PowerLabel_UILabel, PowerFlash_UISprite, canFlash) is { } flash)
            StartMotion(flash);
    }
}
