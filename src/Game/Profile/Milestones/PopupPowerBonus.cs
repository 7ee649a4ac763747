namespace Emberway;

/// <summary>The milestones of gear or ability power, with the bonuses of each.</summary>
public sealed class PopupPowerBonus : UIWindow
{
    UILabel TitleLabel_UILabel = null!;
    UILabel PowerLabel_UILabel = null!;
    UILabel PowerDescriptionLabel_UILabel = null!;
    UISprite PowerBar_Fill_UISprite = null!;
    UIScrollView Mask_UIScrollView = null!;
    UIGrid Grid_UIGrid = null!;
    OrvButton Close_OrvButton = null!;

    readonly List<CmpPowerBonus> cmps = [];
    Contents? contents;

    protected override void OnMade() => Close_OrvButton.Subscribe(Close);

    public override void SetContent(UIRequest request) => contents = request as Contents;

    public override void Init()
    {
        base.Init();
        UIComponents.CleanupOrvCmpList(cmps);
        var type = contents?.milestoneType ?? default;
        PlayerManager.GetProgressForMilestones(type, out var milestones, out _, out _, out _, out var level, out var progress, out var text, out _, false);
        var ofAbilities = type == GenericMilestone.Type.Ability;
        TitleLabel_UILabel.Text = Game.TEXT(ofAbilities ? "ui_ability_power_title" : "ui_gear_power_title");
        PowerDescriptionLabel_UILabel.Text = Game.TEXT(ofAbilities ? "ui_ability_power_desc" : "ui_gear_power_desc");
        (PowerBar_Fill_UISprite.FillAmount, PowerLabel_UILabel.Text) = (progress, text);
        CmpPowerBonus? reached = null;
        foreach (var milestone in milestones)
        {
            var row = CmpPowerBonus.Spawn(Grid_UIGrid.Transform);
            row.SetContent(milestone, level >= milestone.requirement);
            cmps.Add(row);
            if (level >= milestone.requirement)
                reached = row;
        }
        Grid_UIGrid.Reposition();
        Mask_UIScrollView.ForgetBounds();
        Mask_UIScrollView.ResetPosition();
        if (reached is not null)
            Mask_UIScrollView.InstaCenterOn(reached.transform);
    }

    /// <summary>The kind of milestones to show.</summary>
    public sealed class Contents() : UIRequest(UISubType.PopupPowerBonus, UIType.Popup)
    {
        public GenericMilestone.Type milestoneType;
    }
}
