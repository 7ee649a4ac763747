namespace Emberway;

public partial class MinigameDef
{
    public string RulesTitle => Game.TEXT($"minigame_rules_title_{id}");

    public string RulesIcon => $"minigame_icon_rules_{id}";

    /// <param name="ruleIndex">There are three.</param>
    public string GetRule(int ruleIndex) => Game.TEXT($"minigame_rules_{id}_{ruleIndex}");
}
