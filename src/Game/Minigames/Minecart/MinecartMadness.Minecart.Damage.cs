/*
 * Takes health from the cart and plays out the two endings, a fall and a crash. State changes go
 * through SetState, which refuses forbidden ones and runs the effects of entering a state. Once
 * the state is Falling or Dying, Tick calls TickFall or TickCrash, and both brake the cart through
 * SlowDown until they set Dead, which ends the ride. The two endings share curDecel and
 * currentDeadLaunchAirTime, which start at zero with the cart object.
 */
namespace Emberway;

public sealed partial class MinecartMadness
{
    /// <summary>Damage to the cart, and the two ways in which a ride ends.</summary>
    public sealed partial class Minecart
    {
        const float DUST_SPAWN_TIME = 0.4f;
        const float DUST_SPAWN_TIME_SMALL = 0.25f;
        /// <summary>
        /// A low height in the first 0.4 seconds of a crash doesn't count as touching the track.
        /// </summary>
        const float EarliestCrashDust = 0.4f;
        const float Spread = 0.5f;

        /// <summary>
        /// The speed lost per tick. It grows during an ending, so the braking gets harder.
        /// </summary>
        float curDecel;
        float currentDeadLaunchAirTime;
        float curDustSpawnTime;

        public void TakeDamage(DamageAmount amount)
        {
            if (state is CartState.TookDamage or CartState.Dying or CartState.Dead)
                return;
            // A hit in mid-air ends the jump at once, so that the hop below starts from the
            // ground.
            if (airborne)
                SetPlayerToGround();
            // HandleTouch drops a released jump until this has run down.
            curTookDamageCooldown = Defs.tookDamageJumpCooldown;
            var hops = Defs.damageData;
            // Health is counted in quarters, so the last case, a whole heart, takes 4. It shares
            // the medium clip and effect and differs in its hop.
            var (quarters, height, time, clip, effect) = amount switch
            {
                DamageAmount.QuarterHeart => (1, hops.hopAmountSml, hops.hopTimeSml, MinecartAnimType.hit_small, GenEffectType.MinecartSmHit),
                DamageAmount.HalfHeart => (2, hops.hopAmountMed, hops.hopTimeMed, MinecartAnimType.hit_medium, GenEffectType.MinecartLand),
                _ => (4, hops.hopAmountLrg, hops.hopTimeLrg, MinecartAnimType.hit_medium, GenEffectType.MinecartLand),
            };
            // Stops at zero: 3 quarters less a whole heart gives 0, not -1.
            Info.currentCartHealth = int.Max(Info.currentCartHealth - quarters, 0);
            Audio.PlaySound(SoundFXType.MinigameCartImpact);
            Audio.PlaySound(SoundFXType.BattlePlayerHitGrunt);
            Player.FlashForTakingDamage();
            if (Info.currentCartHealth < 1)
            {
                // Dying runs Crash, which kills the sprites, so the hit effect, hop and clip below
                // are left out.
                SetState(CartState.Dying);
                return;
            }
            ShowOnCart(effect);
            Player.Hop(height, time);
            PlayAnimation(clip, RideStraight);
        }

        /// <summary>
        /// The switch runs while state still holds the old value. The score, the rolling sound and
        /// the end of the ride come after the assignment, so they see the new one.
        /// </summary>
        public void SetState(CartState newState)
        {
            if (state == newState || Refuses(newState))
                return;
            switch (newState)
            {
                case CartState.Idle:
                    PlayAnimation(MinecartAnimType.idle);
                    break;
                case CartState.Rolling:
                    RideStraight();
                    break;
                case CartState.SwitchingLanes:
                    // Lanes are numbered from left to right, so a target below the current lane
                    // means a move to the left.
                    var left = currentLane >= targetLane;
                    Player.PlayAnimation(left ? "move_lanes_2" : "move_lanes");
                    PlayAnimation(left ? MinecartAnimType.ride_left : MinecartAnimType.ride_right, RideStraight, 2);
                    break;
                case CartState.Falling:
                    Player.PlayAnimation("deathLaunch");
                    Audio.PlaySound(SoundFXType.MinigameCartFall);
                    Player.ShowShadow(false);
                    break;
                case CartState.Dying:
                    Crash();
                    break;
            }
            state = newState;
            if (newState is CartState.Falling or CartState.Dying)
                ride.KeepScore();
            // The loop lasts while the cart is Rolling and this ride is the current one. It has to
            // start after the assignment above, or its condition would be false at once. A lane
            // change stops it, and arriving in the lane starts it anew.
            if (newState == CartState.Rolling)
                Audio.PlaySound(
                    SoundFXType.MinigameIdleCartMoving,
                    loopCondition: _ => state == CartState.Rolling && current == ride,
                    worldSoundSource: Player.Transform
                );
            else if (newState == CartState.Dead)
                ride.EndRide();
        }

        /// <summary>Returns true when the change of state isn't allowed: a cart that falls or breaks can't recover.</summary>
        bool Refuses(CartState newState) =>
            newState switch
            {
                CartState.Rolling => state is CartState.Falling or CartState.Dying or CartState.Dead,
                CartState.Falling => state is CartState.Dying or CartState.Dead,
                CartState.Dying => state == CartState.Dead,
                _ => false,
            };

