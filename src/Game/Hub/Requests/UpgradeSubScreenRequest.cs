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

    /// <summary>For the show: the level itself has been paid and given before.</summary>
    public Action? LevelUpCurrentThing;

    /// <summary>The page that comes back when the window closes.</summary>
    public UISubType returnTo = UISubType.None;

    public UpgradeSubScreenRequest(ToolInst tool)
        : this()
    {
        var def = tool.ToolDef!;
        (name, spriteName, iconAtlas) = (def.LocalizedName, def.Icon, Game.Def.uiAtlas);
        (upgradeData, upgradeType, defId) = (def.upgradeData, UpgradeType.Tool, def.id);
        GetCurrentLevel = () => tool.level;
        LevelUpCurrentThing = () =>
        {
            if (tool.level >= DefManager.toolDataFile.maxToolLevel)
                Audio.PlaySound(SoundFXType.UiToolMaxed);
            else
                Audio.PlaySound(SoundFXType.UiToolUpgrade, tool.level * Audio.data.levelUpgradePitchMod);
        };
    }
}
