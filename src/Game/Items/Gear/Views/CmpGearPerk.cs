namespace Emberway;

/// <summary>The description of one gear perk at its level.</summary>
public sealed class CmpGearPerk : OrvCmp
{
    public const string CMP_NAME = "CmpGearPerk";
    public const int HEIGHT = 30;

    OrvLabel PerkName_OrvLabel = null!;
    OrvLabel PerkDesc_OrvLabel = null!;
    Transform RerollIcon_T = null!;

    public GearPerkDef gearPerkDef = null!;
    public bool canReroll;

    public static CmpGearPerk Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpGearPerk>(CMP_NAME, parent)!;

    public void SetContent(GearPerkDef perk, GearInstance gear, int perkIndex, bool showReroll)
    {
        gearPerkDef = perk;
        transform.SiblingIndex = perkIndex;
        PerkName_OrvLabel.label.Text = perk.Name;
        PerkName_OrvLabel.SetColorAndStroke(perk.rarity.GetRarityColorType(), perk.rarity.GetRarityStrokeType());
        PerkDesc_OrvLabel.label.Text = perk.GetDescription(gear.level);
        RerollIcon_T.SetActive(false);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
