namespace Emberway;

/// <summary>Raises something by one level at a time.</summary>
public sealed class UpgradeSubScreenRequest() : UIRequest(UISubType.SubScreenUpgrade, UIType.SubScreen)
{
    public string name = "";
    public string spriteName = "";
    public SpriteSet? iconAtlas;
    public UpgradeDef? upgradeData;
    public UpgradeType upgradeType;
    public int defId;
    public Func<int>? GetCurrentLevel;
    public Action? LevelUpCurrentThing;
}
