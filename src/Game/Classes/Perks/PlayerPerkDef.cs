/*
 * Describes one player perk and builds its icon name and text keys from the id, so id 3 reads
 * player_perk_name_3.
 */
namespace Emberway;

public class PlayerPerkDef
{
    public int id;
    public PlayerStat stat;
    public long amount;
    public Attrib effectAttribute;
    public float effectAmount;
    public bool disable;
    public int sortOrder;

    public string Icon => $"player_perk_icon_{id}";

    public string LocalizedName => Game.TEXT($"player_perk_name_{id}");

    public string LocalizedUnlockDesc => Game.TEXT($"player_perk_unlock_desc_{id}");

    /// <summary>
    /// At most one decimal is shown: 2.5 stays 2.5 and 3.0 becomes 3.
    /// </summary>
    public string LocalizedDesc => Game.TEXT($"player_perk_desc_{id}").Replace("{VALUE}", $"{effectAmount:0.#}");
}
