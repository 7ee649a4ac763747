namespace Emberway;

/// <summary>An empty place: the map is a tab of the hub. Developers open it, and Escape leaves it.</summary>
public sealed class SubScreenMap_V3 : EmptyPage;
