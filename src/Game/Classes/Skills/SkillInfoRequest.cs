namespace Emberway;

/// <summary>The content of the small window about a skill.</summary>
public sealed class SkillInfoRequest() : UIRequest(UISubType.PopupSkillInfo, UIType.Popup)
{
    public string name = "";
    public string desc = "";
    public int curLevel;

    /// <summary>In skill points.</summary>
    public int cost;

    /// <summary>The effect of the next level.</summary>
    public string nextText = "";

    public Action? buyCallBack;

    /// <summary>The screen edge from which the window slides in; with None the window appears at once.</summary>
    public UIPosition transInPos = UIPosition.None;
    public UIPosition transOutPos = UIPosition.None;

    public Curve transInCurve = new();
    public Curve transOutCurve = new();
}
