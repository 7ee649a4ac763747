/*
 * Checks effects that run over several steps: a spinner that circles a master object, an emitter
 * that releases pieces at a rate, and the cleanup of battle effects. The pieces of the first two
 * land in Game.currentGenEffects, which the tests count after set amounts of time. The master
 * stays at the origin, so the position of a piece is also its offset from it.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Combat;

public sealed class SpinnerTests : EffectTest
{
    readonly Transform master = new SceneObject("Master").Transform;

    [Fact]
    public void Rings_of_a_spinner_widen_turn_and_end_one_by_one()
    {
        Define(new() { idleClip = Clip("Idle", 2, true) });
        var spin = Game.Run(new GenEffectSpinner(new GenEffectSpinnerData { genEffectType = Tested }, master).SpinEffectCR());
        Steps(30);
        Assert.Equal(6, Game.currentGenEffects.Count);
        var first = Game.currentGenEffects[0].Transform.Position;
        // Neighbours in the list form a ring of two, on opposite sides of the master.
        Assert.Equal(-first, Game.currentGenEffects[1].Transform.Position, (a, b) => Vector3.Distance(a, b) < 1e-3f);
        Assert.InRange(first.Length(), 1.4f, 1.6f);
        Assert.True(first.X < 0);

        // Paused steps must not count. The spinner is over after 75 played steps, so 30 plus these
        // 60 would already have ended it.
        Game.state = GameState.Paused;
        Steps(60);
        Game.state = GameState.Playing;
        Assert.Equal(6, Game.currentGenEffects.Count);
        // After 63 played steps one ring of two has gone, and after 75 the others and the
        // coroutine have ended too.
        Steps(33);
        Assert.Equal(4, Game.currentGenEffects.Count);
        Steps(12);
        Assert.False(spin.Running);
        Assert.Empty(Game.currentGenEffects);
    }

    [Fact]
    public void An_effect_emitter_keeps_its_delay_and_rate_and_does_not_change_its_definition()
    {
        Define(new() { idleClip = Clip("Idle", 2, true) });
        var record = new GeneffectEmitter
        {
            genEffectTypes = [Tested],
            emitDelay = 1,
            emitRate = 0.5f,
            emitWidth = 2,
            emitRotation = 90,
            emitPosition = new(3, 0),
            useParentOffset = true,
        };
        // Without effect types there is nothing to emit, and Init answers null.
        Assert.Null(new GeneffectEmitter().Init(master));
        // The second round starts from the same record. It gives the same counts only if the first
        // run left the delay and the timing in it untouched.
        for (var round = 0; round < 2; round++)
        {
            var emitter = record.Init(master)!;
            // The first piece is due at delay plus rate, 1.5 seconds, and the next at 2.0. The
            // readings at 1.4, 1.6 and 2.1 seconds therefore find 0, 1 and 2 pieces.
            Assert.Equal([0, 1, 2], new[] { 1.4f, 0.2f, 0.5f }.Select(seconds => Tick(emitter, seconds)));
            // Turned by 90 degrees, the width spreads the pieces along Y, while X stays at the
            // emitter's offset of 3.
            Assert.All(Game.currentGenEffects, piece => Assert.Equal(3, piece.Transform.Position.X, 3));
            Assert.All(Game.currentGenEffects, piece => Assert.InRange(piece.Transform.Position.Y, -2, 2));
            Game.ClearGenEffects();
        }
    }

    /// <summary>
    /// Returns the total number of living pieces, not just those added by this call.
    /// </summary>
    static int Tick(GeneffectEmitter emitter, float seconds)
    {
        for (var i = 0; i < MathF.Round(seconds * 100); i++)
            emitter.Tick(0.01f);
        return Game.currentGenEffects.Count;
    }

    [Fact]
    public void A_battle_effect_is_cleaned_up_in_the_step_in_which_it_ends()
    {
        var strike = new Strike { left = 2 };
        Game.battleEffects.AddRange([strike, new Strike { left = 9 }]);
        Game.UpdateBattleEffects(0.1f);
        Assert.False(strike.clean);
        Game.UpdateBattleEffects(0.1f);
        Assert.True(strike.clean);
        Assert.Single(Game.battleEffects);
    }

    sealed class Strike() : BattleEffect(Game.player, 1, false)
    {
        public int left;
        public bool clean;

        /// <summary>
        /// Becomes dead exactly on the tick that brings left to 0, so left has to start at 1 or
        /// more.
        /// </summary>
        public override void Tick(float dt) => dead = --left == 0;

        public override void Cleanup() => clean = true;
    }
}
