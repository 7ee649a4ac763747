namespace Emberway;

/// <summary>Bonus chests: on the road the hero passes one now and then, and a boss leaves a great one.</summary>
public sealed partial class Game
{
    /// <summary>What drops waits at the edge of the screen, and in the next run if this one ends first.</summary>
    public static void CheckServerForMysteryChestDrop(MysteryChestType type) =>
        ServerManager.SendRequest(new CheckForMysteryChestDropRequest { function = "BattleService.CheckForMysteryChestDrop", type = type }, json =>
        {
            if (ServerManager.GetResponseOfType(json, out CheckForMysteryChestDropResponse reply) && reply is { success: true, mysteryChest: { } chest })
                ScreenHUD.instance.OrNone()?.MysteryChestFound(chest);
        });
}
