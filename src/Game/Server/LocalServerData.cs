namespace Emberway;

/// <summary>What the service in the player's own house has to remember. It lies in the save.</summary>
public sealed class LocalServerData
{
    public List<MerchantStock> merchants = [];
    public RuzadoInstData trader = new();
    public List<MysteryChestInst> mysteryChests = [];
    public List<MailInstance> mails = [];
}
