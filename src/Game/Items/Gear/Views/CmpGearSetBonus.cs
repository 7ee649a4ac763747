namespace Emberway;

/// <summary>The bonus for a number of pieces of one set, and whether the hero wears enough.</summary>
public sealed class CmpGearSetBonus : OrvCmp
{
    public const string CMP_NAME = "CmpGearSetBonus";
    public const int HEIGHT = 21;

    UISprite Bg_UISprite = null!;
    OrvLabel LevelLabel_OrvLabel = null!;
    OrvLabel BonusLabel_OrvLabel = null!;
    UISprite Icon_UISprite = null!;

    public static CmpGearSetBonus Spawn(Transform parent, int index)
    {
        var row = UIComponents.ObjFromTemplate<CmpGearSetBonus>(CMP_NAME, parent)!;
        row.gameObject.Name = $"{CMP_NAME}_{index}";
        row.transform.SiblingIndex = index;
        return row;
    }

    public void SetContent(GearSetBonusDef bonus, int piecesWorn, int averageLevel)
    {
        var active = piecesWorn >= bonus.numGear;
        LevelLabel_OrvLabel.label.Text = bonus.numGear.ToRomanNumerals();
        BonusLabel_OrvLabel.label.Text = DefManager.GetGearPerkDef(bonus.gearPerkDefId)?.GetDescription(averageLevel) ?? "";
        (Bg_UISprite.Sprite, Icon_UISprite.Sprite) = active
            ? ("panel_simple_green", "icon_set_level_active")
            : ("panel_simple_darkgray", "icon_set_level_inactive");
        foreach (var label in new[] { LevelLabel_OrvLabel, BonusLabel_OrvLabel })
            label.SetColorAndStroke(active ? UILabelColorType.White : UILabelColorType.Gray, active ? UILabelStrokeType.Black : UILabelStrokeType.Gray);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
