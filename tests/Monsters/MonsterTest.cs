using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Monsters;

/// <summary>A hero with 100 health at the origin, and monsters whose clips last half a second.</summary>
public abstract class MonsterTest : World.WorldTest
{
    protected readonly Player hero;

    protected MonsterTest()
    {
        DefManager.monsterGlobalDataFile = new MonstersGlobalDataFile
        {
            eliteValues = new()
            {
                spawnChance = 0,
                HP_Multiplier = 2,
                sizeMod = 1.5f,
            },
        };
        DefManager._monsterTierRewards = Enum.GetValues<MonsterTier>()
            .ToDictionary(
                tier => tier,
                tier => new MonsterTierValues
                {
                    tier = tier,
                    baseXp = 5,
                    goldChance = 100,
                    baseGold = 7,
                    goldDroplets = 3,
                }
            );
        (DefManager._monsterPositiveLevelModifiers, DefManager._monsterNegativeLevelModifiers) = ([], []);
        Game.Def.monsterPathing.aiUpdateTime = 0.1f;
        Game.player = hero = ActorFactory.CreatePlayer();
        hero.attributes.SetBaseValue(Attrib.Health, 100);
        hero.ResetHP();
    }

    protected static MonsterDef Kind(Action<MonsterDef>? set = null, params string[] clips)
    {
        var def = new MonsterDef
        {
            id = 900,
            hp = 100,
            hpGrowth = 10,
            damage = 10,
            moveSpeedRandOffset = 0,
            cachedAnims = new MonsterAnimations(),
            monsterStateDef = Doing(MonsterStateAction.None),
        };
        foreach (var clip in clips.Append("idle").Append("walk"))
            typeof(MonsterAnimations).GetField(clip)!.SetValue(def.cachedAnims, Clip(clip is "idle" or "walk"));
        set?.Invoke(def);
        def.Init();
        def.cachedAnims.Init();
        return def;
    }

    /// <summary>A clip of three frames, with an optional event on the middle one.</summary>
    protected static OrvAnimationClip Clip(bool loop = false, string? message = null)
    {
        var clip = new OrvAnimationClip { loop = loop, Name = "clip" };
        for (var i = 0; i < 3; i++)
            clip.frames.Add(
                new OrvAnimationFrame
                {
                    time = 0.15f,
                    alpha = -1,
                    enterData = new() { stringValue = i == 1 ? message : null },
                }
            );
        return clip;
    }

    /// <summary>A state with a single action.</summary>
    protected static MonsterStateDef Doing(MonsterStateAction action) =>
        new() { monsterStates = [new() { monsterDecisions = new() { monsterDecisions = [new() { action = action }] } }] };

    protected static Monster Make(MonsterDef def, int level = 1, float y = 4) => ActorFactory.CreateMonster(def, level, -1, new Vector3(0, y, 0))!;

    protected static DamageData Blow(float amount, object? source = null) =>
        new()
        {
            amount = amount,
            source = source,
            ignoresDefense = true,
        };

    /// <summary>Runs the part of a step that concerns monsters.</summary>
    protected static void Steps(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            Clock.BeginStep();
            ActorFactory.UpdateActiveMonstersOnScreen();
            OrvAnimator.UpdateActiveAnimators(Clock.StepLength);
            Game.UpdateMonsters(Clock.StepLength);
            Game.UpdateGenEffects(Clock.StepLength);
            Routines.Advance(Clock.StepLength);
        }
    }

    protected static void Seconds(float seconds) => Steps((int)MathF.Round(seconds / Clock.StepLength));
}
