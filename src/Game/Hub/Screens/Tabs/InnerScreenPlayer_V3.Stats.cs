namespace Emberway;

/// <summary>His class, level and numbers.</summary>
public sealed partial class InnerScreenPlayer_V3
{
    UILabel ClassName_UILabel = null!;
    UILabel LevelLabel_UILabel = null!;
    UILabel XPProgressLabel_UILabel = null!;
    UISprite XPBarFill_UISprite = null!;
    UILabel StatLabel_UILabel = null!;
    UILabel StatLabel1_UILabel = null!;
    UILabel StatLabel2_UILabel = null!;
    UILabel StatLabel3_UILabel = null!;
    UILabel StatLabel4_UILabel = null!;
    UILabel StatLabel5_UILabel = null!;
    UILabel HpStatValue_UILabel = null!;
    UILabel DPSStatValue_UILabel = null!;
    UILabel AtkStatValue_UILabel = null!;
    UILabel DefStatValue_UILabel = null!;
    UILabel MatkStatValue_UILabel = null!;
    UILabel MdefStatValue_UILabel = null!;
    UILabel InfoLabel_UILabel = null!;
    UILabel CharacterLabel_UILabel = null!;
    UILabel EditHeroLabel_UILabel = null!;
    UILabel EditAbilitiesLabel_UILabel = null!;

    public void RefreshStats(Player player)
    {
        HpStatValue_UILabel.Text = Shown(Attrib.Health, player.GetAttributeValue(Attrib.Health));
        DPSStatValue_UILabel.Text = GetDPS(player).ToCommaString();
        AtkStatValue_UILabel.Text = Shown(Attrib.Damage, player.GetAttributeValue(Attrib.Damage));
        DefStatValue_UILabel.Text = Shown(Attrib.Defense, player.GetAttributeValue(Attrib.Defense));
        MatkStatValue_UILabel.Text = Shown(Attrib.MagicDamage, player.GetAttributeValue(Attrib.MagicDamage));
        MdefStatValue_UILabel.Text = Shown(Attrib.MagicDefense, player.GetAttributeValue(Attrib.MagicDefense));
    }

    static string Shown(Attrib attribute, float value) => AttribAdditions.GetAttribValueString(attribute, value, null, false, false);

    /// <summary>The same number as in the bags.</summary>
    public static int GetDPS(Player player) => (int)MathF.Round(player.GetAttributeValue(Attrib.DPS));

    public void RefreshXPSection()
    {
        if (PlayerManager.CurrentClassInst is not { } hero)
            return;
        var highest = hero.level == DefManager.MaxLevel;
        ClassName_UILabel.Text = PlayerManager.PlayerClassNameString;
        LevelLabel_UILabel.Text = Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{hero.level}/{DefManager.MaxLevel}");
        XPProgressLabel_UILabel.Text = highest ? "" : $"{(int)hero.currentXp}/{DefManager.GetLevelDef(hero.level)?.xp ?? 0}";
        XPBarFill_UISprite.Sprite = "playerprogress_bar_fill";
        XPBarFill_UISprite.FillAmount = highest ? 1 : hero.XpProgress;
    }

    public void SetLocalizedText()
    {
        InfoLabel_UILabel.Text = Game.TEXT("ui_common_stats");
        CharacterLabel_UILabel.Text = Game.TEXT("ui_common_character");
        SkillLabel_OrvLabel.label.Text = Game.TEXT("ui_common_skills");
        RelicLabel_OrvLabel.label.Text = Game.TEXT("ui_common_relics");
        EditHeroLabel_UILabel.Text = Game.TEXT("ui_common_edit_hero");
        EditAbilitiesLabel_UILabel.Text = Game.TEXT("ui_common_edit_abilities");
        StatLabel_UILabel.Text = Attrib.Health.LocalizedNameEX() + ":";
        StatLabel1_UILabel.Text = Game.TEXT("ui_common_dps") + ":";
        StatLabel2_UILabel.Text = Attrib.Damage.LocalizedNameEX() + ":";
        StatLabel3_UILabel.Text = Attrib.Defense.LocalizedNameEX() + ":";
        StatLabel4_UILabel.Text = Attrib.MagicDamage.LocalizedNameEX() + ":";
        StatLabel5_UILabel.Text = Attrib.MagicDefense.LocalizedNameEX() + ":";
    }
}
