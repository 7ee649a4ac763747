namespace Emberway.Tests.Content.Rules;

public sealed class WavesBringMonsters : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var wave in OrvDefinition.GetDefs<Wave>())
        {
            if (wave.monsterSpawnArgs.Length == 0)
                yield return $"wave {wave.id} is empty";
            foreach (var spawn in wave.monsterSpawnArgs.Where(spawn => !Game.Def.MonsterDefs.monsterDefs.Exists(def => def.id == spawn.id)))
                yield return $"wave {wave.id} calls monster {spawn.id}, which does not exist";
        }
    }
}
