/*
 * Defines one star milestone: the stars it needs, what it unlocks and a value whose meaning
 * depends on the unlock type. Texts and icon are worked out at each read, so they follow later
 * changes.
 */
namespace Emberway;

public class StarMilestone : OrvDefinition
{
    public int starRequirement;
    public StarMilestone.Unlock unlockType;
    public float value;

    public string Name => Game.TEXT($"milestone_name_{unlockType.ToString().ToLowerInvariant()}");

    /// <summary>
    /// A value of 3.7 is read as 3, whether as amount, zone id or relic id.
    /// </summary>
    public string Desc =>
        Game.TEXT($"milestone_desc_{unlockType.ToString().ToLowerInvariant()}")
            .Replace("{AMOUNT}", $"{(int)value}")
            .Replace("{ZONENAME}", Game.Def.AdventureMap.GetMapZone((int)value)?.Name ?? "")
            .Replace("{RELICNAME}", DefManager.GetRelicDef((int)value)?.Name ?? "");

    public string Icon =>
        unlockType switch
        {
            Unlock.Energy => "StarMilestones/milestone_icon_0",
            Unlock.Relic => DefManager.GetRelicDef((int)value)?.Icon ?? "General/icon_relics",
            Unlock.Gems => "IAP/iap_gembundle_1",
            Unlock.Gold => "IAP/iap_goldbundle_1",
            Unlock.Potion => "IAP/iap_heal",
            _ => "",
        };

    /// <summary>
    /// A shallow copy; the fields declared here are plain values, so changing them leaves the
    /// source alone.
    /// </summary>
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
