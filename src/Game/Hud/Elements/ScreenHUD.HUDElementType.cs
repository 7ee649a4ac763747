/*
 * Defines the bits that name the HUD's groups and the masks combined from them. SlideAll compares
 * each element's type with the requested mask: a set bit slides the element in if its own
 * predicate agrees, and a missing bit slides it out. A mask is therefore the whole wanted state,
 * not a change to the current one.
 */
namespace Emberway;

public sealed partial class ScreenHUD
{
    /// <summary>The HUD's groups as flags. A mask of them says which are shown.</summary>
    [Flags]
    public enum HUDElementType
    {
        /// <summary>
        /// A further group needs an unused power of two and an entry in totalHUDElementTypes, the
        /// list that SlideAll walks.
        /// </summary>
        None = 0,
        AbilityButtons = 2,
        ItemButtons = 4,
        HpContainer = 8,
        ApContainer = 16,
        SuperContainer = 32,
        HealContainer = 64,
        ContinueContainer = 128,
        OutpostContainer = 256,
        MainTopElements = 512,
        Archery = 1024,
        ChooseChest = 2048,
        FishingRodControls = 4096,
        FishingNookInfo = 8192,
        MinecartMadness = 16384,
        FishingControl = 32768,
        MainTimeContainer = 65536,
        DungeonTimer = 131072,
        FishingHUDButtons = 262144,
        ChestDistanceBarContainer = 524288,
        CollectablesContainer = 1048576,
        ComboContainer = 2097152,
    }

    const HUDElementType Always =
        HUDElementType.HpContainer | HUDElementType.SuperContainer | HUDElementType.MainTopElements | HUDElementType.CollectablesContainer;
    const HUDElementType Fight = HUDElementType.AbilityButtons | HUDElementType.ItemButtons | HUDElementType.HealContainer;

    public const HUDElementType SHOW_NOTHING = HUDElementType.None;
    public const HUDElementType MAIN_SHOW_MASK = Always | Fight | HUDElementType.MainTimeContainer | HUDElementType.ComboContainer;
    public const HUDElementType DUNGEON_SHOW_MASK = Always | Fight | HUDElementType.DungeonTimer;
    /// <summary>
    /// Leaves out Fight and ComboContainer, so those buttons slide away; MaskOf gives the Mage the
    /// next mask, which keeps the ability buttons.
    /// </summary>
    public const HUDElementType SUPER_ACTIVE_SHOW_MASK = Always | HUDElementType.MainTimeContainer;
    public const HUDElementType SUPER_ACTIVE_MAGE_SHOW_MASK = SUPER_ACTIVE_SHOW_MASK | HUDElementType.AbilityButtons;
    public const HUDElementType FISHING_CAST_MASK = HUDElementType.FishingRodControls | HUDElementType.FishingControl;
    /// <summary>
    /// Shares the casting groups with FISHING_MASK, so they stay still when one replaces the other.
    /// </summary>
    public const HUDElementType FISHING_INFO_MASK = FISHING_CAST_MASK | HUDElementType.FishingNookInfo;
    public const HUDElementType FISHING_MASK = FISHING_CAST_MASK | HUDElementType.FishingHUDButtons;
    public const HUDElementType TUTORIAL_MASK = HUDElementType.None;
}
