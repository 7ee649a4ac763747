namespace Emberway;

/// <summary>The description of a weapon's special attack.</summary>
public sealed class CmpGearSpecial : OrvCmp
{
    public static readonly string cmpName = nameof(CmpGearSpecial);
    public static readonly int HEIGHT = 40;

    UILabel SpecialName_UILabel = null!;
    UILabel SpecialDesc_UILabel = null!;

    public static CmpGearSpecial Spawn(Transform parent, string name)
    {
        var row = UIComponents.ObjFromTemplate<CmpGearSpecial>(cmpName, parent)!;
        row.gameObject.Name = name;
        return row;
    }

    public void SetAttackSpecial(GearInstance gear)
    {
        var special = SpecialAttackDefs.GetDefOfId(gear.GearDef.specialAttackId);
        SpecialName_UILabel.Text = special is null ? "" : Game.TEXT($"special_attack_name_{special.id}");
        SpecialDesc_UILabel.Text = special is null ? "" : Game.TEXT($"special_attack_desc_{special.id}").Replace("{LEVEL}", $"{gear.level}");
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
