namespace Emberway;

public enum eShowingAdType
{
    NONE = 0,
    REWARDED = 1,
    INTERSTITIAL = 2,
}
