using Emberway.Utils;

namespace Emberway;

/// <summary>The loot of a run, one line per type. The window opens, and the lines appear one after another.</summary>
public sealed class CmpLootCollected : OrvCmp
{
    const string CMP_NAME = "CmpLootCollected";
    const float OpenTime = 0.35f;
    const float LineDelay = 0.1f;
    const int LowestContainer = 3 * CmpMiniLoot.HEIGHT;

    static readonly Vector2 closed = new(145, 100);
    static readonly Vector2 open = new(145, 115);

    Transform LootCollectedTitle_T = null!;
    OrvLabel LootCollectedTitle_OrvLabel = null!;
    UISprite LootScrollBG_UISprite = null!;
    UIPanel LootScroll_UIPanel = null!;
    UIScrollView LootScroll_UIScrollView = null!;
    UICenterOnChild LootScroll_UICenterOnChild = null!;
    UIWidget LootContainer_UIWidget = null!;
    UIPanel LootScrollBar_UIPanel = null!;

    readonly List<CmpMiniLoot> lootItemComponents = [];

    public static CmpLootCollected Spawn(Transform parent)
    {
        var strip = UIComponents.ObjFromTemplate<CmpLootCollected>(CMP_NAME, parent)!;
        strip.SetSortOrder(1);
        strip.LootScroll_UICenterOnChild.Enabled = false;
        return strip;
    }

    /// <summary>The token of the title; by default the one for a run's loot.</summary>
    public string Title
    {
        set => LootCollectedTitle_OrvLabel.Token = value;
    }

    /// <summary>Popups start two orders above the screens, so that the list of a screen stays below them.</summary>
    public void SetSortOrder(int sortOrder) => LootScroll_UIPanel.SortingOrder = LootScrollBar_UIPanel.SortingOrder = sortOrder;

    public void SetContent(IReadOnlyList<ILootDrop> loot, Action<CmpMiniLoot>? clickCallback)
    {
        CleanupLootComponents();
        foreach (var drop in LootLists.Merge(loot))
        {
            var line = CmpMiniLoot.Spawn(LootContainer_UIWidget.Transform);
            line.SetContent(drop, lootItemComponents.Count, clickCallback);
            line.transform.LocalPosition = new Vector3(0, -CmpMiniLoot.HEIGHT / 2 - CmpMiniLoot.HEIGHT * lootItemComponents.Count, 0);
            lootItemComponents.Add(line);
        }
        LootContainer_UIWidget.SetSize(LootContainer_UIWidget.Width, int.Max(LowestContainer, CmpMiniLoot.HEIGHT * lootItemComponents.Count));
        ResetScroll();
    }

    public void CleanupLootComponents() => UIComponents.CleanupOrvCmpList(lootItemComponents);

    /// <summary>The line that shows exactly this drop; -1 when none does, as for drops that were merged.</summary>
    public int GetVisualIndexForLoot(ILootDrop loot) => lootItemComponents.FindIndex(line => line.loot == loot);

    void ResetScroll()
    {
        LootScroll_UIScrollView.ForgetBounds();
        LootScroll_UIScrollView.ResetPosition();
        LootScroll_UIScrollView.Restrict();
    }

    /// <param name="scrollToBottom">Scrolls to the newest line.</param>
    public IEnumerator TransInCR(bool scrollToBottom)
    {
        ShowInside(false);
        LootScrollBG_UISprite.Object.SetActive(true);
        Game.StartCR(TweenRoutines.Fade(LootScrollBG_UISprite, 0, 1, LineDelay));
        yield return TweenRoutines.SizeChange(LootScrollBG_UISprite, closed, open, OpenTime, UI.curves.hugeOverShoot);
        LootScrollBG_UISprite.Size = open;
        ShowInside(true);
        ResetScroll();
        foreach (var line in lootItemComponents)
            line.gameObject.SetActive(false);
        LootScroll_UICenterOnChild.Enabled = scrollToBottom;
        foreach (var line in lootItemComponents)
        {
            yield return line.PopCR(LineDelay);
            if (scrollToBottom)
                LootScroll_UICenterOnChild.CenterOn(line.transform);
        }
        LootScroll_UICenterOnChild.Enabled = false;
    }

    void ShowInside(bool shown)
    {
        foreach (var part in (Transform[])[LootCollectedTitle_T, LootScroll_UIPanel.Transform, LootScrollBar_UIPanel.Transform])
            part.Object.SetActive(shown);
    }

    public override void Destroy()
    {
        CleanupLootComponents();
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
