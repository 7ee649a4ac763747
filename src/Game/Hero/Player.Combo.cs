namespace Emberway;

/// <summary>The combo of his weapon.</summary>
public sealed partial class Player
{
    public readonly ComboAttack comboAttack = new();

    public void RefreshComboAttack() => comboAttack.Init(ComboAttackDefs.GetDefOfId(WeaponInst?.GearDef.comboAttackId ?? 0), this);
}
