namespace Emberway;

/// <summary>
/// Steps of the controller that have no body yet: calling one does nothing. Whoever writes it, in the folder of its subject,
/// strikes it from this list.
/// </summary>
public sealed partial class Game
{
    static partial void SyncRaidProgress();

    static partial void ShowRewardWheel();
}
