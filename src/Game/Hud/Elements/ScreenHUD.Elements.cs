/*
 * Builds the HUD's sliding elements and records where each one stands when shown and when hidden.
 * MakeElements passes the widgets to Add, which wraps each in a HUDElement and files it by group
 * in elementDic and also in totalElements. RecordPlaces then reads the positions from the
 * transforms, so it must run after MakeElements, and its first run must find the widgets at their
 * visible places. Later mask changes slide the elements between the two recorded positions.
 */
namespace Emberway;

/// <summary>The HUD's elements that slide in and out.</summary>
public sealed partial class ScreenHUD
{
    /// <summary>
    /// Both speeds are durations in seconds, so the larger value gives the slower slide.
    /// </summary>
    const float GUI_TRANSITION_IN_SPEED = 0.35f;
    const float GUI_TRANSITION_IN_SPEEDSLOW = 0.65f;

    /// <summary>The distance by which a button moves to be hidden.</summary>
    const int HUD_BUTTON_SIZE = 44;

    /// <summary>
    /// The widgets must be set before MakeElements runs, because a HUDElement reads
    /// container.Transform as it is constructed.
    /// </summary>
    UIWidget Special_UIWidget = null!;
    UIWidget OffHand_UIWidget = null!;
    UIWidget CollectableContainer_UIWidget = null!;
    UIWidget HealthContainer_UIWidget = null!;
    UIWidget APContainer_UIWidget = null!;
    UIWidget OutpostContainer_UIWidget = null!;
    UIWidget ContinueContainer_UIWidget = null!;
    UIWidget DungeonTimer_UIWidget = null!;
    UIWidget DistAndLootContainer_UIWidget = null!;
    UIWidget ArcheryContainer1_UIWidget = null!;
    UIWidget ArcheryContainer2_UIWidget = null!;
    UIWidget ArcheryContainer3_UIWidget = null!;
    UIWidget MinecartJumpMeter_UIWidget = null!;
    UIWidget MinecartContainer1_UIWidget = null!;
    UIWidget MinecartContainer2_UIWidget = null!;
    UIWidget MinecartHeartContainer_UIWidget = null!;
    UIWidget ChooseChestRoundContainer_UIWidget = null!;
    UIWidget ChooseChestBestContainer_UIWidget = null!;
    UIWidget ChooseChestHeartContainer_UIWidget = null!;
    UIWidget RodDurabilityContainer_UIWidget = null!;
    UIWidget Rod_UIWidget = null!;
    UIWidget Lure_UIWidget = null!;
    UIWidget NookContainer_UIWidget = null!;
    UISprite FishingControlButton_UISprite = null!;
    UIWidget FishingLeaderBoardContainer_UIWidget = null!;
    UIWidget FishingRefreshContainer_UIWidget = null!;
    UIWidget FishingRulesContainer_UIWidget = null!;

    /// <summary>The ability points are shown together with the health, but slide over another edge.</summary>
    HUDElement apElement = null!;

    HUDElement toolElement = null!;

    /// <summary>
    /// Must run only once: Add appends without looking for an earlier entry, so a second call would
    /// register the widgets twice. The order of the calls is also the order within a group's list,
    /// by which GetElementAtIndex counts.
    /// </summary>
    void MakeElements()
    {
        // The predicate is asked again at each mask change, so the button of an empty slot stays
        // out until HasItem accepts its index. Each pass of the loop has its own variable, so the
        // lambdas don't share one button.
        foreach (var button in itemButtons)
            Add(HUDElementType.ItemButtons, HUDHideDirection.Left, button.main).showPredicate = () => HasItem(button.index);
        // The heal and combo buttons share one group, and their delays stagger them by one
        // ButtonDelay. The delay counts towards the transition, which lasts at least 0.35 s plus
        // twice ButtonDelay when both slide in.
        Add(HUDElementType.ComboContainer, HUDHideDirection.Down, healButton.CmpHealButton_UIWidget, SoundFXType.UISwipeQuick).showDelay = ButtonDelay;
        Add(HUDElementType.ComboContainer, HUDHideDirection.Down, comboAttackButton.CmpComboAttackButton_UISprite, SoundFXType.UISwipeQuick).showDelay =
            2 * ButtonDelay;
        foreach (var button in abilityButtons)
            Add(HUDElementType.AbilityButtons, HUDHideDirection.Down, button.main, SoundFXType.UISwipeQuick).showPredicate = () => HasAbility(button.index);
        // Comes after the item buttons in the list of their group: with three of them, the tool
        // has index 3.
        toolElement = Add(HUDElementType.ItemButtons, HUDHideDirection.Down, OffHand_UIWidget);
        Add(HUDElementType.SuperContainer, HUDHideDirection.Down, Special_UIWidget);
        Add(HUDElementType.CollectablesContainer, HUDHideDirection.Left, CollectableContainer_UIWidget);
        Add(HUDElementType.HpContainer, HUDHideDirection.Down, HealthContainer_UIWidget);
        apElement = Add(HUDElementType.HpContainer, HUDHideDirection.Right, APContainer_UIWidget);
        Add(HUDElementType.OutpostContainer, HUDHideDirection.Down, OutpostContainer_UIWidget);
        Add(HUDElementType.ContinueContainer, HUDHideDirection.Down, ContinueContainer_UIWidget);
        Add(HUDElementType.DungeonTimer, HUDHideDirection.Right, DungeonTimer_UIWidget);
        Add(HUDElementType.MainTopElements, HUDHideDirection.Left, DistAndLootContainer_UIWidget);
        Add(HUDElementType.MainTopElements, HUDHideDirection.Up, DistanceBarContainer_UIWidget);
        MakeMinigameElements();
    }

