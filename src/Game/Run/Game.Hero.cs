namespace Emberway;

public sealed partial class Game
{
    /// <summary>Takes the profile and makes its hero. There is one for the whole process; runs only set him anew.</summary>
    static void CreatePlayer(PlayerData playerData)
    {
        player = new SceneObject("Player").Add<Player>();
        PlayerManager.SetData(playerData);
        player.Object.SetActive(false);
    }
}
