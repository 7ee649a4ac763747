namespace Emberway.Tests.Content.Rules;

/// <summary>The tune of a boss begins with the boss, and not on the way there.</summary>
public sealed class BossesBringTheirTune : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var tunes = Game.Def.MonsterDefs.monsterDefs.Where(def => def.bossMusic != MusicType.NONE).Select(def => Tune(def.bossMusic)).ToHashSet();
        return from area in Game.Def.AdventureMap.mapAreaDefs
            where tunes.Contains(Tune(area.music))
            select $"{area.Name} plays {Tune(area.music)}, a boss's tune";
    }

    static string? Tune(MusicType music) => Audio.data.music.GetValueOrDefault(music)?.clipPath;
}
