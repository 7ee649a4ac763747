namespace Emberway;

public sealed partial class Game
{
    /// <summary>What asked the player about his way asks no more.</summary>
    static void UICleanup() => ScreenHUD.instance.OrNone()?.HideSigns();
}
