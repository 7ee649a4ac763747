namespace Emberway;

/// <summary>How a round of the chest game has gone.</summary>
public sealed class UIChooseChestRoundOverRequest() : UIRequest(UISubType.PopupChooseChestRoundOver, UIType.Popup)
{
    public int numUnopenedChests;
    public int numHearts;
    public int round;
    public int bonusPoints;
    public Action? closeCallback;
}
