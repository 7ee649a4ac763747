namespace Emberway;

/// <summary>The hub's shop tab, as far as others lead the player to a part of it.</summary>
public abstract class InnerScreenShop : UIInnerScreen
{
    public static InnerScreenShop? instance;

    /// <summary>Offers of the section that enlarges bags; none while there is no such section.</summary>
    public virtual int? ExpansionOffers => null;

    public abstract void ScrollToGoldSection();

    public abstract void ScrollToEnergySection();

    public abstract void ScrollToChests();

    public abstract void ScrollToItemsSection();

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
