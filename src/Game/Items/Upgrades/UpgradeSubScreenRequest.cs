/*
 * Gives the upgrade screen one set of data for two kinds of things, so that it needn't know tools
 * or abilities. Each constructor copies the fixed facts, such as name and highest level, and
 * supplies delegates that read the live object. A tool brings its own UpgradeDef, while an ability
 * gets one made here.
 */
namespace Emberway;

/// <summary>Opens the upgrade screen for a tool or an ability.</summary>
public sealed class UpgradeSubScreenRequest() : UIRequest(UISubType.SubScreenUpgrade, UIType.SubScreen)
{
    public string name = "";
    public string spriteName = "";
    public SpriteSet? iconAtlas;
    public UpgradeDef? upgradeData;
    public UpgradeType upgradeType;
    public int defId;
    public int highestLevel;
    public Func<int>? GetCurrentLevel;

    /// <summary>Plays the effects of the new level, which has been paid and saved already.</summary>
    public Action? LevelUpCurrentThing;

    /// <summary>The sub-screen to open when the upgrade screen closes.</summary>
    public UISubType returnTo = UISubType.None;

    public UpgradeSubScreenRequest(ToolInst tool)
        : this()
    {
        var def = tool.ToolDef!;
        (name, spriteName, iconAtlas) = (def.LocalizedName, def.Icon, Game.Def.uiAtlas);
        (upgradeData, upgradeType, defId, highestLevel) = (def.upgradeData, UpgradeType.Tool, def.id, DefManager.toolDataFile.maxToolLevel);
        // Reads the level at each call, so the screen sees the new level after an upgrade.
        GetCurrentLevel = () => tool.level;
        LevelUpCurrentThing = () =>
        {
            // The level has already risen here: with a highest level of 10, the step from 9 to 10
            // plays the maxed sound. Below that, the pitch rises with the level.
            if (tool.level >= highestLevel)
                Audio.PlaySound(SoundFXType.UiToolMaxed);
            else
                Audio.PlaySound(SoundFXType.UiToolUpgrade, tool.level * Audio.data.levelUpgradePitchMod);
        };
    }

    public UpgradeSubScreenRequest(AbilityInventoryItem item, AbilityInst ability)
        : this()
    {
        (name, spriteName, iconAtlas) = (item.GetItemName(), item.GetIconSpriteName(), Game.Def.uiAtlas);
        (upgradeType, defId, highestLevel) = (UpgradeType.Ability, item.def.id, item.def.maxUpgradeLevel);
        // The ability works out its own price. With no growth and no prices per level,
        // GetCurrencyCost returns baseCost for any level.
        var price = upgradeData = new UpgradeDef { currency = CurrencyType.Gold, baseCost = ability.UpgradeCost };
        GetCurrentLevel = () => ability.level;
        LevelUpCurrentThing = () =>
        {
            // The price was copied from the ability, so it must be copied again after each level;
            // the screen's upgradeData is this same object.
            price.baseCost = ability.UpgradeCost;
            if (ability.MaxLevel)
                Audio.PlaySound(SoundFXType.UiAbilityMaxed);
            else
                Audio.PlaySound(SoundFXType.UiAbilityUpgrade, ability.level * Audio.data.levelUpgradePitchMod);
        };
    }
}
