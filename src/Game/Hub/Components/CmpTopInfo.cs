namespace Emberway;

/// <summary>The bar at the top of the hub.</summary>
public sealed partial class CmpTopInfo : OrvCmp
{
    public static CmpTopInfo? instance;

    // The signs beside the balances; what was won flies to them.
    public Transform Gold_T = null!;
    public Transform Gems_T = null!;
    public Transform Energy_T = null!;

    /// <summary>The hero shows something rare; balances wait.</summary>
    public static bool itemRetrieveInProcess;

    public void Tick(float dt) { }

    public static void ShowOptionsClicked()
    {
        if (CanShowStatusOrOptions())
            UI.ShowSubScreen(UISubType.SubScreenOptions);
    }
}
