namespace Emberway;

/// <summary>The relics that the class has found. Each relic only affects that class.</summary>
public sealed partial class CharacterClassInst
{
    const int GoldPerSurplusTier = 1000;

    /// <summary>A duplicate upgrades the existing relic. When that is at its maximum, the duplicate's value is paid in gold.</summary>
    public void AddRelicInst(RelicInst inst, bool showNewThingPopup)
    {
        if (DefManager.GetRelicDef(inst.defId) is not { } def)
            return;
        if (relicInstances.TryAdd(inst.defId, inst))
        {
            inst.level = Math.Clamp(inst.level, 0, def.maxLevel);
            if (showNewThingPopup)
                Finish(inst, 0);
            return;
        }
        var owned = relicInstances[inst.defId];
        var gold = owned.level < def.maxLevel ? 0 : GoldPerSurplusTier * (def.tier + 1);
        owned.level = Math.Clamp(owned.level + inst.level, 0, def.maxLevel);
        PlayerManager.ModifyGold(gold, true);
        if (gold > 0)
            Finish(owned, gold);
        else
            PlayerManager.SavePlayerData(toCloud: false);
    }

    /// <summary>The reward is saved before it is shown.</summary>
    static void Finish(RelicInst relic, int gold)
    {
        PlayerManager.SavePlayerData(toCloud: false);
        PopupNewThing.Announce(relic, gold);
    }

    public bool IsNewRelic(int relicDefId) => !relicInstances.ContainsKey(relicDefId);

    public RelicInst? GetRelicInstance(int defId) => relicInstances.GetValueOrDefault(defId);

    public List<RelicInst> GetAllRelicInstances() => [.. relicInstances.Values];

    public bool HasNewRelics() => relicInstances.Values.Any(relic => relic.isNew);
}
