namespace Emberway.Tests.Content.Rules;

/// <summary>A monster's accuracy is subtracted from the hero's chance to dodge. It must leave something of what gear and skills promise.</summary>
public sealed class DodgesHappen : Rule
{
    const float HighestLevel = 99;
    const float Rogue = 5;

    public override IEnumerable<string> Broken(WholeContent content) =>
        from monster in Game.Def.MonsterDefs.monsterDefs
        where monster.accuracyBase + monster.accuracyGrowth * (HighestLevel - 1) >= Rogue
        select $"monster {monster.id} can't be dodged at level {HighestLevel}";
}
