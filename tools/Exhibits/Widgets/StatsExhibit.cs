/*
 * Shows two panels of the hero's attributes with a gear slot between them. The upper panel is
 * refreshed without a slot; the lower one gets the slot with other gear to compare against, so
 * that slot must have its content before the second call of Show.
 */
namespace Emberway;

/// <summary>The hero's attributes: the current values, and the values with another weapon.</summary>
public sealed class StatsExhibit : WidgetExhibit
{
    protected override string Name => "stats";

    protected override void Fill()
    {
        var plain = CmpCharacterStats.Spawn(Board, showCharacterSelect: false, showStatPopup: true);
        Show(plain, 50, null);
        var slot = CmpInventorySlot.Spawn(Board);
        slot.SetContent(
            new GearInstance
            {
                gearDefId = 10,
                rarity = Rarity.Mythic,
                level = 20,
            },
            Wearer
        );
        Put(slot, 85, 115);
        var compared = CmpCharacterStats.Spawn(Board, showCharacterSelect: true, showStatPopup: true);
        Show(compared, 180, slot);
    }

    /// <summary>
    /// A null slot means that there is nothing to compare with.
    /// </summary>
    void Show(CmpCharacterStats panel, float y, CmpInventorySlot? slot)
    {
        panel.Refresh();
        panel.RefreshStats(slot);
        Put(panel, 85, y);
    }
}
