using Emberway.Tests.Run;

namespace Emberway.Tests.Items;

/// <summary>A gift is granted and saved before it is shown.</summary>
public sealed class RewardTests
{
    static readonly Dictionary<RewardType, (int DefId, int Amount, Func<int> Owned, int More)> kinds = new()
    {
        [RewardType.Gold] = (0, 30, () => PlayerManager.Gold, 30),
        [RewardType.Gems] = (0, 4, () => PlayerManager.Gems, 4),
        [RewardType.Energy] = (0, 3, () => PlayerManager.Energy, 3),
        [RewardType.XP] = (0, 5, () => (int)PlayerManager.CurrentClassInst!.currentXp, 5),
        [RewardType.SkillPoints] = (0, 2, () => PlayerManager.CurrentClassInst!.skillPoints, 2),
        [RewardType.HealthPotion] = (0, 1, () => PlayerManager.NumHealthPotions, 1),
        [RewardType.Item] = (2, 3, () => PlayerManager.GetItemInstance(2)?.count ?? 0, 3),
        [RewardType.RandomItem] = (0, 2, () => PlayerManager.GetAllItemInstances().Sum(item => item.count), 2),
        [RewardType.KeyItem] = ((int)KeyItemTypes.SmallPouch, 1, () => PlayerManager.keyItems.keyItemDic.Count, 1),
        [RewardType.Tool] = (ToolDef.BOOMERANG_ID, 1, () => PlayerManager.GetAllTools().Count, 1),
        [RewardType.Relic] = (3, 1, () => PlayerManager.CurrentClassInst!.relics.Length, 1),
        [RewardType.Chest] = (2, 1, PlayerManager.GetChestCount, 1),
        [RewardType.GearDefId] = (5, 1, PlayerManager.GetGearCount, 1),
        [RewardType.RareGear] = (0, 1, PlayerManager.GetGearCount, 1),
    };

    public static TheoryData<RewardType> Kinds => [.. kinds.Keys];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Every_kind_of_reward_is_given_and_saved(RewardType type)
    {
        using var first = new TestGame();
        PlatformManager.saveData!.finishedTutorial = true;
        var (defId, amount, owned, more) = kinds[type];
        var before = owned();
        Game.GivePlayerRewards(
            new RewardDef
            {
                rewardType = type,
                defId = defId,
                amount = amount,
            },
            allowGoldOverCap: true,
            showNewThingPopup: false,
            addToSpecialEventCurrencyProgress: false
        );
        Assert.Equal(before + more, owned());
        first.Kill();

        using var next = new TestGame(first.Folder);
        Assert.Equal(before + more, owned());
    }

    [Fact]
    public void Reward_data_is_granted_once_including_its_chests()
    {
        using var game = new TestGame();
        var before = PlayerManager.Gold;
        var heap = new RewardData
        {
            valid = true,
            gold = 10,
            items = [new ItemInst { itemDefId = 2, count = 2 }],
            chestRewardInsts = [new ChestRewardInst { rewardData = new RewardData { gold = 5 } }],
        };

        heap.Grant();
        heap.Grant();
        heap.items[0].count = 99;

        Assert.Equal((before + 15, 2), (PlayerManager.Gold, PlayerManager.GetItemInstance(2)!.count));
    }
}
