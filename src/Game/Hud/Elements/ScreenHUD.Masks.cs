namespace Emberway;

/// <summary>Showing and hiding groups of the HUD. Callers request a mask, and the groups slide in or out.</summary>
public sealed partial class ScreenHUD
{
    /// <summary>The order in which the groups are shown or hidden.</summary>
    static readonly HUDElementType[] totalHUDElementTypes =
    [
        HUDElementType.ComboContainer,
        HUDElementType.AbilityButtons,
        HUDElementType.ItemButtons,
        HUDElementType.HpContainer,
        HUDElementType.SuperContainer,
        HUDElementType.HealContainer,
        HUDElementType.ContinueContainer,
        HUDElementType.OutpostContainer,
        HUDElementType.MainTopElements,
        HUDElementType.MainTimeContainer,
        HUDElementType.Archery,
        HUDElementType.ChooseChest,
        HUDElementType.FishingRodControls,
        HUDElementType.MinecartMadness,
        HUDElementType.FishingNookInfo,
        HUDElementType.FishingControl,
        HUDElementType.DungeonTimer,
        HUDElementType.FishingHUDButtons,
        HUDElementType.ChestDistanceBarContainer,
        HUDElementType.CollectablesContainer,
    ];

    readonly List<HUDElement> totalElements = [];
    readonly Dictionary<HUDElementType, List<HUDElement>> elementDic = [];
    bool _initializedHUDElements;
    Routine? change;

    /// <summary>A required mask that waits for the end of the current transition. The latest one replaces the others.</summary>
    HUDElementType? waitingMask;

    /// <summary>The target mask of the current transition.</summary>
    HUDElementType comingMask;

    /// <summary>The mask of the last completed transition.</summary>
    public static HUDElementType currentMask;

    /// <summary>True while groups are being shown or hidden.</summary>
    public bool inScreenTransition;

    /// <summary>Ignored during another transition.</summary>
    public Routine? ShowElementBits(HUDElementType typeMask)
    {
        if (inScreenTransition || !Object.ActiveInTree)
            return null;
        inScreenTransition = true;
        return change = Routines.Start(ShowElementBitsCR(typeMask), Object);
    }

    /// <summary>For groups that the player needs to continue: during another transition the request waits instead of being ignored.</summary>
    public void InsistOnElementBits(HUDElementType typeMask)
    {
        if (inScreenTransition)
            waitingMask = typeMask;
        else
            ShowElementBits(typeMask);
    }

    /// <summary>Called when a slot was filled: its button appears together with the current or the coming groups.</summary>
    public void ShowNewButtons()
    {
        if (inScreenTransition)
            waitingMask ??= comingMask;
        else
            ShowElementBits(currentMask);
    }

    public IEnumerator ShowElementBitsCR(HUDElementType typeMask)
    {
        while (true)
        {
            comingMask = typeMask;
            yield return Wait.Seconds(SlideAll(typeMask));
            currentMask = typeMask;
            if (waitingMask is not { } next)
                break;
            (typeMask, waitingMask) = (next, null);
        }
        inScreenTransition = false;
    }

    /// <summary>Returns the seconds until all elements have arrived.</summary>
    float SlideAll(HUDElementType typeMask)
    {
        var time = 0f;
        foreach (var type in totalHUDElementTypes)
        {
            if (!elementDic.TryGetValue(type, out var elements))
                continue;
            var changed = false;
            foreach (var element in elements)
                changed |= element.Slide(element.IsWanted(typeMask), Object, ref time);
            if (changed)
                Audio.PlaySound(SoundFXType.UISwipeQuick);
        }
        return time;
    }

    /// <summary>
    /// Shows the elements for the current state of the run. At special places the buttons of that place stay until the hero leaves.
    /// </summary>
    public static void ShowRun(bool insist)
    {
        if (instance.OrNone() is not { } hud || hud._player.OnSpecialNode || InMinigameArea)
            return;
        if (insist)
            hud.InsistOnElementBits(RunMask);
        else
            hud.ShowElementBits(RunMask);
    }

    public void HideAllElements()
    {
        change?.Stop();
        (inScreenTransition, waitingMask) = (false, null);
        HUDElement.InstantHideAll(totalElements);
    }

    /// <summary>Changes the visible groups for the moment in the run.</summary>
    public void InitiateScreenTransition(HUDScreenTransitions transition)
    {
        // The super form may begin or end while the hero rests. Without the buttons of that place the run couldn't go on.
        // And once a boss has fallen, nothing stands before its last show.
        if (
            transition is HUDScreenTransitions.SuperActive or HUDScreenTransitions.SuperEnd
            && (_player.OnSpecialNode || Game.currentBoss.OrNone() is { died: true })
        )
            return;
        if (MaskOf(transition) is { } mask && (mask == SHOW_NOTHING || !InMinigameArea))
            InsistOnElementBits(mask);
    }

    /// <summary>A minigame shows its own groups, and nothing of the road.</summary>
    static bool InMinigameArea => Map.currentArea?.areaType == MapAreaType.Minigame;

    static HUDElementType? MaskOf(HUDScreenTransitions transition) =>
        transition switch
        {
            HUDScreenTransitions.OutpostExit or HUDScreenTransitions.AreaSplitExit or HUDScreenTransitions.WarpZoneExit when Game.player.IsSuperActive() =>
                MaskOf(HUDScreenTransitions.SuperActive),
            HUDScreenTransitions.LevelBegin
            or HUDScreenTransitions.SuperEnd
            or HUDScreenTransitions.OutpostExit
            or HUDScreenTransitions.AreaSplitExit
            or HUDScreenTransitions.WarpZoneExit => RunMask,
            HUDScreenTransitions.LevelEnd or HUDScreenTransitions.OutpostEnter or HUDScreenTransitions.AreaSplitEnter or HUDScreenTransitions.WarpZoneEnter =>
                SHOW_NOTHING,
            HUDScreenTransitions.SuperActive => PlayerManager.CurrentClassInst?.classDefId == CharacterClass.Mage
                ? SUPER_ACTIVE_MAGE_SHOW_MASK
                : SUPER_ACTIVE_SHOW_MASK,
            _ => null,
        };

    /// <summary>Only a dungeon that was entered from the road has another time than the run.</summary>
    static HUDElementType RunMask =>
        Game.InTutorial ? TUTORIAL_MASK
        : Map.OnDetour && Map.currentArea?.areaType == MapAreaType.Dungeon ? MAIN_SHOW_MASK | HUDElementType.DungeonTimer
        : MAIN_SHOW_MASK;

    public void OnAreaSplitArrival() => InitiateScreenTransition(HUDScreenTransitions.AreaSplitEnter);

    public void OnAreaSplitLeave() => InitiateScreenTransition(HUDScreenTransitions.AreaSplitExit);

    public void OnWarpZoneArrival() => InitiateScreenTransition(HUDScreenTransitions.WarpZoneEnter);

    public void OnWarpZoneLeave() => InitiateScreenTransition(HUDScreenTransitions.WarpZoneExit);
}
