namespace Emberway;

public enum VellTownNodeType
{
    None = -1,
    DebugStore = 0,
    Merchant = 1,
    Alchemy = 2,
    GotoNode = 3,
    Blacksmith = 4,
    StartGameAtNode = 5,
    Count = 6,
}
