namespace Emberway;

/// <summary>A link that can be meant for one platform only.</summary>
public sealed class LocalizedLink : OrvLink
{
    public bool usePlatform;
    public PlatformType platform;
}
