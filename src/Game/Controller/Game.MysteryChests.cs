namespace Emberway;

/// <summary>Mystery chests: the hero passes one on the road now and then, and a boss leaves a large one.</summary>
public sealed partial class Game
{
    /// <summary>A chest that drops waits at the edge of the screen, and moves to the next run if this one ends first.</summary>
    /// <param name="startPos">Where the chest was found, in the interface's world. It flies from there to its icon.</param>
    public static void CheckServerForMysteryChestDrop(MysteryChestType type, Vector3 startPos)
    {
        PlayerManager.MarkPendingMysteryChest(type);
        ServerManager.SendRequest(
            new CheckForMysteryChestDropRequest { function = "BattleService.CheckForMysteryChestDrop", type = type },
            json =>
            {
                PlayerManager.RemovePendingMysteryChest(type);
                // The reply holds a copy; the icon needs the profile's own chest, from which the rewards are paid.
                if (ServerManager.GetResponseOfType(json, out CheckForMysteryChestDropResponse reply) && reply is { success: true, mysteryChest: { } chest })
                    ScreenHUD.instance.OrNone()?.ChestFound(PlayerManager.GetMysteryChest(chest.id) ?? chest, startPos);
            },
            _ => PlayerManager.RemovePendingMysteryChest(type)
        );
    }
}