        /// <summary>
        /// Removes both cart sprites but leaves the hero. Later steps such as Place and SetHeight
        /// therefore have to cope with missing sprites.
        /// </summary>
        void Crash()
        {
            var at = PlayerStandPos + Vector3.UnitY;
            Game.CreateGenEffect(at.Vec2(), GenEffectType.LargeExplosion);
            Game.CreateDropletsAllVariants(at, LootItemTypes.mineCart_debris, 0, Spread);
            Player.ShowShadow(true);
            Player.PlayAnimation("deathLaunch");
            GenEffect.IfNotNullKill(ref visualFG);
            GenEffect.IfNotNullKill(ref visualBG);
        }

        /// <summary>
        /// Lowers the speed by a step that itself grows. With growth 10 and dt 0.1, curDecel climbs
        /// to 1, 2 and 3, and a speed of 6 falls to 5, 3 and 0. It also advances the clock that the
        /// fall and crash curves are read with.
        /// </summary>
        void SlowDown(float growth, float dt)
        {
            ride.ResetCombo();
            GenEffect.IfNotNullKill(ref bonusTail);
            curDecel += growth * dt;
            curSpeed = MathF.Max(curSpeed - curDecel, 0);
            currentDeadLaunchAirTime += dt;
        }

        /// <summary>
        /// Neither MoveCart nor Place is called here, so the cart stays at its point on the path
        /// and only its height and opacity change.
        /// </summary>
        void TickFall(float dt)
        {
            SlowDown(Defs.fallingDeceleration, dt);
            var t = float.Clamp(currentDeadLaunchAirTime / Defs.fallLaunchTime, 0, 1);
            SetAlphas(Shape(Defs.fallingFadeOutCart, t), Shape(Defs.fallingFadeOutPlayer, t));
            SetHeight(Shape(Defs.fallingCartCurve, t) * Defs.fallLaunchHeight);
            Player.jumpHeight = Shape(Defs.fallingPlayerCurve, t) * Defs.fallLaunchHeight;
            // The fall ends when the curves have run out and the speed has reached zero, whichever
            // comes last.
            if (t < 1 || curSpeed > 0)
                return;
            Audio.PlaySound(SoundFXType.MinigameWhistle);
            Game.CreateGenEffect(Player.CenterPos + new Vector2(0, Defs.fallTwinkleYOffset), GenEffectType.MinecartSparkle);
            // Hides both whatever the fade curves end on; without a curve, Shape would leave them
            // at 1.
            SetAlphas(0, 0);
            SetState(CartState.Dead);
        }

        void SetAlphas(float cart, float hero)
        {
            visualFG.Value?.SetAlpha(cart);
            visualBG.Value?.SetAlpha(cart);
            Player.SetAlpha(hero);
        }

        /// <summary>After a crash the hero flies on without the cart and throws up dust from the track.</summary>
        void TickCrash(float dt)
        {
            SlowDown(Defs.deathDeceleration, dt);
            MoveCart(dt);
            // Lane progress 0 holds the path to currentLane, even if the crash came during a lane
            // change. PlayerStandPos below depends on the place computed here.
            Place(0);
            var height = Shape(Defs.deathLaunchPlayerCurve, float.Clamp(currentDeadLaunchAirTime / Defs.deadLaunchTime, 0, 1)) * Defs.deadLaunchHeight;
            Player.jumpHeight = height;
            Player.Transform.Position = PlayerStandPos;
            ShowCrashDust(height, dt);
            // Only the speed decides the end, so the hero can slide on after the launch curve has
            // finished.
            if (curSpeed > 0)
                return;
            Audio.PlaySound(SoundFXType.MinigameWhistle);
            SetState(CartState.Dead);
        }

        /// <summary>
        /// Has two phases. During the launch a heavy puff appears when the hero is near the track,
        /// at most every 0.4 seconds; after deadLaunchTime he slides and leaves light smoke every
        /// 0.25 seconds.
        /// </summary>
        void ShowCrashDust(float height, float dt)
        {
            curDustSpawnTime -= dt;
            if (curDustSpawnTime > 0)
                return;
            var at = Player.Position;
            if (currentDeadLaunchAirTime > Defs.deadLaunchTime)
            {
                curDustSpawnTime = DUST_SPAWN_TIME_SMALL;
                FXManager.SpawnFXRunSmoke(new Vector3(at, 0), Utils.Random.Bool(), false);
            }
            else if (height <= LandingHeight && currentDeadLaunchAirTime > EarliestCrashDust)
            {
                curDustSpawnTime = DUST_SPAWN_TIME;
                Game.CreateLargeDustParticles(DustPuffs, at, at + Vector2.UnitY, LandingDust);
                Game.CreateGenEffect(at - new Vector2(0, Spread), GenEffectType.PlayerDeathDust)
                    .SetParentAndOffset(Player.Transform, new Vector3(at - new Vector2(0, Spread), 0));
            }
        }
    }
}
