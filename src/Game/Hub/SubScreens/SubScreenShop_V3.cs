namespace Emberway;

/// <summary>An empty place: the shop is a tab of the hub. Developers open it, and Escape leaves it.</summary>
public sealed class SubScreenShop_V3 : EmptyPage;
