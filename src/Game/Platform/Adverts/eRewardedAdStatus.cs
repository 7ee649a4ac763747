namespace Emberway;

/// <summary>What has come of the last advert that was watched for a reward, until it has been told.</summary>
public enum eRewardedAdStatus
{
    None = 0,
    Success = 1,
    Failed = 2,
}
