/*
 * Checks how an actor takes, renews, ticks and loses status effects. Each test puts definitions
 * into DefManager with Define, hands effects to the actor with Give and lets time pass with Run.
 * TestActor records the blows and the healing it receives. The actor is new for each test, but the
 * definitions and Game.player are static, so Dispose has to reset them.
 */
using Emberway.Engine;

namespace Emberway.Tests.Combat;

public sealed class StatusEffectTests : IDisposable
{
    /// <summary>
    /// A quarter is exact in binary, so adding up many steps does not drift away from whole
    /// seconds.
    /// </summary>
    const float Step = 0.25f;

    readonly TestActor actor = new();
    int changes;

    public StatusEffectTests()
    {
        EngineAssets.Register();
        EngineAssets.AddGameFolders();
        actor.OnStatusEffectsChanged += _ => changes++;
    }

    public void Dispose()
    {
        Game.player = null!;
        DefManager._statusEffects = [];
        Launcher.Stop();
    }

    /// <summary>
    /// Registers a definition that lasts 3 seconds unless the callback changes it. An existing
    /// definition of the same type is replaced.
    /// </summary>
    static StatusEffectDef Define(StatusEffectType type, Action<StatusEffectDef>? set = null)
    {
        var def = new StatusEffectDef
        {
            id = (int)type,
            type = type,
            duration = 3,
        };
        set?.Invoke(def);
        DefManager._statusEffects[type] = def;
        return def;
    }

    /// <summary>
    /// Also checks whether the actor accepts the effect. The returned object need not be the one
    /// the actor keeps, as a repeated effect may just renew the one it already has.
    /// </summary>
    StatusEffect Give(StatusEffectType type, int level = 1, bool taken = true)
    {
        var effect = new StatusEffect(type, null, level);
        Assert.Equal(taken, actor.AddStatusEffect(effect));
        return effect;
    }

    /// <summary>
    /// Rounds up to whole steps: 2 seconds are eight ticks.
    /// </summary>
    void Run(float seconds)
    {
        for (var time = 0f; time < seconds; time += Step)
            actor.Tick(Step);
    }

    /// <summary>
    /// The base damage is 0.3 in each row, yet just Cursed deals that amount. The others have
    /// damage rules of their own, and the last column tells whether the blow ignores defence.
    /// </summary>
    [Theory]
    [InlineData(StatusEffectType.Burn, 50, true)]
    [InlineData(StatusEffectType.Poison, 15, true)]
    [InlineData(StatusEffectType.Frost, 25, true)]
    [InlineData(StatusEffectType.Venom, 25, true)]
    [InlineData(StatusEffectType.Bleed, 50, false)]
    [InlineData(StatusEffectType.Cursed, 0.3f, false)]
    public void Damage_over_time_starts_at_once_and_repeats_at_its_interval(StatusEffectType type, float amount, bool pastDefence)
    {
        Define(type, def =>
        {
            (def.duration, def.effectInterval, def.hasDamageOverTime) = (6, 1, true);
            def.damageOverTime.damageBase = 0.3f;
        });
        Give(type);
        // The first blow falls on the first tick, without waiting for an interval. With 6 seconds
        // and an interval of 1 that makes six blows, at the start and after 1 to 5 seconds, and
        // none at the end.
        actor.Tick(Step);
        Assert.Single(actor.blows);
        Run(6);

        Assert.Equal(6, actor.blows.Count);
        Assert.All(actor.blows, blow => Assert.Equal((amount, pastDefence, true), (blow.amount, blow.ignoresDefense, blow.fromDot)));
        Assert.False(actor.HasStatusEffect(type));
        Assert.Empty(actor.curNegativeStatEffectTypes);
    }

    [Fact]
    public void Changed_damage_of_one_tick_does_not_affect_the_next_tick()
    {
        Define(StatusEffectType.Burn, def => (def.effectInterval, def.hasDamageOverTime) = (1, true));
        // The doubling must act on the amount of one blow alone. If it reached the stored damage,
        // the blows would grow from 100 to 200 and 400.
        actor.onBlow = blow => blow.amount *= 2;
        Give(StatusEffectType.Burn);
        Run(3);
        Assert.All(actor.blows, blow => Assert.Equal(100, blow.amount));
    }

    [Fact]
    public void A_repeated_status_effect_restarts_with_the_higher_level()
    {
        Define(StatusEffectType.StrUp, def =>
        {
            (def.isPositive, def.durationGrowth, def.applyAttributesToTarget) = (true, 1, true);
            def.attributes =
            [
                new StatusEffectAttribute
                {
                    attribute = Attrib.Strength,
                    baseValue = 10,
                    growthValue = 5,
                },
            ];
        });
        // Both values grow from the second level on. Level 2 gives 3 + 1 = 4 seconds and 10 + 5 =
        // 15 strength, and level 5 gives 7 seconds and 30 strength.
        var first = Give(StatusEffectType.StrUp, 2);
        Run(2);
        // A lower level is accepted and restarts the time, but the effect keeps level 2 and its
        // strength.
        Give(StatusEffectType.StrUp);
        Assert.Equal((2, 4f, 15f), (first.level, first.currentDuration, actor.GetAttributeValue(Attrib.Strength)));
        Give(StatusEffectType.StrUp, 5);
        Assert.Equal((5, 7f, 30f), (first.level, first.currentDuration, actor.GetAttributeValue(Attrib.Strength)));
        Assert.Same(first, Assert.Single(actor.GetStatusEffectsOfType(StatusEffectType.StrUp)));

        actor.RemoveAllPositiveStatusEffects();
        Assert.Equal(0, actor.GetAttributeValue(Attrib.Strength));
        // Three gifts and one removal each report one change, and the ticks in between report
        // none.
        Assert.Equal(4, changes);
    }

