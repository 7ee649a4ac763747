namespace Emberway.Tests.Content.Rules;

/// <summary>A summoning takes a monster and two companions of its kind, so some wave has to bring three of them together.</summary>
public sealed class SummonersMeet : Rule
{
    const int Circle = 3;

    public override IEnumerable<string> Broken(WholeContent content) =>
        Game
            .Def.MonsterDefs.monsterDefs.Where(monster =>
                monster.summonCycle != MonsterSummon.None
                && !OrvDefinition.GetDefs<Wave>().Any(wave => wave.monsterSpawnArgs.Any(group => group.id == monster.id && group.count >= Circle))
            )
            .Select(monster => $"monster {monster.id} never summons: no wave brings {Circle} of them at once");
}
