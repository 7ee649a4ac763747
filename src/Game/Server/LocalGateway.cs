namespace Emberway;

/// <summary>
/// The game server in the player's own house. It decides from the definitions, changes his profile and saves it before it answers.
/// Each subject has its part of this class.
/// </summary>
public sealed partial class LocalGateway : IGateway
{
    public BaseServerResponse? Answer(BaseServerRequest request) => request switch
    {
        CheckForRandomRarityItemDropRequest drop => Drop(drop),
        CheckForGearDropRequest drop => Drop(drop),
        CheckForChestDropRequest drop => Drop(drop),
        PurchaseGearInventoryRowRequest row => Buy(row),
        UnlockChestRequest unlock => Unlock(unlock),
        SpeedUpUnlockingChestRequest speedUp => SpeedUp(speedUp),
        OpenChestRequest open => Open(open),
        _ => null,
    };
}