    [Fact]
    public void Stacked_status_effects_have_a_limit_and_the_newest_is_removed_first()
    {
        Define(StatusEffectType.Souls, def => (def.isPositive, def.stackingType, def.maxStackAmount) = (true, StatusEffectStackingType.Stacking, 5));
        // No stack limit is set here, and even the first Harvester is refused. The refused effect
        // must not be listed as a negative type either.
        Define(StatusEffectType.Harvester, def => def.stackingType = StatusEffectStackingType.Stacking);
        var souls = Enumerable.Range(1, 5).Select(level => Give(StatusEffectType.Souls, level)).ToArray();
        Give(StatusEffectType.Souls, 6, taken: false);
        Give(StatusEffectType.Harvester, 1, taken: false);
        Assert.Empty(actor.curNegativeStatEffectTypes);

        actor.RemoveStatusEffectType(StatusEffectType.Souls, 2);
        // Removing two takes the newest, levels 4 and 5, and leaves the first three in their
        // order.
        Assert.Equal(souls[..3], actor.GetStatusEffectsOfType(StatusEffectType.Souls));
    }

    /// <summary>
    /// A resistance of 250 times the factor 0.4 makes 100, which blocks each try. Zero and negative
    /// values block nothing, and the last row shows that the definition can switch resistance off.
    /// </summary>
    [Theory]
    [InlineData(250, true, false)]
    [InlineData(0, true, true)]
    [InlineData(-10, true, true)]
    [InlineData(250, false, true)]
    public void Resistance_blocks_only_status_effects_that_can_be_resisted(float resist, bool canBeResisted, bool taken)
    {
        Game.Def.resistAilmentFactor = 0.4f;
        Define(StatusEffectType.Slow, def => def.canBeResisted = canBeResisted);
        actor.attributes.SetBaseValue(Attrib.Resist, resist);
        // Twenty tries make a result that depends on luck very likely to show.
        for (var i = 0; i < 20; i++)
            Give(StatusEffectType.Slow, taken: taken);
    }

    [Fact]
    public void An_actor_immune_to_poison_is_not_poisoned()
    {
        Define(StatusEffectType.Poison);
        actor.attributes.SetBaseValue(Attrib.ImmuneToPoison, 1);
        Give(StatusEffectType.Poison, taken: false);
    }

    [Fact]
    public void Positive_status_effects_do_not_run_out_at_an_outpost()
    {
        Game.player = new Player { onSection = new MapSection { currentNode = new MapNodeDef { nodeType = MapNodeType_NOT_USED.Outpost } } };
        Define(StatusEffectType.Haste, def => def.isPositive = true);
        Define(StatusEffectType.Slow);
        Give(StatusEffectType.Haste);
        Give(StatusEffectType.Slow);
        // Five seconds outlast the duration of 3, so Slow ends while Haste is held by the outpost.
        Run(5);
        Assert.True(actor.HasStatusEffect(StatusEffectType.Haste));
        Assert.False(actor.HasStatusEffect(StatusEffectType.Slow));
    }

    [Fact]
    public void A_status_effect_given_to_two_actors_acts_on_both()
    {
        Define(StatusEffectType.Burn, def => (def.effectInterval, def.hasDamageOverTime) = (1, true));
        var other = new TestActor();
        // One effect object goes to both actors. Each must get its own first blow, so the tick of
        // one may not use up the time of the other.
        other.AddStatusEffect(Give(StatusEffectType.Burn));
        actor.Tick(Step);
        other.Tick(Step);
        Assert.Single(actor.blows);
        Assert.Single(other.blows);
    }

    [Fact]
    public void Status_effects_can_be_cleared_while_they_are_updated()
    {
        Define(StatusEffectType.Burn, def => (def.effectInterval, def.hasDamageOverTime) = (1, true));
        Define(StatusEffectType.HPRegen, def => def.effectInterval = 1);
        var ended = 0;
        Give(StatusEffectType.Burn).OnRemoval = () => ended++;
        Give(StatusEffectType.HPRegen);
        // The first blow clears the list in the middle of the actor's tick. Burn was given first,
        // so HPRegen is gone before it can heal, and the removal callback runs exactly once.
        actor.onBlow = _ => actor.ClearStatusEffects();
        Run(2);
        Assert.Equal((1, 1, 0f), (actor.blows.Count, ended, actor.healed));
        Assert.Empty(actor.curNegativeStatEffectTypes);
    }

    [Fact]
    public void An_unknown_effect_is_reported_and_does_nothing()
    {
        // No definition is registered for Web. The actor still accepts the effect, but no longer
        // has it after one tick.
        Give(StatusEffectType.Web);
        Run(Step);
        Assert.False(actor.HasStatusEffect(StatusEffectType.Web));
    }
}
