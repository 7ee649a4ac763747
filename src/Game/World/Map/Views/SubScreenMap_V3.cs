namespace Emberway;

/// <summary>An empty screen, since the map is a tab of the hub. Only developers can open it; Escape closes it.</summary>
public sealed class SubScreenMap_V3 : EmptyPage;
