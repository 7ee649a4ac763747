namespace Emberway;

/// <summary>The class's abilities and their enchantments.</summary>
public sealed partial class SubScreenAbilities_V3 : UIBase
{
    /// <summary>The slots offer themselves for the selected ability.</summary>
    public bool inEquipMode;

    public void EnableEquipMode(bool enable) => inEquipMode = enable;

    /// <summary>Leaves the choice of a slot first.</summary>
    public void TryClose()
    {
        EnableEquipMode(false);
        Close();
    }
}
