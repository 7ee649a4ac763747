namespace Emberway;

/// <summary>All that the small window about a skill shows.</summary>
public sealed class SkillInfoRequest() : UIRequest(UISubType.PopupSkillInfo, UIType.Popup)
{
    public string name = "";
    public string desc = "";
    public int curLevel;

    /// <summary>In skill points.</summary>
    public int cost;

    /// <summary>What the next level brings.</summary>
    public string nextText = "";

    public Action? buyCallBack;

    /// <summary>The edge that the window slides in from; without one it is there at once.</summary>
    public UIPosition transInPos = UIPosition.None;
    public UIPosition transOutPos = UIPosition.None;

    public Curve transInCurve = new();
    public Curve transOutCurve = new();
}
