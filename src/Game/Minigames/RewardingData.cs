namespace Emberway;

/// <summary>The settings for the slot machine and the prize wheel.</summary>
public class RewardingData : OrvData
{
    public SlotMachineArgs slotMachine = new();
    public SpinningWheelArgs spinWheel = new();
}
