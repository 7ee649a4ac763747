namespace Emberway;

/// <summary>The cards of what was found, in a row that can be pulled along.</summary>
public sealed partial class CmpLootFound : OrvCmp
{
    const string CMP_NAME = "CmpLootFound";

    /// <summary>More can be pulled along.</summary>
    const int Fit = 2;
    const int Seen = 3;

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
        // A few stand in the middle; a long row begins with its first card.
        LootGrid_UIGrid.Transform.LocalPosition = new Vector3(int.Max(0, lootItems.Count - Seen) * LootGrid_UIGrid.CellWidth / 2f, 0, 0);
        LootScroll_UIScrollView.ForgetBounds();
        LootScroll_UIScrollView.ResetPosition();
        LootScroll_UIScrollView.Restrict();
    }

    public override void Destroy()
    {
        UIComponents.CleanupOrvCmpList(_cmpLootItems);
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
