namespace Emberway;

/// <summary>A game that can be played on a stage of its own.</summary>
public class MinigameDef
{
    const int DiscoveredFirst = 100_000;
    const int DisabledLast = 1000;

    public int id;
    public MinigameType type;

    /// <summary>The record of the type's own settings.</summary>
    public int typeDefId;
    public int areaId;

    /// <summary>From the hub it begins at once, without its rules.</summary>
    public bool instaStart;

    /// <summary>What stands beside the host at the entrance.</summary>
    public string propPieceSpriteName = "";
    public MinigamePrizeDef[] oneTimePrizes = [];
    public MinigamePrizeDef[] prizes = [];
    public bool disabled;

    public string Icon => $"minigame_icon_{id}";

    public string LargeIcon => $"minigame_icon_large_{id}";

    public string RulesIcon => $"minigame_icon_rules_{id}";

    /// <summary>On the sign beside the road.</summary>
    public string SignIcon => $"icon_sign_{type.ToString().ToLowerInvariant()}";

    public string Name => Game.TEXT($"minigame_name_{id}");

    public string Desc => Game.TEXT($"minigame_desc_{id}");

    public string Hint => Game.TEXT($"minigame_hint_{id}");

    public string RulesTitle => Game.TEXT($"minigame_rules_title_{id}");

    /// <param name="ruleIndex">There are three.</param>
    public string GetRule(int ruleIndex) => Game.TEXT($"minigame_rules_{id}_{ruleIndex}");

    /// <summary>None for a type that has no game.</summary>
    public IMiniGame? GetMinigameInst() =>
        type switch
        {
            MinigameType.Archery => new Archery(),
            MinigameType.ChooseChest => new ChooseChestMinigame(),
            MinigameType.MinecartMadness => new MinecartMadness(),
            _ => null,
        };

    /// <summary>The higher, the earlier in the list.</summary>
    public int SortScore() => (!disabled && PlayerManager.minigameData.HasDiscoveredMinigame(id) ? DiscoveredFirst : 0) + (disabled ? 0 : DisabledLast) - id;
}
