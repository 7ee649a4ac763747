/*
 * Reads all it carries when it is constructed, so a reset time that changes afterwards in the
 * player's data does not reach it.
 */
namespace Emberway;

/// <summary>What a minigame gives, again and again or once.</summary>
public sealed class PopupPrizesRequest(MinigameDef def, MinigameData playerData) : UIRequest(UISubType.PopupPrizes, UIType.Popup)
{
    public MinigameDef minigameDef = def;
    /// <summary>
    /// Looked up by the definition's id; can be null.
    /// </summary>
    public MinigameInst? minigameInst = playerData.GetInst(def.id);
    public MinigamePrizeDef[] normalPrizes = def.prizes;
    public MinigamePrizeDef[] oneTimePrizes = def.oneTimePrizes;
    public int prizeResetTimestampUnix = playerData.prizeResetTimestampUnix;
}
