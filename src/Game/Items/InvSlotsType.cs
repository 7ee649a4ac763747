namespace Emberway;

/// <summary>The content of a row of slots.</summary>
public enum InvSlotsType
{
    None = -1,
    Gear = 0,
    Items = 1,
    Abilities = 2,
    Tools = 3,
    ToolMod = 4,
    Other = 5,
}
