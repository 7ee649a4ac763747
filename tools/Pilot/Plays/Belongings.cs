namespace Emberway.Pilot;

/// <summary>Everything that the player has won or paid for, as one line of text.</summary>
public static class Belongings
{
    /// <summary>Includes what the hero carries in a run.</summary>
    public static string Now()
    {
        var carried = Game.state is GameState.Idle ? [] : Game.currentStats?.collectedLoot ?? [];
        return string.Join(
            "; ",
            $"gold {PlayerManager.Gold}, gems {PlayerManager.Gems}, potions {PlayerManager.NumHealthPotions}, stars {PlayerManager.Stars}",
            List("heroes", PlayerManager.AllClassInstances().Select(Describe)),
            List("items", PlayerManager.GetAllItemInstances().Where(item => item.count > 0).Select(item => $"{item.itemDefId}x{item.count}")),
            List(
                "gear",
                PlayerManager
                    .GetAllGear()
                    .Concat(carried.OfType<GearInstance>())
                    .DistinctBy(gear => gear.gearDefId)
                    .Select(gear => $"{gear.gearDefId}:{gear.rarity}+{gear.upgradeLevel}")
            ),
            List("chests", PlayerManager.GetAllChests().Union(carried.OfType<ChestInst>()).Select(chest => $"{chest.defId}")),
            List("tools", PlayerManager.GetAllTools().Select(tool => $"{tool.toolDefId}")),
            $"rod {FishingManager.anglerData.rodDurability:0.##}",
            List("ponds", FishingManager.anglerData.nookInstances.Select(nook => $"{nook.id}: {nook.existingFish.Count} fish, best {nook.score}"))
        );
    }

    static string Describe(CharacterClassInst hero) =>
        $"{hero.classDefId} {hero.level} ({hero.currentXp:0.##} xp, {hero.skillPoints} + {hero.GetAllSkillPoints()} points, "
        + $"{List("abilities", hero.GetAllAbilityInstances().Select(ability => $"{ability.abilityDefId}:{ability.level}"))}, "
        + $"{List("relics", hero.GetAllRelicInstances().Select(relic => $"{relic.defId}:{relic.level}"))})";

    static string List(string kind, IEnumerable<string> things) => $"{kind} [{string.Join(" ", things.Order(StringComparer.Ordinal))}]";
}
