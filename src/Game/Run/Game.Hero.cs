namespace Emberway;

public sealed partial class Game
{
    /// <summary>The hero, from the end of the start-up on.</summary>
    public static Player player = null!;

    /// <summary>Takes the profile and makes its hero. There is one for the whole process; runs only set him anew.</summary>
    static void CreatePlayer(PlayerData playerData)
    {
        player = ActorFactory.CreatePlayer();
        TakeProfile(playerData);
        player.Object.SetActive(false);
        PlayerManager.CurrentClassInst?.TryAddingNewSkills();
        PlayerManager.RefreshDisplayData();
        PlayerManager.OnLookChange += LookChanged;
        UpdateDisplayPlayer();
    }

    /// <summary>At the start, and when a copy from elsewhere takes the profile's place.</summary>
    static void TakeProfile(PlayerData playerData)
    {
        ServerManager.SetPlayerIdAndToken(playerData.playerId, playerData.authToken);
        OrvApiServer.SetPlayerCodeAndToken(playerData.playerCode, playerData.authToken);
        Def.SeenFlags.Init((ulong)playerData.seenFlags);
        PlayerManager.SetData(playerData);
        SetPlayerLevelUpCallbacks();
        PlayerManager.hero = player.OrNone();
        if (PlayerManager.CurrentClassInst is { } current)
            player.OrNone()?.Init(current);
    }

    /// <summary>Every class shows its new levels on the hero.</summary>
    public static void SetPlayerLevelUpCallbacks()
    {
        foreach (var inst in PlayerManager.GetAllClassInstances())
            inst.OnLevelUp = ShowLevelUp;
    }

    static void ShowLevelUp() => EffectManager.PlayLevelUpEffect(player);

    static void LookChanged(EquipSlotType[] pieces, string? animation)
    {
        UpdateDisplayPlayer(null, animation);
        displayPlayer.FlashChanged(pieces);
    }
}
