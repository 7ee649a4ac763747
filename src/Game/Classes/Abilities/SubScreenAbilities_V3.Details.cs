namespace Emberway;

/// <summary>The details of the selected ability, and how to get it.</summary>
public sealed partial class SubScreenAbilities_V3
{
    UISprite AbilityIcon_UISprite = null!;
    Transform LockFade_T = null!;
    UILabel TitleLabel_UILabel = null!;
    OrvLabel LevelLabel_OrvLabel = null!;
    UILabel DescriptionLabel_UILabel = null!;
    UILabel NextDescriptionLabel_UILabel = null!;
    Transform CooldownContainer_T = null!;
    UILabel CooldownAmount_UILabel = null!;
    Transform UnlockContainer_T = null!;
    UILabel UnlockAreaLabel_UILabel = null!;
    UILabel UnlockDifficultyLabel_UILabel = null!;
    UILabel RequirementLabel_UILabel = null!;

    void ShowDetails(CmpAbility cell)
    {
        var def = cell.def!;
        AbilityIcon_UISprite.Sprite = def.IconSpriteName;
        LockFade_T.SetActive(cell.locked || cell.isUnlockedFromNode);
        LevelLabel_OrvLabel.label.Text = "";
        if (cell.inst is { } owned)
            UI.SetLevelLabel(LevelLabel_OrvLabel, owned.level, def.maxUpgradeLevel);
        (TitleLabel_UILabel.Text, DescriptionLabel_UILabel.Text) = (def.LocalizedName, def.LocalizedDescription);
        NextDescriptionLabel_UILabel.Text = cell.canUpgrade ? def.LocalizedNextDescription : "";
        var cooldown = BattleAbility.GetModifiedCooldownTime(Game.player, def);
        CooldownContainer_T.SetActive(cooldown > 0);
        CooldownAmount_UILabel.Text = Game.TEXT("ui_common_seconds").Replace("{TIME}", $"{cooldown}");
        UnlockContainer_T.SetActive(cell.isUnlockedFromNode);
        // "Difficulty Normal" stands without a colon: it goes on from the area's name above it.
        (UnlockAreaLabel_UILabel.Text, UnlockDifficultyLabel_UILabel.Text) = (
            cell.unlockNodeName,
            $"{Game.TEXT("ui_common_difficulty")} {cell.unlockDifficulty}"
        );
        RequirementLabel_UILabel.Text = cell.locked ? Game.TEXT("ui_common_reqlevel").Replace("{LEVEL}", $"{def.playerReqLevel}") : "";
        EquipButton_OrvButton.EnableButton(cell.canEquip);
        EquipLabel_OrvLabel.Stroke = cell.canEquip ? UILabelStrokeType.DarkGreen : UILabelStrokeType.Gray;
        RefreshPrices();
    }
}
