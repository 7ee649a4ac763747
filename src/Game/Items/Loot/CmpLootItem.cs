namespace Emberway;

/// <summary>A card for one found thing. A tap opens its details.</summary>
public sealed class CmpLootItem : OrvCmp
{
    const string CMP_NAME = "CmpLootItem";

    OrvButton Bg_OrvButton = null!;
    UIDragScrollView Bg_UIDragScrollView = null!;
    UISprite Frame_UISprite = null!;
    UISprite Icon_UISprite = null!;
    OrvLabel Name_OrvLabel = null!;
    OrvLabel Level_OrvLabel = null!;
    OrvLabel ItemQuantity_OrvLabel = null!;
    Transform GearContainer_T = null!;
    Transform ItemContainer_T = null!;

    ILootDrop? _loot;

    public static CmpLootItem Spawn(Transform parent)
    {
        var card = UIComponents.ObjFromTemplate<CmpLootItem>(CMP_NAME, parent)!;
        card.Bg_OrvButton.clickCallback = card.ShowLootDetails;
        return card;
    }

    public void SetContent(ILootDrop loot, int index, bool enableScrolling)
    {
        _loot = loot;
        transform.SiblingIndex = index;
        Bg_UIDragScrollView.Enabled = enableScrolling;
        Frame_UISprite.Sprite = loot.GetLootDropRarity().GetRarityFrameName();
        Icon_UISprite.Atlas = loot.GetLootDropBigIconAtlas();
        Icon_UISprite.Sprite = loot.GetLootDropBigIconSpriteName();
        Icon_UISprite.MakePixelPerfect();
        Name_OrvLabel.label.Text = loot.GetLootDropName();
        Name_OrvLabel.SetColorAndStroke(loot.GetLootDropNameColorType(), loot.GetLootDropNameStrokeType());
        Level_OrvLabel.label.Text = ItemQuantity_OrvLabel.label.Text = "";
        GearContainer_T.SetActive(loot is GearInstance);
        ItemContainer_T.SetActive(loot is ItemInst);
        if (loot is GearInstance gear)
            SetContentForGear(gear);
        else if (loot is ItemInst item)
            SetContentForItem(item);
    }

    void SetContentForGear(GearInstance gear)
    {
        gear.Initialize();
        Level_OrvLabel.label.Text = Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{gear.level}");
        var better = PlayerManager.CurrentClassInst is { } current && PlayerManager.EquippableGearBetterThanEquipped(gear, current);
        Name_OrvLabel.SetColorAndStroke(better ? UILabelColorType.Green : UILabelColorType.White, UILabelStrokeType.None);
    }

    void SetContentForItem(ItemInst item) => ItemQuantity_OrvLabel.label.Text = item.count > 1 ? $"{item.count}" : "";

    void ShowLootDetails()
    {
        switch (_loot)
        {
            case GearInstance gear:
                UI.ShowGearDetailsPopup(
                    gear,
                    PlayerManager.CurrentClassInst,
                    showSell: false,
                    showReroll: false,
                    showUpgrade: false,
                    showBuyButton: false,
                    null
                );
                break;
            case ItemInst item:
                UI.ShowItemDetailsPopup(PlayerManager.CurrentClassInst, item, showSell: false, showUse: false);
                break;
            case ToolInst tool:
                UI.ShowToolDetailsPopup(tool);
                break;
        }
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
