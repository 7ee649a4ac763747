/*
 * Stages hero podiums and keeps them animated. Fill prepares the wearer's level and the second
 * class, then calls Stage for each podium; Stage also records it in podiums, which Tick goes
 * through after the base class has ticked.
 */
namespace Emberway;

/// <summary>The podiums of two classes that the player owns: one at rest, one lighting up.</summary>
public class PodiumExhibit : WidgetExhibit
{
    readonly List<CmpHeroPodium> podiums = [];

    protected override string Name => "podium";

    protected override void Fill()
    {
        Wearer.level = 12;
        // Half of the level's experience, or 0 if the level has no definition.
        Wearer.currentXp = (DefManager.GetLevelDef(12)?.xp ?? 0) / 2;
        PlayerManager.AddClassInstance(new CharacterClassInst { classDefId = CharacterClass.Warrior, level = DefManager.MaxLevel });
        Stage(CharacterClass.Adventurer, 76);
        Stage(CharacterClass.Warrior, 226).FlashPlayerAndPodium();
    }

    protected CmpHeroPodium Stage(CharacterClass shown, float y)
    {
        var podium = CmpHeroPodium.Spawn(Board);
        // The count is read before the podium is added, so the indices run 0, 1.
        podium.Init(shown, true, podiums.Count);
        podium.ShowLevelStats(true, PlayerManager.GetClassInstance(shown));
        podiums.Add(podium);
        return Put(podium, 85, y);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        foreach (var podium in podiums)
            podium.Tick(dt);
    }
}
