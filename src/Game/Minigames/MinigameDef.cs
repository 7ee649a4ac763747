namespace Emberway;

/// <summary>A minigame with its own stage.</summary>
public class MinigameDef
{
    const int DiscoveredFirst = 100_000;
    const int DisabledLast = 1000;

    public int id;
    public MinigameType type;

    /// <summary>The id of the settings for this type of minigame.</summary>
    public int typeDefId;
    public int areaId;

    /// <summary>When started from the hub, the game begins at once without showing its rules.</summary>
    public bool instaStart;

    /// <summary>The object beside the host at the entrance.</summary>
    public string propPieceSpriteName = "";
    public MinigamePrizeDef[] oneTimePrizes = [];
    public MinigamePrizeDef[] prizes = [];
    public bool disabled;

    public string Icon => $"minigame_icon_{id}";

    public string LargeIcon => $"minigame_icon_large_{id}";

    public string RulesIcon => $"minigame_icon_rules_{id}";

    /// <summary>The icon on the sign beside the road.</summary>
    public string SignIcon => $"icon_sign_{type.ToString().ToLowerInvariant()}";

    public string Name => Game.TEXT($"minigame_name_{id}");

    public string Desc => Game.TEXT($"minigame_desc_{id}");

    public string Hint => Game.TEXT($"minigame_hint_{id}");

    public string RulesTitle => Game.TEXT($"minigame_rules_title_{id}");

    /// <param name="ruleIndex">0 to 2.</param>
    public string GetRule(int ruleIndex) => Game.TEXT($"minigame_rules_{id}_{ruleIndex}");

    /// <summary>Null for a type without an implementation.</summary>
    public IMiniGame? GetMinigameInst() =>
        type switch
        {
            MinigameType.Archery => new Archery(),
            MinigameType.ChooseChest => new ChooseChestMinigame(),
            MinigameType.MinecartMadness => new MinecartMadness(),
            _ => null,
        };

    /// <summary>Minigames with a higher value come first in the list.</summary>
    public int SortScore() => (!disabled && PlayerManager.minigameData.HasDiscoveredMinigame(id) ? DiscoveredFirst : 0) + (disabled ? 0 : DisabledLast) - id;
}
