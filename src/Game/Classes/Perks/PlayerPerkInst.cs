using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A perk that the player owns; all classes share it.</summary>
public sealed class PlayerPerkInst
{
    public int perkDefId;
    public bool active;

    [JsonIgnore]
    public bool isNew;

    [JsonIgnore]
    public PlayerPerkDef? perkDef;

    public PlayerPerkInst Initialize()
    {
        perkDef = DefManager.GetPlayerPerkDef(perkDefId);
        isNew |= Game.localDataInstance.CheckForNotification(perkDefId, NotificationType.PlayerPerks);
        return this;
    }
}
