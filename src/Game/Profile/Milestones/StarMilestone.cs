namespace Emberway;

public class StarMilestone : OrvDefinition
{
    public int starRequirement;
    public StarMilestone.Unlock unlockType;
    public float value;

    public string Name => unlockType.Name();

    public string Desc => unlockType.Desc((int)value, (int)value);

    public string Icon => unlockType.Icon((int)value);

    public StarMilestone Clone() => (StarMilestone)MemberwiseClone();

    public enum Unlock
    {
        Energy = 0,
        Zone = 1,
        Relic = 2,
        Gems = 3,
        Gold = 4,
        Potion = 5,
    }
}
