namespace Emberway;

/// <summary>What the hero has picked up in the run.</summary>
public sealed partial class GameStats
{
    /// <summary>In the order in which it came.</summary>
    public List<ILootDrop> collectedLoot = [];

    /// <summary>At stake since the hero fell.</summary>
    public List<ILootDrop> unsecuredLoot = [];

    /// <summary>What the results list as found; amounts of money and experience stand elsewhere.</summary>
    public List<ILootDrop> newLoot = [];

    public int numSecuredLoot;
    public int specialCurrencyEarned;

    public void AddLoot(ILootDrop drop) => collectedLoot.Add(drop);

    public void AddNewLoot(ILootDrop drop)
    {
        if (drop is not (CurrencyLoot or XpLoot))
            newLoot.Add(drop);
    }
}
