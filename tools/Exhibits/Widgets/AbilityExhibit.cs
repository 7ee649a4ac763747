namespace Emberway;

/// <summary>Abilities in their groups, as on the ability screen.</summary>
public sealed class AbilityExhibit : WidgetExhibit
{
    protected override string Name => "abilities";

    protected override void Fill()
    {
        PlayerManager.ModifyGold(5000, true);
        Wearer.level = 12;
        Wearer.TryAddingAbilities([3, 6, 4], false);
        Wearer.GetAbilityInstance(3)!.isNew = Wearer.GetAbilityInstance(4)!.isNew = false;
        for (var i = 0; i < 3; i++)
        {
            var slot = CmpAbility.Spawn(Board);
            slot.SetContent(i == 0 ? DefManager.GetAbilityDef(3) : null, null);
            slot.EnableEquipMode(i > 0);
            Put(slot, 49 + i * 36, 22);
        }
        var top = 46f;
        foreach (var group in AI_DefManager.abilityData.defs.GroupBy(def => def.group).OrderBy(group => group.Key))
        {
            var shown = CmpAbilityGroup.Spawn(Board);
            shown.SetContent(
                Ability_Def.GetGroupName(group.Key),
                Ability_Def.GetGroupDesc(group.Key),
                group.OrderBy(def => def.sortOrder),
                (tile, _) => tile.SetSelected(true),
                group.Key == 0
            );
            Put(shown, 85, top);
            top += shown.finalBounds.Height + 6;
        }
    }
}
