/*
 * Starts a new event day by refilling the earning cap, raising the rollover notice and paying
 * finished activities left uncollected.
 */
namespace Emberway;

public sealed partial class SpecialEventCompletion
{
    /// <summary>What was done yesterday and not collected is paid now.</summary>
    public void BeginDay()
    {
        earnableCurrency = dailyEarnCap;
        showDailyRolloverNotif = true;
        foreach (var activity in dailyActivities.Where(activity => activity.progress >= activity.required && !activity.collected))
        {
            // Marked so that the same reward isn't paid again; the payment leaves the refilled cap
            // untouched.
            activity.collected = true;
            currency += activity.rewardAmount;
            OrvMetrics.specialEvent.currencyEarnedChallenges.Add(activity.rewardAmount);
        }
    }
}
