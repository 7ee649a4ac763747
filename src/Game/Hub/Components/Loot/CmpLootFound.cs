namespace Emberway;

/// <summary>The cards of what was found, in a row that can be pulled along.</summary>
public sealed class CmpLootFound : OrvCmp
{
    const string CMP_NAME = "CmpLootFound";

    /// <summary>More don't fit beside each other.</summary>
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

    /// <summary>Once it can be seen and measured: a long row begins with its first card, a short one stands in the middle.</summary>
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
