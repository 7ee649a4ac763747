namespace Emberway;

public enum SocialMediaPlatform
{
    Facebook = 0,
    Twitter = 1,
}
