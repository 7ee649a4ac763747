using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>Every monster has clips. Without them it fights, but can't be seen.</summary>
public sealed class MonstersAreDrawn : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        Game
            .Def.MonsterDefs.monsterDefs.Where(monster => Resources.Load<MonsterAnimations>($"MonsterAnims/MonsterAnim_{monster.id}") is null)
            .Select(monster =>
                $"monster {monster.id} has no clips: no model in tools/Forge has this Number and a clip \"walk\", and there is no content/tuning/MonsterAnims/MonsterAnim_{monster.id}.json"
            );
}
