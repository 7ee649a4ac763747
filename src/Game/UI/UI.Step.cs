namespace Emberway;

/// <summary>What the screen manager does in a step: opens at most one view, then ticks the open ones.</summary>
public static partial class UI
{
    public static UIBase? activeScreen;
    public static UIBase? activeSubscreen;
    public static UIBase? activePopup;

    /// <summary>The request of the last popup that was opened.</summary>
    static UIRequest? shownPopup;

    /// <summary>The screen that was open when the last screen was requested.</summary>
    public static UIBase? previousScreen;

    /// <summary>Whether objects of the world react to taps.</summary>
    public static bool sceneStuffCanBeClicked = true;

    // Cached values that are read many times a step.
    public static bool hasActiveScreen;
    public static bool hasActiveSubScreen;
    public static bool hasActivePopup;
    public static bool activePopupOrSubscreen;

    public static bool isShowingDebug;

    public static void Tick(float dt)
    {
        if (isShowingDebug)
            GetScreen(UISubType.ScreenDebug)!.Tick(dt);
        guideHand?.Tick();
        OpenNext();
        hasActiveScreen = activeScreen.Exists();
        hasActiveSubScreen = activeSubscreen.Exists();
        hasActivePopup = activePopup.Exists();
        activePopupOrSubscreen = hasActiveSubScreen || hasActivePopup || isShowingDebug;
        if (hasActiveScreen && StillActive(ref activeScreen))
        {
            activeScreen!.Tick(dt);
            activeScreen.SetFocus(!activePopupOrSubscreen);
            sceneStuffCanBeClicked = activeScreen.SceneCanBeClicked() && !activePopupOrSubscreen;
        }
        if (hasActiveSubScreen && StillActive(ref activeSubscreen))
        {
            activeSubscreen!.Tick(dt);
            activeSubscreen.SetFocus(!hasActivePopup);
        }
        if (hasActivePopup && StillActive(ref activePopup))
        {
            activePopup!.Tick(dt);
            activePopup.SetFocus(true);
        }
        labelOverlay?.Tick(dt);
        EndHiddenAnimations();
        TickTapFX();
    }

    /// <summary>Order: popups, then sub-screens, then screens. Checking whether a view can open may start closing the view in its place.</summary>
    static void OpenNext()
    {
        if (Next(PopupRequests) && CanShowPopup())
            HandleUIExecution(PopupRequests.Dequeue());
        else if (Next(SubScreenRequests) && CanShowSubScreen())
            HandleUIExecution(SubScreenRequests.Dequeue());
        else if (Next(ScreenRequests) && CanShowScreen())
            HandleUIExecution(ScreenRequests.Dequeue());
    }

    /// <summary>True when a request is waiting. Requests for views that don't exist are dropped here, before they close another view.</summary>
    static bool Next(Queue<UIRequest> requests)
    {
        while (requests.TryPeek(out var request))
        {
            if (FindTemplate(request.type, request.subType) is not null)
                return true;
            requests.Dequeue();
        }
        return false;
    }

    /// <summary>An open popup is never closed for another one: popups wait their turn.</summary>
    static bool CanShowPopup() => !activePopup.Exists();

    static bool CanShowSubScreen() => GenericStateCheck(activeSubscreen);

    static bool CanShowScreen()
    {
        previousScreen = activeScreen;
        return GenericStateCheck(activeScreen);
    }

    static bool GenericStateCheck(UIBase? view)
    {
        if (!view.Exists())
            return true;
        if (view.state == UIBase.State.Active)
            view.Close();
        if (view.state != UIBase.State.NotActive)
            return false;
        view.Object.SetActive(false);
        return true;
    }

    /// <summary>Clears the slot when its view has closed.</summary>
    static bool StillActive(ref UIBase? slot)
    {
        if (slot!.state != UIBase.State.NotActive)
            return true;
        slot.hasFocus = false;
        slot.Object.SetActive(false);
        slot = null;
        return false;
    }

    /// <summary>Called when a view has closed: the HUD takes taps again from the step on in which the run continues.</summary>
    internal static void HandBackTaps(UIBase closed)
    {
        if (!IsInHud() || Game.IsPaused())
            return;
        if (closed == activePopup)
            StillActive(ref activePopup);
        else if (closed == activeSubscreen)
            StillActive(ref activeSubscreen);
        else
            return;
        activeScreen!.SetFocus(!activeSubscreen.Exists() && !activePopup.Exists() && !isShowingDebug);
    }

    static void HandleUIExecution(UIRequest request)
    {
        var view = GetView(request.type, request.subType)!;
        var order = 0;
        switch (request.type)
        {
            case UIType.Screen:
                HandOverEvents(view);
                activeScreen = view;
                order = currentSettings!.screenSortOrder;
                break;
            case UIType.SubScreen:
                activeSubscreen = view;
                order = currentSettings!.subScreenSortOrder;
                break;
            case UIType.Popup:
                (activePopup, shownPopup) = (view, request);
                order = currentSettings!.popupSortOrder;
                break;
        }
        view.Object.SetActive(true);
        view.SetContent(request);
        view.Init();
        view.Open();
        view.panel.SortingOrder = order;
        view.SetAlternateSortOrder();
        view.SetTopAndBottomAnchors();
        DismissInfo();
    }

    /// <summary>Closes the info bubble. Returns false when there was none.</summary>
    internal static bool DismissInfo()
    {
        if (labelOverlay?.cmpInfoThing is not { isActive: true } bubble)
            return false;
        bubble.Clicked();
        return true;
    }
}
