namespace Emberway.Tests.Hub;

/// <summary>A shop that is open, and notes where it was told to scroll.</summary>
sealed class PlainShop : InnerScreenShop
{
    public readonly List<string> seen = [];

    public override void ScrollToGoldSection() => seen.Add("gold");

    public override void ScrollToEnergySection() => seen.Add("energy");

    public override void ScrollToChests() => seen.Add("chests");

    public override void ScrollToItemsSection() => seen.Add("items");
}