    /// <summary>
    /// The side belongs to the element and not to its type, so a single bit such as Archery can
    /// send its three widgets over three different edges.
    /// </summary>
    void MakeMinigameElements()
    {
        Add(HUDElementType.Archery, HUDHideDirection.Up, ArcheryContainer1_UIWidget);
        Add(HUDElementType.Archery, HUDHideDirection.Right, ArcheryContainer2_UIWidget);
        Add(HUDElementType.Archery, HUDHideDirection.Left, ArcheryContainer3_UIWidget);
        Add(HUDElementType.MinecartMadness, HUDHideDirection.Down, MinecartJumpMeter_UIWidget);
        Add(HUDElementType.MinecartMadness, HUDHideDirection.Up, MinecartContainer1_UIWidget);
        Add(HUDElementType.MinecartMadness, HUDHideDirection.Right, MinecartContainer2_UIWidget);
        Add(HUDElementType.MinecartMadness, HUDHideDirection.Left, MinecartHeartContainer_UIWidget);
        Add(HUDElementType.ChooseChest, HUDHideDirection.Up, ChooseChestRoundContainer_UIWidget);
        Add(HUDElementType.ChooseChest, HUDHideDirection.Right, ChooseChestBestContainer_UIWidget);
        Add(HUDElementType.ChooseChest, HUDHideDirection.Left, ChooseChestHeartContainer_UIWidget);
        // SlideAll returns the longest slide, not the sum: the rod arrives after 0.35 s, but the
        // transition of this group ends with the other two after 0.65 s.
        Add(HUDElementType.FishingRodControls, HUDHideDirection.Down, RodDurabilityContainer_UIWidget, speed: GUI_TRANSITION_IN_SPEEDSLOW);
        Add(HUDElementType.FishingRodControls, HUDHideDirection.Left, Rod_UIWidget);
        Add(HUDElementType.FishingRodControls, HUDHideDirection.Right, Lure_UIWidget, speed: GUI_TRANSITION_IN_SPEEDSLOW);
        Add(HUDElementType.FishingNookInfo, HUDHideDirection.Down, NookContainer_UIWidget, speed: GUI_TRANSITION_IN_SPEEDSLOW);
        Add(HUDElementType.FishingControl, HUDHideDirection.Up, FishingControlButton_UISprite, speed: GUI_TRANSITION_IN_SPEEDSLOW);
        Add(HUDElementType.FishingHUDButtons, HUDHideDirection.Up, FishingLeaderBoardContainer_UIWidget, speed: GUI_TRANSITION_IN_SPEEDSLOW);
        Add(HUDElementType.FishingHUDButtons, HUDHideDirection.Up, FishingRefreshContainer_UIWidget, speed: GUI_TRANSITION_IN_SPEEDSLOW);
        Add(HUDElementType.FishingHUDButtons, HUDHideDirection.Up, FishingRulesContainer_UIWidget, speed: GUI_TRANSITION_IN_SPEEDSLOW);
    }

    /// <summary>
    /// The new element counts as hidden, and both its positions are (0, 0) until RecordPlaces has
    /// run; a slide before that would take the widget to its parent's origin.
    /// </summary>
    HUDElement Add(HUDElementType type, HUDHideDirection side, UIWidget container, SoundFXType sound = SoundFXType.None, float speed = GUI_TRANSITION_IN_SPEED)
    {
        var element = new HUDElement(type, side, container, speed, UI.curves.hugeOverShoot, UI.curves.transOut, sound);
        HUDElement.AddHUDElementToLists(element, elementDic, totalElements);
        return element;
    }

    /// <summary>
    /// Records the positions from the template once, before anything has moved, and those of the buttons each time, since their grids move them.
    /// </summary>
    void RecordPlaces()
    {
        // Mirroring flips the sign on the axis of the hide direction: a widget at (30, 20) that
        // hides downwards waits at (30, -20). Repeating this while widgets are hidden would record
        // their hidden places as the visible ones, hence the flag.
        if (!_initializedHUDElements)
            HUDElement.UpdateAllPositions(totalElements, -1);
        _initializedHUDElements = true;
        // It has no grid that would put it back.
        toolElement.transform.LocalPosition = new Vector3(toolElement.showingPosition, 0);
        // The positions of apElement are read after this call, so that the place set here becomes
        // its visible one.
        PlaceApContainer();
        apElement.UpdatePositions();
        // A fixed distance replaces the mirrored place here: a button at (120, 0) that hides
        // downwards waits at (120, -44), whereas mirroring its 0 would not move it. The visible
        // place is read anew from the transform, so the buttons must stand where they are to be
        // seen.
        foreach (var type in (HUDElementType[])[HUDElementType.AbilityButtons, HUDElementType.ComboContainer, HUDElementType.ItemButtons])
            HUDElement.UpdatePositionsOfType(type, elementDic, HUD_BUTTON_SIZE);
    }
}
