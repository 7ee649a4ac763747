/*
 * Lays out the enabled relics in groups from top to bottom and shows the details of the one that
 * is clicked. Init builds the groups anew from the definitions and then calls ShowOffer, which
 * reads the fresh cells. It runs again after a purchase, and Present then selects the relic and
 * scrolls to it through the same ClickedCmp that a click uses.
 */
namespace Emberway;

/// <summary>All relics, group by group, and how many of each the current class has found.</summary>
public sealed partial class SubScreenRelics_V3 : HubPage
{
    const float UntitledGap = 3.5f;

    Transform Groups_T = null!;
    UIScrollView Mask_UIScrollView = null!;
    UISprite RelicIcon_UISprite = null!;
    Transform LockFade_T = null!;
    UILabel RelicTitleLabel_UILabel = null!;
    UILabel DescriptionLabel_UILabel = null!;
    UILabel CurrentLabel_UILabel = null!;
    UILabel AmountLabel_UILabel = null!;

    public readonly List<CmpRelicGroup> cmps = [];
    public CmpRelic? selectedRelic;

    /// <summary>Between two groups.</summary>
    public float sectionSpacingY = 8;

    static IEnumerable<Relic> relicDefs => AI_DefManager.relicsData.relics.Where(relic => relic.enabled);

    static IEnumerable<IGrouping<int, Relic>> relicGroups => relicDefs.GroupBy(relic => relic.group).OrderBy(group => group.Key);

    IEnumerable<CmpRelic> Cells => cmps.SelectMany(group => group.cmps);

    protected override void OnMade()
    {
        base.OnMade();
        RandomRelicBuyButton_OrvButton.Subscribe(PurchaseRandomRelic);
    }

    public override void Init()
    {
        base.Init();
        // Init also runs after a purchase, with no Cleanup in between, so the old groups must go
        // first or they would be listed twice.
        UIComponents.CleanupOrvCmpList(cmps);
        var y = 0f;
        foreach (var relics in relicGroups)
        {
            var title = Relic.GetGroupName(relics.Key);
            var group = CmpRelicGroup.Spawn(Groups_T);
            group.transform.LocalPosition = new Vector3(0, y, 0);
            // The last argument is true only for the first group, because the group is added to
            // cmps afterwards.
            group.SetContent(title, Relic.GetGroupDesc(relics.Key), relics, ClickedCmp, cmps.Count == 0);
            cmps.Add(group);
            // Positions run downwards. With a height of 40, a titled group puts the next one 40 +
            // 8 = 48 lower, an untitled one 40 + 8 * 3.5 = 68 lower.
            y -= group.finalBounds.Size.Y + sectionSpacingY * (title == "" ? UntitledGap : 1);
        }
        Mask_UIScrollView.ForgetBounds();
        Mask_UIScrollView.ResetPosition();
        ShowOffer();
    }

    void ClickedCmp(CmpRelic cell)
    {
        selectedRelic = cell;
        foreach (var other in Cells)
            other.Select(false);
        cell.Refresh();
        cell.Select(true);
        RelicIcon_UISprite.Sprite = cell.def.Icon;
        LockFade_T.SetActive(!cell.owned);
        RelicTitleLabel_UILabel.Text = cell.def.Name;
        DescriptionLabel_UILabel.Text = cell.def.Desc;
        CurrentLabel_UILabel.Text = cell.inst is { } owned ? cell.def.Total(owned.level) : "--";
        AmountLabel_UILabel.Text = cell.Amount;
    }

    /// <summary>Selects it, and scrolls to its group.</summary>
    void Present(Relic relic)
    {
        // A relic that is in no group, for instance a disabled one, leaves selection and scroll as
        // they are.
        if (cmps.Find(group => group.cmps.Exists(cell => cell.def == relic)) is not { } home)
            return;
        ClickedCmp(home.cmps.Find(cell => cell.def == relic)!);
        // Counts on the view standing where Init's reset left it: a group at y -96 moves the view
        // by +96, and Restrict then keeps it within its limits.
        Mask_UIScrollView.MoveBy(new Vector2(0, -home.transform.LocalPosition.Y));
        Mask_UIScrollView.Restrict();
    }

    protected override void TryClose()
    {
        if (!purchasingRelic)
            base.TryClose();
    }

    protected override IEnumerator TransOutCR()
    {
        Game.player.RefreshAttributes();
        return base.TransOutCR();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(cmps);
        selectedRelic = null;
    }
}
