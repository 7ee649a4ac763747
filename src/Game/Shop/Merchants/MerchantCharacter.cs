namespace Emberway;

/// <summary>The values are the numbers of the characters' animations.</summary>
public enum MerchantCharacter
{
    Default = 50,
    Mixy = 62,
    Moxy = 63,
    Halmon = 65,
}
