/*
 * Fills a titled grid with one tile per ability, in the order given, and can click the first one
 * for the player.
 */
namespace Emberway;

public sealed class CmpAbilityGroup : CmpTitledGroup<CmpAbility>
{
    public const string CMP_NAME = "CmpAbilityGroup";

    public static CmpAbilityGroup Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpAbilityGroup>(CMP_NAME, parent)!;

    /// <param name="clickFirst">Selects the first ability.</param>
    public void SetContent(string title, string subtitle, IEnumerable<Ability_Def> abilities, Action<CmpAbility, bool>? clicked, bool clickFirst)
    {
        Begin(title, subtitle);
        foreach (var ability in abilities)
        {
            var tile = CmpAbility.Spawn(Grid_UIGrid.Transform);
            // Set before the tile is added, so the first gets 0 and the order follows the list.
            tile.transform.SiblingIndex = cmps.Count;
            tile.SetContent(ability, clicked);
            cmps.Add(tile);
            // The handler runs at once, before the remaining tiles exist.
            if (clickFirst && cmps.Count == 1)
                tile.Clicked();
        }
        End();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
