namespace Emberway;

/// <summary>A slot for one equip position of a class: for gear, an item, an ability or a tool.</summary>
public abstract class BaseEquipSlot : BaseSlot
{
    public EquipSlotState slotState;
    public EquipSlotType slotType = EquipSlotType.None;

    /// <summary>The index among slots of the same type.</summary>
    public int slotIndex = -1;

    public bool isHighlighted;

    UISprite? _highlightSprite;
    TweenAlpha? _highlightTween;
    OrvUIAnim? _equipEffect;
    Action<BaseEquipSlot>? _clickCallback;

    public bool IsEmpty => data is null;

    public void SetEquipSlotReferences(OrvUIAnim? equipEffect, OrvButton? button, UISprite? highlight, TweenAlpha? tween)
    {
        (_equipEffect, _highlightSprite, _highlightTween) = (equipEffect, highlight, tween);
        SetButtonReference(button);
        if (_equipEffect is not null)
            _equipEffect.onAnimationFinished = HideEquipEffect;
        HideEquipEffect();
    }

    public void SetEquipSlotType(EquipSlotType type, int index) => (slotType, slotIndex) = (type, index);

    public void SetClickCallback(Action<BaseEquipSlot>? callback, SoundFXType clickSound)
    {
        _clickCallback = callback;
        SetClickCallback(ClickCallback, clickSound);
    }

    void ClickCallback() => _clickCallback?.Invoke(this);

    public void SetHighlighted(bool highlight)
    {
        isHighlighted = highlight;
        _highlightSprite?.Object.SetActive(highlight);
        _highlightTween?.ResetToBeginning();
    }

    public void PlayEquipEffect() => _equipEffect?.PlayAnimation(UIAnimationType.SuperReady);

    protected void PlayTransferFlash() => _equipEffect?.PlayAnimation(UIAnimationType.TransferFlash);

    public void HideEquipEffect() => _equipEffect?.Object.SetActive(false);

    public void PlayEquipSound() => Audio.PlaySound(GetEquipSound(slotType, data));

    /// <summary>The sound for gear depends on its rarity.</summary>
    public static SoundFXType GetEquipSound(EquipSlotType type, IInventoryItem? thing) =>
        type switch
        {
            EquipSlotType.Item => SoundFXType.UiEquipItem,
            EquipSlotType.Ability => SoundFXType.UiEquipAbility,
            EquipSlotType.Tool => SoundFXType.UiEquipTool,
            >= EquipSlotType.Weapon and <= EquipSlotType.Accessory => thing?.GetRarity().GetRarityEquipSound() ?? SoundFXType.None,
            _ => SoundFXType.None,
        };
}
