namespace Emberway;

public enum EquipSlotState
{
    Open = 0,

    /// <summary>The position can still be unlocked.</summary>
    Locked = 1,
    Unavailable = 2,
}
