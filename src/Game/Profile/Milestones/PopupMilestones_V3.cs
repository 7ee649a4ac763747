namespace Emberway;

/// <summary>All rewards for map stars. The list opens at the next reward to reach.</summary>
public sealed class PopupMilestones_V3 : UIWindow
{
    UIScrollView Mask_UIScrollView = null!;
    UIGrid Grid_UIGrid = null!;
    OrvButton Close_OrvButton = null!;

    readonly List<CmpStarMilestone> cmps = [];
    CmpStarMilestone? highestCmp;

    protected override void OnMade()
    {
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
    }

    public override void Init()
    {
        base.Init();
        foreach (var def in AI_DefManager.milestoneData.defs.Where(def => def.enabled).OrderBy(def => def.starRequirement))
        {
            var row = CmpStarMilestone.Spawn(Grid_UIGrid.Transform);
            row.transform.SiblingIndex = cmps.Count;
            row.SetContent(def);
            cmps.Add(row);
        }
        highestCmp = cmps.Exists(row => !row.locked) ? cmps.Find(row => row.locked) ?? cmps[^1] : null;
        Grid_UIGrid.Reposition();
        Mask_UIScrollView.ResetPosition();
        if (highestCmp is null)
            return;
        Mask_UIScrollView.Panel.InstaCenterOnPanel(highestCmp.transform.Position, CanMoveH: false, CanMoveV: true, clampWithinBounds: true);
        // The scroll bar follows.
        Mask_UIScrollView.ForgetBounds();
    }

    protected override IEnumerator TransInCR()
    {
        yield return base.TransInCR();
        highestCmp?.StarIcon_UISprite.Sparkle(2, 5, 0.05f);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(cmps);
    }
}
