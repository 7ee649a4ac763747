namespace Emberway.Tests.Content.Rules;

/// <summary>Everything that a reward, an offer or a piece of loot promises exists and can be given.</summary>
public sealed class RewardsCanBeGiven : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        content
            .All<RewardDef>()
            .Where(entry => entry.Record.rewardType != RewardType.None && !Exists(entry.Record.rewardType, entry.Record.defId))
            .Select(entry => $"{entry.Place} gives {entry.Record.rewardType} {entry.Record.defId}, which does not exist")
            .Concat(
                content
                    .All<RewardDef>()
                    .Where(entry => entry.Record is { rewardType: RewardType.None, amount: not 0 })
                    .Select(entry => $"{entry.Place} gives {entry.Record.amount} of nothing")
            )
            .Concat(
                content
                    .All<Item>()
                    .Where(entry => entry.Record.useSpecificType && !Exists(entry.Record.specificType, entry.Record.specificId))
                    .Select(entry => $"{entry.Place} drops {entry.Record.specificType} {entry.Record.specificId}, which does not exist")
            )
            .Concat(
                content
                    .All<StoreItemDef>()
                    .Where(entry => !Exists(entry.Record.type, entry.Record.typeDefId))
                    .Select(entry => $"{entry.Place} sells {entry.Record.type} {entry.Record.typeDefId}, which does not exist")
            );

    static bool Exists(RewardType type, int id) =>
        type switch
        {
            RewardType.KeyItem => DefManager.GetKeyItemDef(id) is not null,
            RewardType.Item => DefManager.GetItemDef(id) is not null,
            RewardType.GearDefId => DefManager.GetGearDef(id) is not null,
            RewardType.Tool => DefManager.GetToolDef(id) is not null,
            RewardType.Chest => DefManager.GetChestDef(id) is not null,
            RewardType.Relic => id < 0 || DefManager.GetRelicDef(id) is not null,
            RewardType.Ability => DefManager.GetAbilityDef(id) is not null,
            _ => true,
        };

    static bool Exists(LootItemSpecificType type, int id) =>
        type switch
        {
            LootItemSpecificType.Tool => DefManager.GetToolDef(id) is not null,
            LootItemSpecificType.KeyItem => DefManager.GetKeyItemDef(id) is not null,
            LootItemSpecificType.Gear => DefManager.GetGearDef(id) is not null,
            LootItemSpecificType.Item => DefManager.GetItemDef(id) is not null,
            LootItemSpecificType.Relic => id < 0 || DefManager.GetRelicDef(id) is not null,
            _ => true,
        };

    static bool Exists(StoreItemType type, int id) =>
        type switch
        {
            StoreItemType.Item => DefManager.GetItemDef(id) is not null,
            StoreItemType.Tool => DefManager.GetToolDef(id) is not null,
            StoreItemType.KeyItem => DefManager.GetKeyItemDef(id) is not null,
            _ => true,
        };
}
