namespace Emberway;

public static partial class PlayerManager
{
    static Dictionary<int, PlayerPerkInst> _playerPerkInstances = [];
    static List<PlayerPerkInst> disabledPerks = [];

    static void SetPlayerPerks(PlayerPerkInst[] saved)
    {
        _playerPerkInstances = [];
        disabledPerks = [.. saved.Where(perk => DefManager.IsPlayerPerkDisabled(perk.perkDefId))];
        foreach (var perk in saved.Except(disabledPerks))
            AddPlayerPerkInstance(perk);
    }

    public static void AddPlayerPerkInstance(PlayerPerkInst perk)
    {
        if (!DefManager.IsPlayerPerkDisabled(perk.perkDefId))
            _playerPerkInstances.TryAdd(perk.perkDefId, perk.Initialize());
    }

    public static PlayerPerkInst? GetPlayerPerkInstance(int defId) => _playerPerkInstances.GetValueOrDefault(defId);

    public static bool HasPlayerPerk(int defId) => _playerPerkInstances.ContainsKey(defId);

    public static List<PlayerPerkInst> PlayerPerks() => [.. _playerPerkInstances.Values];

    public static int GetNumberOfActivePerks() => _playerPerkInstances.Values.Count(perk => perk.active);

    public static int GetTotalPlayerPerks() => _playerPerkInstances.Count;

    public static bool HasNewPlayerPerks() => _playerPerkInstances.Values.Any(perk => perk.isNew);
}
