namespace Emberway;

/// <summary>The result of the latest rewarded advert, until it has been reported to the caller.</summary>
public enum eRewardedAdStatus
{
    None = 0,
    Success = 1,
    Failed = 2,
}
