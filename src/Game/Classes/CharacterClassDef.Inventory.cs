namespace Emberway;

/// <summary>Classes stand in the same cards as what one can own.</summary>
public partial class CharacterClassDef : IInventoryItem
{
    public string Ability => $"{Game.TEXT("ui_common_ability")}: {Game.TEXT(BattleSuperAbility.GetNameToken(id))}";

    public void Initialize() { }

    public string GetIconSpriteName() => Icon;

    public string GetItemName() => Name;

    public bool IsEquipped(CharacterClassInst character) => PlayerManager.CurrentCharacterClass == id;

    /// <summary>Classes have none to compare with.</summary>
    public int GetBaseLevel(CharacterClassInst character) => -1;

    /// <summary>The level that the player has reached with it; 0 when he doesn't have it.</summary>
    public int GetModifiedLevel(CharacterClassInst character) => PlayerManager.GetClassInstance(id)?.level ?? 0;

    public EquipSlotType GetEquipSlotType() => EquipSlotType.None;

    public Rarity GetRarity() => Rarity.Rare;

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => PlayerManager.GetClassInstance(id)?.isNew ?? false;

    public int GetCreationUnixTime() => 0;

    public long GetEquipInstanceId() => (long)id;
}
