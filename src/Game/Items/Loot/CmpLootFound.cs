namespace Emberway;

/// <summary>The cards of found things, in a row that can be scrolled.</summary>
public sealed class CmpLootFound : OrvCmp
{
    const string CMP_NAME = "CmpLootFound";

    /// <summary>The number of cards that fit without scrolling.</summary>
    const int Fit = 2;

    UIPanel LootScroll_UIPanel = null!;
    UIScrollView LootScroll_UIScrollView = null!;
    UIGrid LootGrid_UIGrid = null!;

    readonly List<CmpLootItem> _cmpLootItems = [];

    public static CmpLootFound Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpLootFound>(CMP_NAME, parent)!;

    public void SetContent(IReadOnlyList<ILootDrop> lootItems)
    {
        UIComponents.CleanupOrvCmpList(_cmpLootItems);
        foreach (var drop in lootItems)
        {
            var card = CmpLootItem.Spawn(LootGrid_UIGrid.Transform);
            card.SetContent(drop, _cmpLootItems.Count, lootItems.Count > Fit);
            _cmpLootItems.Add(card);
        }
        LootGrid_UIGrid.Reposition();
    }

    /// <summary>Called once the row is visible and has its size: a long row starts at its first card, a short one is centred.</summary>
    public void Rewind()
    {
        LootScroll_UIScrollView.ResetPosition();
        if (_cmpLootItems.Count <= Fit)
            LootScroll_UIPanel.InstaCenterOnPanel(LootGrid_UIGrid.Transform.Position, CanMoveH: true, CanMoveV: false);
    }

    public override void Destroy()
    {
        UIComponents.CleanupOrvCmpList(_cmpLootItems);
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
