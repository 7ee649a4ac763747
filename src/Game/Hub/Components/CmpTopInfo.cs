namespace Emberway;

/// <summary>The bar at the top of the hub.</summary>
public sealed partial class CmpTopInfo : OrvCmp
{
    public static CmpTopInfo? instance;

    /// <summary>The hero shows something rare; balances wait.</summary>
    public static bool itemRetrieveInProcess;

    public void Tick(float dt) { }

    public static void ShowOptionsClicked() => UI.ShowSubScreen(UISubType.SubScreenOptions);
}
