namespace Emberway;

public sealed partial class Game
{
    /// <summary>Takes the profile and makes its hero. There is one for the whole process; runs only set him anew.</summary>
    static void CreatePlayer(PlayerData playerData)
    {
        player = ActorFactory.CreatePlayer();
        PlayerManager.SetData(playerData);
        PlayerManager.hero = player;
        PlayerManager.RefreshDisplayData();
        if (PlayerManager.CurrentClassInst is { } current)
            player.Init(current);
        player.Object.SetActive(false);
    }
}
