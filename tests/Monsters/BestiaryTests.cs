using System.Numerics;

namespace Emberway.Tests.Monsters;

/// <summary>The monsters of the game, as they are drawn and described.</summary>
public sealed class BestiaryTests : MonsterTest
{
    /// <summary>Numbers and sprites have to agree for this: how high it stands, how far it reaches and what its clip strikes.</summary>
    [Fact]
    public void Every_blow_reaches_the_hero()
    {
        DefManager.LoadAllDefs(true);
        var missed = new List<string>();
        var struck = false;
        hero.OnMonsterAttackAttempt += monster => struck |= monster.WillDoMeleeDmgToPlayer();
        foreach (var def in Game.Def.MonsterDefs.monsterDefs)
        {
            foreach (var clip in new[] { MonsterAnimations.MELEEATTACK, MonsterAnimations.MELEEATTACK2, MonsterAnimations.MELEEATTACK_DAMAGED })
            {
                var monster = Make(def);
                (monster.currentAIType, struck) = (MonsterAIType.None, false);
                monster.Position = new Vector3(monster.GetMeleeFinalAttackPos(), 0);
                if (!monster.TryPlayAnimation(clip))
                    continue;
                Seconds(1.5f);
                if (!struck)
                    missed.Add($"{def.id} {clip}");
                Game.DespawnRemainingMonsters();
            }
        }
        Assert.Empty(missed);
    }
}
