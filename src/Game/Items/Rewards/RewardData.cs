namespace Emberway;

/// <summary>A heap of things given at once.</summary>
public sealed partial class RewardData
{
    /// <summary>Somebody has filled it.</summary>
    public bool valid;

    public KeyItemInst[]? keyItems;
    public ItemInst[]? items;
    public ToolInst[]? tools;
    public GearInstance[]? gear;

    /// <summary>Waits until the player has room for it.</summary>
    public GearInstance[]? pendingGear;

    public ChestRewardInst[]? chestRewardInsts;
    public int xp;
    public int gems;
    public int gold;
    public CharacterLevelUpData? levelUpData;
    public long newGoldBalance = -1;
    public long newGemBalance = -1;

    public bool IsEmpty() =>
        IsEmpty(keyItems) && IsEmpty(items) && IsEmpty(tools) && IsEmpty(gear) && IsEmpty(pendingGear) && IsEmpty(chestRewardInsts)
        && xp == 0 && gold == 0 && gems == 0 && levelUpData is not { IsEmpty: false };

    static bool IsEmpty(Array? list) => list is not { Length: > 0 };
}
