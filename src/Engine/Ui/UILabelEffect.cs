namespace Emberway.Engine;

public enum UILabelEffect
{
    None,
    Shadow,

    /// <summary>On the four sides.</summary>
    Outline,

    /// <summary>On the four sides and the corners.</summary>
    Outline8,
}
