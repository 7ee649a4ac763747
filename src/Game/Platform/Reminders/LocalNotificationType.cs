namespace Emberway;

public enum LocalNotificationType
{
    ComeBack24H = 0,
    ComeBack72H = 1,
    FullEnergy = 2,
    DailyRewardsReset = 3,
    FreeItemsRefreshed = 4,
    FreeItemToGetReminder = 5,
    UpcomingRaidIsActive = 6,
    EventCurrencyReadyToCollect = 7,
    EventTimeRunningOut = 8,
    EventLastChanceTimeRunningOut = 9,
    Count = 10,
    TEST_NOTIF = 11,
}
