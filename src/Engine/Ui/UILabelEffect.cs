namespace Emberway.Engine;

public enum UILabelEffect
{
    None,
    Shadow,

    /// <summary>To the four sides.</summary>
    Outline,

    /// <summary>To the sides and corners.</summary>
    Outline8,
}
