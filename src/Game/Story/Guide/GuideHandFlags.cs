namespace Emberway;

[Flags]
public enum GuideHandFlags
{
    None = 0,

    /// <summary>The pointer over the place is enough.</summary>
    EndOnHover = 1,

    /// <summary>It sets out from the middle of the screen, not from where it was last.</summary>
    FromCenter = 2,

    /// <summary>The screen stays bright, and everything can be touched.</summary>
    HideShield = 4,
}
