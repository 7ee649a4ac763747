namespace Emberway;

/// <summary>A reward for stars on the map, dark until the player has enough of them.</summary>
public sealed class CmpStarMilestone : OrvCmp
{
    public const string CMP_NAME = "CmpStarMilestone";

    UISprite CmpStarMilestone_UISprite = null!;
    UISprite MilestoneIcon_UISprite = null!;
    UILabel TitleLabel_UILabel = null!;
    UILabel DescriptionLabel_UILabel = null!;
    UILabel StarLabel_UILabel = null!;
    public UISprite StarIcon_UISprite = null!;
    Transform Lock_T = null!;

    public StarMilestone def = null!;
    public bool locked;

    public static CmpStarMilestone Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpStarMilestone>(CMP_NAME, parent)!;

    public void SetContent(StarMilestone milestone)
    {
        def = milestone;
        locked = PlayerManager.Stars < def.starRequirement;
        Lock_T.SetActive(locked);
        MilestoneIcon_UISprite.Color = CmpStarMilestone_UISprite.Color = locked ? Colors.DISABLED_COLOR : Colors.WHITE;
        TitleLabel_UILabel.Color = DescriptionLabel_UILabel.Color = locked ? Colors.DISABLED_WORDS : Colors.WHITE;
        MilestoneIcon_UISprite.Sprite = def.Icon;
        TitleLabel_UILabel.Text = def.Name;
        StarLabel_UILabel.Text = $"{def.starRequirement}";
        DescriptionLabel_UILabel.Text = def.Desc;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
