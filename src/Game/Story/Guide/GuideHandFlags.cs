namespace Emberway;

[Flags]
public enum GuideHandFlags
{
    None = 0,

    /// <summary>The step ends as soon as the pointer is over the target.</summary>
    EndOnHover = 1,

    /// <summary>The hand starts at the middle of the screen instead of its last position.</summary>
    FromCenter = 2,

    /// <summary>Doesn't darken the screen or block touches outside the target.</summary>
    HideShield = 4,
}
