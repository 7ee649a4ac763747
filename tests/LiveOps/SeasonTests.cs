using Emberway.Engine;
using Emberway.Pilot;

namespace Emberway.Tests.LiveOperations;

/// <summary>A raid with a special event: its currency, its challenges and its shop.</summary>
public sealed class SeasonTests : IDisposable
{
    /// <summary>A start in a week with a special event.</summary>
    static readonly TimeSpan later = TimeSpan.FromDays(2);

    readonly Session session = new(2, later: later);

    public void Dispose() => session.Dispose();

    static SpecialEventCompletion Progress => SpecialEventCompletion.Instance!;

    [Fact]
    public void Season_currency_from_a_raid_can_be_collected_and_spent()
    {
        new Walker(session).GoHome();
        Guest.Become(CharacterClass.Mage, 35);
        var fair = new Fairgoer(session);
        Assert.All(fair.Climb(Skill.Good, 6), floor => Assert.Equal(RunEnd.Finished, floor.End));
        Assert.InRange(Progress.currency, 20, 1000);
        var earned = Progress.currency + Progress.dailyActivities.Where(challenge => challenge.IsFinished).Sum(challenge => challenge.rewardAmount);
        Assert.True(earned > Progress.currency);

        var potions = PlayerManager.NumHealthPotions;
        fair.Collect();
        Assert.All(Progress.dailyActivities, challenge => Assert.Equal(challenge.IsFinished, challenge.collected));
        Assert.Equal((potions + 1, earned - 40, 1), (PlayerManager.NumHealthPotions, Progress.currency, Progress.CollectedIndexCount(0)));
        Assert.Empty(session.Complaints);
    }

    [Fact]
    public void Each_season_tier_has_its_next_challenge_every_day()
    {
        static DailyActivityTier Tier(int count) =>
            new()
            {
                list =
                [
                    .. Enumerable
                        .Range(0, count)
                        .Select(i => new DailyActivity
                        {
                            type = ActivityType.BeatXAreas,
                            required = 1,
                            rewardAmount = i,
                        }),
                ],
            };
        var progress = new SpecialEventCompletion().Init(
            new SpecialEvent
            {
                tier1Activities = Tier(3),
                tier2Activities = Tier(2),
                tier3Activities = Tier(4),
            }
        );
        List<string> days = [];
        for (var day = 0; day < 5; day++)
        {
            days.Add(string.Join("", progress.dailyActivities.Select(challenge => challenge.rewardAmount)));
            progress.BeginDay();
        }
        Assert.Equal(["000", "111", "202", "013", "100"], days);
    }

    [Fact]
    public void Season_currency_from_common_kills_has_a_daily_cap_and_from_bosses_none()
    {
        session.Expect("The hub", () => Game.loadComplete);
        var progress = new SpecialEventCompletion().Init(new SpecialEvent { dailyEarnCap = 10 });
        progress.EarnCurrencyFromMonster(13, false, out var plain);
        progress.EarnCurrencyFromMonster(5, false, out var more);
        progress.EarnCurrencyFromMonster(65, true, out var boss);
        Assert.Equal((10, 0, 65, 75), (plain, more, boss, progress.currency));

        // Only three are in stock, even if the player can pay for more.
        var entry = new SE_Reward
        {
            cost = 5,
            stock = 3,
            reward = new() { rewardType = RewardType.HealthPotion, amount = 1 },
        };
        for (var i = 0; i < 4; i++)
            progress.PurchaseReward(entry, 7, new UISprite());
        Assert.Equal((3, 60, 8), (progress.CollectedIndexCount(7), progress.currency, progress.collectedCurrencyRewards.Count));
    }
}
