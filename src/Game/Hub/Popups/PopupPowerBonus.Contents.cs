namespace Emberway;

/// <summary>The milestones of power and what each gives.</summary>
public sealed partial class PopupPowerBonus : UIWindow
{
    /// <summary>What they belong to.</summary>
    public sealed class Contents() : UIRequest(UISubType.PopupPowerBonus, UIType.Popup)
    {
        public GenericMilestone.Type milestoneType;
    }
}
