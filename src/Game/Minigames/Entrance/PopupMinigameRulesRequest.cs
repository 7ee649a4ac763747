namespace Emberway;

/// <summary>Shows the rules of a minigame.</summary>
public sealed class PopupMinigameRulesRequest(MinigameDef def) : UIRequest(UISubType.PopupMinigameRules, UIType.Popup)
{
    public string title = def.RulesTitle;
    public string rule0 = def.GetRule(0);
    public string rule1 = def.GetRule(1);
    public string rule2 = def.GetRule(2);
    public string rulesIconName = def.RulesIcon;
}
