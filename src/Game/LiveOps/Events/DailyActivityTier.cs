/*
 * Groups the daily activities of one tier under one icon.
 */
namespace Emberway;

public sealed class DailyActivityTier
{
    public string iconName = "IAP/iap_spring_1";
    public List<DailyActivity> list = [];
}
