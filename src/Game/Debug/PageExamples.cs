/*
 * Shows a hub sub-screen, or one prepared state of it: Open picks an action by view and index, and
 * falls back to the plain sub-screen for a view that has no entry.
 */
namespace Emberway;

/// <summary>The hub's sub-screens for <see cref="ViewExhibit"/>: first as a new player finds them, then for one who has come far.</summary>
static class PageExamples
{
    static readonly Dictionary<UISubType, Action[]> examples = new()
    {
        [UISubType.SubScreenGear_V3] =
        [
            () => UI.ShowGearShop(SubScreenGear_V3.Tab.Weapon),
            () => Shop(SubScreenGear_V3.Tab.Weapon, 1),
            () => Shop(SubScreenGear_V3.Tab.Armor, 288),
            () => Shop(SubScreenGear_V3.Tab.Weapon, 21),
            () => Shop(SubScreenGear_V3.Tab.Accessory, 403),
        ],
    };

    public static void Open(UISubType view, int which)
    {
        // Index 0 opens the page on the profile as it stands; a higher index calls Enrich first,
        // before the page is shown.
        if (which > 0)
            HubExhibit.Enrich();
        if (examples.TryGetValue(view, out var open))
            open[which]();
        else
            UI.ShowSubScreen(view);
    }

    static void Shop(SubScreenGear_V3.Tab tab, int gearDefId)
    {
        UI.ShowGearShop(tab);
        // The cell is looked up when the 0.5 delay ends, not now, so the shop has time to fill its
        // list. The id must be one that the chosen tab lists.
        Game.DelayedFunction(() => SubScreenGear_V3.instance!.cmps.Find(cell => cell.def.id == gearDefId)!.Clicked(), 0.5f);
    }
}
