using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>An owned chest that hasn't been opened. It takes a slot in the gear inventory.</summary>
public sealed class ChestInst : IInventoryItem, ILootDrop
{
    public long id = -1;
    public int defId;
    public int areaId;
    public int level;
    public int classDefId;
    public int createdAtUnixTime;

    /// <summary>-1 while the chest is locked; otherwise the time at which it can be opened.</summary>
    public int openedAfterUnixTime = -1;

    public bool isNew;
    public bool fromLevelUp;

    [JsonIgnore]
    public bool hasPendingRequest;

    ChestDef? _chestDef;

    public ChestDef? ChestDef => _chestDef ??= DefManager.GetChestDef(defId);

    public void Initialize() => isNew |= Game.localDataInstance.CheckForNotification(id, NotificationType.Chests);

    public string GetIconSpriteName() => ChestDef?.IconSpriteName ?? "";

    public string GetItemName() => ChestDef?.LocalizedName ?? "";

    public bool IsEquipped(CharacterClassInst character) => false;

    public int GetBaseLevel(CharacterClassInst character) => level;

    public EquipSlotType GetEquipSlotType() => EquipSlotType.None;

    public Rarity GetRarity() => ChestDef?.rarity ?? Rarity.None;

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => isNew;

    public void DO_NOT_USE_ClearNewFlag(CharacterClassInst character) => isNew = false;

    public int GetCreationUnixTime() => createdAtUnixTime;

    public bool ShowDetailsIcon() => true;

    public UIAnimationType GetOverlayAnimation() => CurrentState == ChestState.Unlocked && ChestDef is { } def ? def.readyUIAnimation : UIAnimationType.NONE;

    public string GetCountdownTimeLeft() => CurrentState == ChestState.Unlocking ? ServerManager.GetTimeLeftString(openedAfterUnixTime) : "";

    public float GetCountdownPercentLeft() => CurrentState == ChestState.Unlocking && UnlockTimeSeconds > 0 ? (float)SecondsLeft / UnlockTimeSeconds : 0;

    /// <summary>The slot shows a running countdown.</summary>
    public bool HasUITick() => true;

    public int GetMerchantDefId() => defId;

    public long GetEquipInstanceId() => id;

    public void SetUIInfoDetails(UIDetailsRefs refs, CharacterClassInst classInst)
    {
        refs.ClearAllUIElements();
        refs.Name(this);
        refs.Picture(Game.Def.uiAtlas, GetIconSpriteName(), Game.PLAIN_FRAME);
        UIDetailsRefs.Write(refs.descLineOne, Game.TEXT("ui_common_chests_nosell"));
    }

    public LootDropType GetLootDropType() => LootDropType.Chest;

    public string GetLootDropName() => GetItemName();

    public string GetLootDropMiniLootName() => $"{GetItemName()} - {Game.TEXT("ui_common_level").Replace("{LEVEL}", level.ToString())}";

    public UILabelColorType GetLootDropNameColorType() => GetRarity().GetRarityColorType();

    public UILabelStrokeType GetLootDropNameStrokeType() => GetRarity().GetRarityStrokeType();

    public string GetLootDropIconSpriteName() => "icon_loot_chest";

    public Rarity GetLootDropRarity() => GetRarity();

    public string GetLootDropBigIconSpriteName() => GetIconSpriteName();

    // The state of the chest (locked, unlocking or ready), and the price for opening it early.

    /// <summary>True while a request to unlock a chest is running; there is only one at a time.</summary>
    public static bool inUnlockingRequest;

    /// <summary>True while a request to open a chest is running.</summary>
    public static bool inOpeningRequest;

    public ChestState CurrentState
    {
        get
        {
            if (openedAfterUnixTime == -1)
                return ChestState.Locked;
            // A waiting time longer than the chest's own was saved while the clock was wrong.
            openedAfterUnixTime = (int)Math.Min(openedAfterUnixTime, (long)ServerManager.CurrentUnixTime + UnlockTimeSeconds);
            return ServerManager.CurrentUnixTime > openedAfterUnixTime ? ChestState.Unlocked : ChestState.Unlocking;
        }
    }

    public bool IsLocked => CurrentState == ChestState.Locked;

    public int UnlockTimeSeconds => ChestDef?.GetUnlockSeconds(level) ?? 0;

    int SecondsLeft => ServerManager.GetSecondsUntil(openedAfterUnixTime);

    public int SpeedUpUnlockingGemCost => GemsFor(SecondsLeft);

    /// <summary>The price is for the full unlocking time, however much of it has passed.</summary>
    public int OpenImmediatelyGemCost => GemsFor(UnlockTimeSeconds);

    static int GemsFor(int seconds) => Math.Max(1, (int)MathF.Ceiling(DefManager.GetChestGemCostPerSecond() * seconds));

    [StaticReset]
    internal static void ResetStatics() => inUnlockingRequest = inOpeningRequest = false;
}
