namespace Emberway;

public enum UsageType
{
    Items = 0,
    Abilities = 1,
    Weapons = 2,
}
