namespace Emberway;

/// <summary>Which groups of the HUD show. Everybody asks for a mask; the groups slide by themselves.</summary>
public sealed partial class ScreenHUD
{
    /// <summary>The order in which a change goes through the groups.</summary>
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

    /// <summary>Must come, and waits for the change that is under way. The last one wins.</summary>
    HUDElementType? waitingMask;

    /// <summary>What the change that is under way leads to.</summary>
    HUDElementType comingMask;

    /// <summary>The mask that was carried out last.</summary>
    public static HUDElementType currentMask;

    /// <summary>A change of the mask is under way.</summary>
    public bool inScreenTransition;

    /// <summary>Passed over while another change is under way.</summary>
    public Routine? ShowElementBits(HUDElementType typeMask)
    {
        if (inScreenTransition || !Object.ActiveInTree)
            return null;
        inScreenTransition = true;
        return change = Routines.Start(ShowElementBitsCR(typeMask), Object);
    }

    /// <summary>For groups without which the player would stand before an empty screen: they wait their turn.</summary>
    public void InsistOnElementBits(HUDElementType typeMask)
    {
        if (inScreenTransition)
            waitingMask = typeMask;
        else
            ShowElementBits(typeMask);
    }

    /// <summary>A slot has just been filled: its button joins those that are shown, or that are about to be.</summary>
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

    /// <summary>Gives the seconds until all have arrived.</summary>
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

    /// <summary>The elements for the run's present place. A place with buttons of its own keeps them until the hero leaves it.</summary>
    public static void ShowRun(bool insist)
    {
        if (instance.OrNone() is not { } hud || hud._player.OnSpecialNode)
            return;
        if (insist)
            hud.InsistOnElementBits(RunMask);
        else
            hud.ShowElementBits(RunMask);
    }

    void HideAllElements()
    {
        change?.Stop();
        (inScreenTransition, waitingMask) = (false, null);
        HUDElement.InstantHideAll(totalElements);
    }

    /// <summary>What stands in the way of a scene goes aside for it.</summary>
    public void InitiateScreenTransition(HUDScreenTransitions transition)
    {
        // The super form may begin or end while the hero rests. Without the buttons of that place the run couldn't go on.
        // And once a boss has fallen, nothing stands before its last show.
        if (
            transition is HUDScreenTransitions.SuperActive or HUDScreenTransitions.SuperEnd
            && (_player.OnSpecialNode || Game.currentBoss.OrNone() is { died: true })
        )
            return;
        if (MaskOf(transition) is { } mask)
            InsistOnElementBits(mask);
    }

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

    static HUDElementType RunMask =>
        Game.InTutorial ? TUTORIAL_MASK
        : IsTimed ? MAIN_SHOW_MASK | HUDElementType.DungeonTimer
        : MAIN_SHOW_MASK;

    /// <summary>A dungeon and a rush are played against the clock.</summary>
    static bool IsTimed => Map.currentArea?.areaType is MapAreaType.Dungeon or MapAreaType.Rush;

    public void OnAreaSplitArrival() => InitiateScreenTransition(HUDScreenTransitions.AreaSplitEnter);

    public void OnAreaSplitLeave() => InitiateScreenTransition(HUDScreenTransitions.AreaSplitExit);

    public void OnWarpZoneArrival() => InitiateScreenTransition(HUDScreenTransitions.WarpZoneEnter);

    public void OnWarpZoneLeave() => InitiateScreenTransition(HUDScreenTransitions.WarpZoneExit);
}
