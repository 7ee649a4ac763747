namespace Emberway;

public enum PlatformType
{
    Editor = 0,
    Android = 1,
    IOS = 2,
    Unknown = 3,
    Desktop = 4,
}
