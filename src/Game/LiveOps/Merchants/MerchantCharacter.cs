namespace Emberway;

/// <summary>Each is the number of the figure's animation.</summary>
public enum MerchantCharacter
{
    Default = 50,
    Mixy = 62,
    Moxy = 63,
    Halmon = 65,
}
