namespace Emberway;

/// <summary>The bar at the top of the hub.</summary>
public sealed partial class CmpTopInfo : OrvCmp
{
    public static CmpTopInfo? instance;

    public void Tick(float dt) { }

    public static void ShowOptionsClicked() => UI.ShowSubScreen(UISubType.SubScreenOptions);
}
