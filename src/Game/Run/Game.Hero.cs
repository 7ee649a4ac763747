namespace Emberway;

public sealed partial class Game
{
    /// <summary>The hero, from the end of the start-up on.</summary>
    public static Player player = null!;

    /// <summary>Takes the profile and makes its hero. There is one for the whole process; runs only set him anew.</summary>
    static void CreatePlayer(PlayerData playerData)
    {
        player = ActorFactory.CreatePlayer();
        PlayerManager.SetData(playerData);
        SetPlayerLevelUpCallbacks(playerData);
        PlayerManager.hero = player;
        if (PlayerManager.CurrentClassInst is { } current)
            player.Init(current);
        player.Object.SetActive(false);
        SetPlayerLevelUpCallbacks();
        PlayerManager.CurrentClassInst?.TryAddingNewSkills();
        PlayerManager.RefreshDisplayData();
        PlayerManager.OnLookChange += LookChanged;
        UpdateDisplayPlayer();
    }

    /// <summary>Every class shows its new levels on the hero. To be called again when another profile has been taken.</summary>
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

    /// <summary>Whichever of his classes gains a level, everybody sees it.</summary>
    static void SetPlayerLevelUpCallbacks(PlayerData playerData)
    {
        foreach (var inst in playerData.characterData)
            inst.OnLevelUp = () => EffectManager.PlayLevelUpEffect(player);
    }
}
