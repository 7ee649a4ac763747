namespace Emberway.Tests.Content.Rules;

/// <summary>Nobody has to sell gear to make room. Chests need a few places too.</summary>
public sealed class BagsHoldAllGear : Rule
{
    const int Chests = 10;

    public override IEnumerable<string> Broken(WholeContent content)
    {
        var places = DefManager.globalPlayerDataFile.gearInventoryRows.Length * Game.SLOTS_PER_ROW;
        var pieces = DefManager.GetAllGearDefs().Count(def => def.enabled && def.subtype != GearSubtype.Hair);
        if (places < pieces + Chests)
            yield return $"gearInventoryRows in GlobalPlayerData.json hold {places} things, and there are {pieces} pieces of gear";
    }
}
