namespace Emberway;

/// <summary>Asking for views.</summary>
public static partial class UI
{
    public static readonly Queue<UIRequest> ScreenRequests = [];
    public static readonly Queue<UIRequest> SubScreenRequests = [];
    public static readonly Queue<UIRequest> PopupRequests = [];

    /// <summary>Screens that must come whatever else waits: without them the player would be left in an empty run.</summary>
    static bool MustCome(UISubType subType) =>
        subType is UISubType.ScreenGame or UISubType.ScreenBattleOver or UISubType.ScreenDungeonComplete or UISubType.ScreenRaidComplete;

    /// <summary>Passed over while another screen is waited for, or when it already shows. The hub and the end of a run always come.</summary>
    public static void ShowScreen(UISubType subType)
    {
        if (MustCome(subType) ? IsComing(subType) : ScreenRequests.Count > 0 || IsScreenActive(subType))
            return;
        ScreenRequests.Enqueue(MakeRequest(subType, UIType.Screen));
    }

    /// <summary>The last screen asked for is this one, or it stands open and stays.</summary>
    static bool IsComing(UISubType subType) =>
        ScreenRequests.Count > 0 ? ScreenRequests.Last().subType == subType : IsScreenActive(subType) && activeScreen!.state is UIBase.State.Active or UIBase.State.TransIn;

    /// <summary>Passed over while another sub-screen is waited for.</summary>
    public static void ShowSubScreen(UISubType subType)
    {
        if (SubScreenRequests.Count == 0)
            SubScreenRequests.Enqueue(MakeRequest(subType, UIType.SubScreen));
    }

    public static void ShowPopup(UISubType subType) => PopupRequests.Enqueue(MakeRequest(subType, UIType.Popup));

    public static UIRequest MakeRequest(UISubType sub, UIType type) => new(sub, type);

    public static void ShowPreviousScreen()
    {
        if (previousScreen.Exists())
            ShowScreen(previousScreen.subType);
    }

    public static void CloseActiveSubscreenOrPopup()
    {
        activeSubscreen.OrNone()?.Close();
        activePopup.OrNone()?.Close();
    }
}
