namespace Emberway;

public class MinigameDef
{
    public int id;
    public MinigameType type;
    public int typeDefId;
    public int areaId;
    public bool instaStart;
    public string propPieceSpriteName = "";
    public MinigamePrizeDef[] oneTimePrizes = [];
    public MinigamePrizeDef[] prizes = [];
    public bool disabled;

    /// <summary>On the sign beside the road.</summary>
    public string SignIcon => $"icon_sign_{type.ToString().ToLowerInvariant()}";

    public string RulesTitle => Game.TEXT($"minigame_rules_title_{id}");

    public string RulesIcon => $"minigame_icon_rules_{id}";

    /// <param name="ruleIndex">There are three.</param>
    public string GetRule(int ruleIndex) => Game.TEXT($"minigame_rules_{id}_{ruleIndex}");
}
