namespace Emberway;

/// <summary>The results of a round in the chest minigame.</summary>
public sealed class UIChooseChestRoundOverRequest() : UIRequest(UISubType.PopupChooseChestRoundOver, UIType.Popup)
{
    public int numUnopenedChests;
    public int numHearts;
    public int round;
    public int bonusPoints;
    public Action? closeCallback;
}
