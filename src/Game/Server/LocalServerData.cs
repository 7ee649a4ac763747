namespace Emberway;

/// <summary>What the service in the player's own house has to remember. It lies in the save.</summary>
public sealed class LocalServerData
{
    public List<MerchantStock> merchants = [];
    public RuzadoInstData trader = new();
    public List<MysteryChestInst> mysteryChests = [];
    public List<MailInstance> mails = [];

    /// <summary>Ids only grow.</summary>
    public long lastMailId;

    /// <summary>Letters that come once, however long they are kept.</summary>
    public List<int> sentMailDefIds = [];

    public List<ScoreRecord> scores = [];
}
