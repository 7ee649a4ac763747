namespace Emberway;

public sealed class AdBonusData
{
    public int adsLeft;
    public int expiresUnixTimestamp;
    public bool regenerated;
}
