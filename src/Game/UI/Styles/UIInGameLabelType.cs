namespace Emberway;

public enum UIInGameLabelType
{
    NONE = -1,
    Normal = 0,
    Critical = 1,
    HealHP = 2,
    HealAP = 3,
    Block = 4,
    Missed = 5,
    Magical = 6,
    Pure = 7,
    Resist = 8,
    BrokeShield = 9,

    /// <summary>Small, so that it covers little of the fight.</summary>
    SmallResist = 10,
}
