namespace Emberway;

/// <summary>
/// What the hub sells for the price in the definitions. Each purchase is checked, paid, handed over and saved in one go; whoever shows it
/// comes after that.
/// </summary>
public static partial class PlayerManager
{
    /// <summary>None when the piece is owned already, above the class's level or too dear.</summary>
    public static GearInstance? BuyGear(GearDef def)
    {
        if (!def.enabled || GetGearById(def.id) is not null || PlayerLevel < def.requiredLevel || Gold < def.goldCost)
            return null;
        var bought = DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel);
        bought.createdAtUnixTime = ServerManager.CurrentUnixTime;
        ModifyGold(-def.goldCost, false);
        AddGearInstance(bought);
        var sinks = OrvMetrics.tapsAndSinks;
        var sink = def.type switch
        {
            GearType.Weapon => sinks.goldSinkWeapon,
            GearType.Armor => sinks.goldSinkArmor,
            GearType.Helmet => sinks.goldSinkHeadgear,
            _ => sinks.goldSinkAccessory,
        };
        sink.Add(def.goldCost);
        SavePlayerData(false);
        return bought;
    }

    public static int RandomRelicsCost => DefManager.iapShopData.randomRelicCount * DefManager.iapShopData.randomRelicGemCost;

    /// <summary>Whether some relic in the draw can still give the class anything.</summary>
    public static bool CanBuyRandomRelics => RelicDraw().Count > 0;

    /// <summary>The relics in the order in which their chests open, each with whether it was new. Empty when nothing was bought.</summary>
    public static List<(Relic Relic, bool WasNew)> BuyRandomRelics()
    {
        var found = new List<(Relic, bool)>();
        if (CurrentClassInst is not { } current || !CanBuyRandomRelics || Gems < RandomRelicsCost)
            return found;
        ModifyGems(-RandomRelicsCost);
        OrvMetrics.tapsAndSinks.gemSinkRelicChest.Add(RandomRelicsCost);
        for (var left = DefManager.iapShopData.randomRelicCount; left > 0 && RelicDraw() is { Count: > 0 } draw; left--)
        {
            var relic = DefManager.GetRelicDef(draw[Utils.Array.Weights([.. draw.Select(entry => entry.itemWeight)])].specificId)!;
            var isNew = current.IsNewRelic(relic.id);
            current.AddRelicInst(new RelicInst { defId = relic.id, level = 1, isNew = isNew }, false);
            found.Add((relic, isNew));
        }
        SavePlayerData(false);
        return found;
    }

    /// <summary>Relics that can't grow any more have left the draw.</summary>
    static List<Item> RelicDraw() => Game.lootTableData.GetTableOfName("PurchaseRandomRelic")?.items.FindAll(entry =>
        entry is { specificType: LootItemSpecificType.Relic, itemWeight: > 0 } && DefManager.GetRelicDef(entry.specificId) is { } relic
        && !(CurrentClassInst?.GetRelicInstance(relic.id)?.level >= relic.maxLevel)) ?? [];
}
