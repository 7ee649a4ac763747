namespace Emberway;

public sealed class SocialMediaData
{
    public SocialMediaPlatform platform;
    public bool followed;
}
