/*
 * Stacks cards for abilities and classes from the top of the board downwards. Fill first gives the
 * wearer two abilities, so that the later queries find known ones, then hands each choice to Card.
 * Card moves top on by the card's height, so the order of the calls is the order on the screen.
 */
namespace Emberway;

/// <summary>Abilities and classes, as on the hero screen.</summary>
public sealed class LearningExhibit : WidgetExhibit
{
    float top = 24;

    protected override string Name => "learning";

    protected override void Fill()
    {
        PlayerManager.ModifyGold(5000, true);
        Wearer.TryAddingAbilities([6, 4], false);
        Wearer.GetAbilityInstance(6)!.isNew = false;
        Wearer.Equip(EquipSlotType.Ability, 0, 6);
        var abilities = Wearer.GetAllAbilityInventoryItems();
        var known = abilities.Where(ability => Wearer.GetAbilityInstance(ability.def.id) is not null).ToList();
        // Skipping the first before taking the last keeps a single known ability from being shown
        // twice.
        foreach (var ability in known.Take(1).Concat(known.Skip(1).TakeLast(1)))
            Card(ability);
        // Find returns null if nothing matches; Card then adds nothing and leaves no gap.
        Card(abilities.Find(ability => Wearer.GetAbilityInstance(ability.def.id) is null && ability.def.playerReqLevel <= Wearer.level));
        Card(abilities.Find(ability => ability.def.playerReqLevel > Wearer.level));
        foreach (var id in new[] { CharacterClass.Adventurer, CharacterClass.Mage, CharacterClass.Rogue })
            Card(DefManager.GetCharacterDefForClass(id));
    }

    void Card(IInventoryItem? thing)
    {
        if (thing is null)
            return;
        var card = CmpInventoryItem.Spawn(Board);
        card.SetContent(thing, 0);
        Put(card, 85, top);
        top += card.Height;
    }
}
