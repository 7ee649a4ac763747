namespace Emberway;

public sealed class LocalizedLink
{
    public bool usePlatform;
    public PlatformType platform;
    public string URL = "";
    public string English = "";
    public string French = "";
    public string Italian = "";
    public string German = "";
    public string Spanish = "";
    public string Chinese = "";
    public string Korean = "";
    public string Japanese = "";
}
