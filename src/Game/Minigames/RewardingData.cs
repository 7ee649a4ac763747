namespace Emberway;

/// <summary>How the slot machine and the prize wheel turn.</summary>
public class RewardingData : OrvData
{
    public SlotMachineArgs slotMachine = new();
    public SpinningWheelArgs spinWheel = new();
}
