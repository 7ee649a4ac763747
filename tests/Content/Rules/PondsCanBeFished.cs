namespace Emberway.Tests.Content.Rules;

/// <summary>Each pond has water and a name, is reached by a boat from the outpost to which the hero returns, and has room for its fish.</summary>
public sealed class PondsCanBeFished : Rule
{
    static float GapToWater(MapNodeDef node)
    {
        var stand = node.allComponents.OfType<PlayerControlNC>().First(control => control.controlTypes.Contains(PlayerControlNC.PlayerControlType.GoFishing));
        var water = node.fishingSpots[0];
        return water.localPosition.Y + water.offset.Y - water.bounds.Y / 2 - stand.localPosition.Y;
    }

    public override IEnumerable<string> Broken(WholeContent content)
    {
        var (file, map) = (DefManager.fishingDefFile, Game.Def.AdventureMap);
        foreach (var (place, nook) in content.All<FishNookDef>())
        {
            if (map.GetMapNode(nook.nookNodeId) is not { nodeType: MapNodeType_NOT_USED.FishingNook, fishingSpots.Count: 1 } node || node.areaId != nook.areaId)
                yield return $"{place} has no water: area {nook.areaId} has no node {nook.nookNodeId} with a FishingNook";
            else if (GapToWater(node) >= Game.Def.fishingBehavior.reelDistanceMinimum)
                yield return $"{place}: an empty line can't be reeled in, since the water ends too far from where he stands";
            if (
                map.GetMapNode(nook.exitNodeId) is not { } outpost
                || !outpost
                    .allComponents.OfType<ClickWarpNC>()
                    .Any(door => door.clickWarpDef is { warpType: ClickWarpType.Fishing } way && way.defId == nook.id)
            )
                yield return $"{place} can't be found: node {nook.exitNodeId}, where he comes back to, has no boat to it";
            if (!content.Texts.Contains($"fishing_nook_name_{nook.id}"))
                yield return $"{place} has no name";
            if (nook.maxPopulation < 1 || !Array.Exists(nook.fishWeights, entry => entry.weight > 0))
                yield return $"{place} stays empty";
        }
        foreach (var (place, fish) in content.All<FishDef>())
        {
            if (!Array.Exists(file.nooks, nook => Array.Exists(nook.fishWeights, entry => entry.fishId == fish.id && entry.weight > 0)))
                yield return $"{place} lives nowhere";
            if (fish is not { hp: > 0, strength: > 0, weightLow: > 0, lengthLow: > 0 } || fish.weightHigh < fish.weightLow || fish.lengthHigh < fish.lengthLow)
                yield return $"{place} has no strength, or no size";
        }
        foreach (var (worse, better) in file.rodUpgrades.Zip(file.rodUpgrades.Skip(1)))
        {
            if (better.tensionRating <= worse.tensionRating || better.durability <= worse.durability)
                yield return $"the rod {better.unlockKeyItem} isn't better than {worse.unlockKeyItem}";
        }
        if (file.rodUpgrades is not [{ unlockKeyItem: KeyItemTypes.WoodenRod, durability: var casts }, ..] || casts < Game.Def.fishingBehavior.castDamage)
            yield return "the first rod has to be the wooden one, and to bear a cast";
    }
}
