using System.Numerics;

namespace Emberway.Tests.Monsters;

/// <summary>The game's real monsters, with their sprites and data.</summary>
public sealed class BestiaryTests : MonsterTest
{
    /// <summary>The data and the sprites must match: the monster's height, its reach and the area that its clip hits.</summary>
    [Fact]
    public void Every_melee_attack_of_a_monster_reaches_the_hero()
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

    [Fact]
    public void A_monster_definition_copies_the_values_of_another_one()
    {
        var strong = Kind(def => (def.damage, def.immortal, def.offsets.colliderRadius) = (55, true, 2));
        var copy = new MonsterDef { id = 5, paletteVariation = 3 };
        copy.CopyValues(strong);
        strong.offsets.colliderRadius = 1;
        Assert.Equal((5, 3, 55f, 100f, true, 2f), (copy.id, copy.paletteVariation, copy.damage, copy.hp, copy.immortal, copy.offsets.colliderRadius));
    }
}
