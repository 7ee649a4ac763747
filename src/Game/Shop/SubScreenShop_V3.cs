namespace Emberway;

/// <summary>An empty screen, since the shop is a tab of the hub. Only developers can open it; Escape closes it.</summary>
public sealed class SubScreenShop_V3 : EmptyPage;
