using Emberway.Tests.Run;

namespace Emberway.Tests.PlayMode;

/// <summary>Prepares the hero of a running game.</summary>
public sealed class TestHelper(TestGame game)
{
    public static CharacterClassInst Class => PlayerManager.CurrentClassInst!;

    /// <summary>A new player's gear, and neither abilities nor relics.</summary>
    public void ResetHero()
    {
        foreach (var slot in Class.GetGearSlots())
            slot.defId = -1;
        foreach (var id in PlayerManager.startingGear)
            CreateAndEquipGear(id);
        ResetAbilities();
        ResetRelics();
        game.Steps();
    }

    public static void CreateAndEquipGear(int defId)
    {
        PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(DefManager.GetGearDef(defId)!, Rarity.Basic, 1));
        PlayerManager.GetGearById(defId)!.EquipOnCurrentClass();
    }

    public static void ResetAbilities() => Class.abilityInstances.Clear();

    public static void ResetRelics() => Class.relicInstances.Clear();

    /// <summary>The hero's number, worked out anew.</summary>
    public static float ValueOf(Attrib attribute)
    {
        Game.player.RefreshAttributes();
        return Game.player.GetAttributeValue(attribute);
    }
}
