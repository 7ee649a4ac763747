namespace Emberway;

public sealed partial class Game
{
    /// <summary>The hero has fallen. Until the player can be asked, he gets up again.</summary>
    public static void StartGameOverTransition() => StartRunCR(player.AngleicReviveCR(player.GetMaxHP() * Def.reviveHealthPercent / 100));
}
