namespace Emberway;

/// <summary>Shows the prizes of a minigame: those that can be won again, and those that can be won once.</summary>
public sealed class PopupPrizesRequest(MinigameDef def, MinigameData playerData) : UIRequest(UISubType.PopupPrizes, UIType.Popup)
{
    public MinigameDef minigameDef = def;
    public MinigameInst? minigameInst = playerData.GetInst(def.id);
    public MinigamePrizeDef[] normalPrizes = def.prizes;
    public MinigamePrizeDef[] oneTimePrizes = def.oneTimePrizes;
    public int prizeResetTimestampUnix = playerData.PrizesReturnAt;
}
