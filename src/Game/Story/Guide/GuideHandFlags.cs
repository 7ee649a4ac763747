namespace Emberway;

[Flags]
public enum GuideHandFlags
{
    None = 0,

    /// <summary>The pointer over the place is enough.</summary>
    EndOnHover = 1,

    /// <summary>It sets out from the middle of the picture, not from where it was last.</summary>
    FromCenter = 2,

    /// <summary>The picture stays bright, and everything can be touched.</summary>
    HideShield = 4,
}
