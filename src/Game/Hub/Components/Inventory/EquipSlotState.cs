namespace Emberway;

public enum EquipSlotState
{
    Open = 0,

    /// <summary>It can still be won.</summary>
    Locked = 1,
    Unavailable = 2,
}
