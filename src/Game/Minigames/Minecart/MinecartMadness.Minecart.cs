/*
 * Drives the cart along the path, moves it between lanes and keeps the hero in it. The constructor
 * takes control of the player and Cleanup gives it back, so a cart that was made has to be cleaned
 * up. Tick chooses the ride, fall or crash step by state, then handles the next section, touches,
 * the jump and the wheels. Player.distanceOnSection is the position along the path; Place turns it
 * into place, from which the sprites and the hero are set. Lane changes begin in TryLaneSwap and
 * finish in ArriveInLane.
 */
using Emberway.Utils;

namespace Emberway;

public sealed partial class MinecartMadness
{
    /// <summary>The cart that carries the hero along the lanes. The hero is drawn between its back and its front.</summary>
    public sealed partial class Minecart
    {
        /// <summary>
        /// A jump doesn't change this state: the airborne field marks it while the cart goes on
        /// Rolling or SwitchingLanes.
        /// </summary>
        public enum CartState
        {
            Idle = 0,
            Rolling = 1,
            SwitchingLanes = 2,
            Airborne = 3,
            Falling = 4,
            TookDamage = 5,
            Dying = 6,
            Dead = 7,
        }

        /// <summary>
        /// The values aren't amounts of health; TakeDamage translates them to 1, 2 and 4 quarters.
        /// </summary>
        public enum DamageAmount
        {
            QuarterHeart = 0,
            HalfHeart = 1,
            OneHeart = 2,
        }

        /// <summary>
        /// The transition clock counts up to this at laneTransitionSpeed; at a speed of 1 a lane
        /// change takes 0.15 seconds.
        /// </summary>
        const float LaneChange = 0.15f;
        const float HopTime = 0.2f;

        readonly MinecartMadness ride;
        /// <summary>
        /// The three handlers are kept so that Cleanup removes the same ones that the constructor
        /// added.
        /// </summary>
        readonly Func<bool> laneSwapLeft;
        readonly Func<bool> laneSwapRight;
        readonly Func<bool> isSwitchingLanes;
        /// <summary>
        /// The sprites can vanish before the ride is over, as in Crash, so their Value is checked
        /// for null before use.
        /// </summary>
        Living<GenEffect> visualFG;
        Living<GenEffect> visualBG;
        Living<GenEffect> bonusTail;
        /// <summary>
        /// The cart's point on the path, without the jump height, which is applied to the sprites
        /// separately.
        /// </summary>
        Vector3 place;
        /// <summary>
        /// The share of the section that is behind the cart; at 1 the next section is due.
        /// </summary>
        float currentProgressOnSection;
        float currentLaneTransitionTime;
        float curSmokePuffDist;
        float curTookDamageCooldown;
        float curAccel;
        bool leftFoot;

        public CartState state;
        public LanePosition currentLane = LanePosition.CenterLane;
        public LanePosition targetLane = LanePosition.CenterLane;

        /// <summary>Units a second.</summary>
        public float curSpeed;

        public Minecart(MinecartMadness ride, MapSection section)
        {
            this.ride = ride;
            (laneSwapLeft, laneSwapRight, isSwitchingLanes) = (LaneSwapLeft, LaneSwapRight, IsSwitchingLanes);
            // Used only when no parked cart is found; otherwise the ride starts where that cart
            // stands, and the prop gives way to the cart's own sprites.
            place = Player.Transform.Position;
            if (Game.GetPropOfType(GenEffectType.MinecartProp) is { } parked)
            {
                place = parked.Transform.Position;
                parked.Kill(fadeOverride: true);
            }
            ShowSprites();
            PlayAnimation(MinecartAnimType.idle);
            Player.state = PlayerState.RidingMinecart;
            Player.Invincible = true;
            Game.playerCanUseInput = false;
            Player.CustomLaneSwapRight += laneSwapRight;
            Player.CustomLaneSwapLeft += laneSwapLeft;
            Player.CustomIsSwitchingLanes += isSwitchingLanes;
            // Turns the world position into a share of the section and then into a distance: 0.25
            // of a section of 40 units is 10.
            section.PosOnPathFromWorldPos(place, LanePosition.CenterLane, out currentProgressOnSection);
            Player.distanceOnSection = section.totalDistance * currentProgressOnSection;
        }

        Player Player => ride.curPlayer;

        MinecartMadnessDefs Defs => ride.defData;

        Info Info => ride.info;

        public Vector3 PlayerStandPos => place + new Vector3(ride.mineCartDef.playerPos, 0);

        /// <summary>
        /// The loop count starts at -1, so the first stretch is a step slower. With a maxSpeed of
        /// 10 and an increase of 2, the limits are 8, then 10, then 12.
        /// </summary>
        public float GetMaxSpeed() => ride.mineCartDef.maxSpeed + ride.mmDef.onLoopSpeedIncrease * Info.totalTrackLoops;

        void ShowSprites()
        {
            var front = Game.CreateGenEffect(place.Vec2(), GenEffectType.MinecartFG);
            var back = Game.CreateGenEffect(place.Vec2(), GenEffectType.MinecartBG);
            ride.mineCartDef.GetKeysAndClips(out var keys, out var clips);
            OrvAnimator.AddBgFgClips(keys, clips, back.Animator, front.Animator);
            (visualFG, visualBG) = (front, back);
        }

        public void PlayAnimation(MinecartAnimType animation, Action? callback = null, float speedMult = 1)
        {
            foreach (var sprite in (GenEffect?[])[visualBG.Value, visualFG.Value])
            {
                if (sprite is null)
                    continue;
                // Only the front sprite carries the callback, so it doesn't run twice. Assigning
                // null also removes a callback left by the previous animation.
                sprite.Animator.onFinished = sprite == visualFG.Value ? callback : null;
                // The enum name is the key under which GetKeysAndClips registered the clip.
                sprite.Animator.PlayAnimationName(animation.ToString(), callback is not null, speedMult);
            }
        }

        void RideStraight() => PlayAnimation(MinecartAnimType.ride_straight);

        /// <summary>Moves the hero from the road into the cart.</summary>
        public IEnumerator HopPlayerIntoCart()
        {
            Player.PlayAnimation("move_lanes");
            Player.ShowShadow(false);
            yield return TweenRoutines.Move(Player.Transform, Player.Transform.Position, PlayerStandPos, HopTime, pauseOnGamePause: true);
        }

        public void Tick(float dt)
        {
            if (state is CartState.Idle or CartState.Dead)
                return;
            // Taken before the cart moves, because the last check of the tick compares the hero
            // with the height at its start.
            var floor = PlayerStandPos.Y;
            UpdateTail();
            curTookDamageCooldown -= dt;
            if (state == CartState.Falling)
                TickFall(dt);
            else if (state == CartState.Dying)
                TickCrash(dt);
            else
                TickRide(dt);
            // The ride has ended, and everything that would be moved below has been released.
            if (state == CartState.Dead)
                return;
            // Has to follow the movement, which updates the progress, and precede the next tick's
            // use of distanceOnSection.
            if (currentProgressOnSection >= 1)
                EnterNextSection();
            HandleTouch(dt);
            if (airborne)
                TickJump(dt);
            MatchWheelsToSpeed();
            if (Player.Transform.Position.Y < floor)
                Player.Transform.Position = Player.Transform.Position with { Y = floor };
        }

        void TickRide(float dt)
        {
            // The acceleration itself grows with every step, so that the cart starts slowly and then speeds up quickly.
            if (GetMaxSpeed() > curSpeed)
            {
                // With an acceleration of 1 and dt 0.1, curAccel goes 0.1, 0.2, 0.3 and the speed
                // 0.1, 0.3, 0.6. At the limit curAccel returns to 0, so a limit raised by a new
                // lap is again approached slowly.
                curAccel += ride.mineCartDef.acceleration * dt;
                curSpeed = MathF.Min(curSpeed + curAccel, GetMaxSpeed());
            }
            else
            {
                (curAccel, curSpeed) = (0, MathF.Min(curSpeed, GetMaxSpeed()));
            }
            MoveCart(dt);
            var changed = 0f;
            if (state == CartState.SwitchingLanes && targetLane != currentLane)
            {
                currentLaneTransitionTime += Defs.laneTransitionSpeed * dt;
                // Arriving sets the clock to 0 and makes the target the current lane, so the share
                // below becomes 0 in the new lane. Before that, a clock of 0.06 gives 0.06 / 0.15
                // = 0.4 of the way.
                if (currentLaneTransitionTime > LaneChange)
                    ArriveInLane();
                changed = currentLaneTransitionTime / LaneChange;
            }
            Place(changed);
            // Must follow Place, since PlayerStandPos is derived from the place it sets.
            Player.Transform.Position = PlayerStandPos;
        }

        void ArriveInLane()
        {
            (currentLaneTransitionTime, currentLane) = (0, targetLane);
            SetState(CartState.Rolling);
            // The bump of the wheels is shown only on the ground; a lane change can also finish in
            // mid-air.
            if (!airborne)
                ShowOnCart(GenEffectType.MinecartSmHit);
        }

        void MoveCart(float dt)
        {
            var way = curSpeed * dt;
            Player.distanceOnSection += way;
            Info.distanceTraveled += way;
            // Combo level 0 counts once: 2 units with a multiplier of 1 score 2 at level 0 and 6
            // at level 2.
            Info.currentScore += way * ride.mmDef.comboMultiplier * (Info.comboLevel + 1);
            // In the air the second test isn't evaluated, so that distance doesn't count towards
            // the next puff.
            if (!Player.OnGround || (curSmokePuffDist += way) < Defs.dustEmitDist)
                return;
            curSmokePuffDist = 0;
            leftFoot = !leftFoot;
            // The sign of X flips with each puff, so the smoke alternates between the two sides.
            var offset = Defs.dustTrailOffset * new Vector2(leftFoot ? 1 : -1, 1);
            FXManager.SpawnFXRunSmoke(place + new Vector3(offset, 0), leftFoot, false);
        }

        /// <summary>
        /// Computes the position from the distance travelled. A lane progress of 0 means
        /// currentLane and 1 means targetLane.
        /// </summary>
        void Place(float laneProgress)
        {
            Map.PlayerPathPosition(Player.onSection, currentLane, targetLane, Player.distanceOnSection, laneProgress, out place, out currentProgressOnSection);
            if (visualFG.Value is { } front)
                front.Transform.Position = place;
            if (visualBG.Value is { } back)
                back.Transform.Position = place;
        }

        void EnterNextSection()
        {
            var next = Map.nextSection;
            // Without a new section the cart keeps its old one, and the test is made again in the
            // next tick.
            if (!next.Exists() || next == Player.onSection)
                return;
            (Player.onSection, Player.distanceOnSection, currentProgressOnSection) = (next, 0, 0);
            // Called after the player's fields are updated, so the ride sees the hero on the new
            // section.
            ride.EnteredSection(next.currentNode);
        }

        void MatchWheelsToSpeed()
        {
            // Other clips keep the speed they were started with.
            if (visualBG.Value is not { } back || back.Animator.CurrentAnimationKey != nameof(MinecartAnimType.ride_straight))
                return;
            // Measured against the base maxSpeed, so the wheels turn faster than normal on later
            // laps: 12 / 10 gives 1.2.
            back.Animator.speed = curSpeed / ride.mineCartDef.maxSpeed;
            if (visualFG.Value is { } front)
                front.Animator.speed = back.Animator.speed;
        }

        void UpdateTail()
        {
            // The tail needs a combo level of at least 1 and a front sprite to follow; when either
            // is lost it is removed, and it is created again when both are back.
            if (Info.comboLevel <= 0 || visualFG.Value is not { } front)
            {
                GenEffect.IfNotNullKill(ref bonusTail);
                return;
            }
            if (!bonusTail.Exists)
                bonusTail = Game.CreateGenEffect(place.Vec2(), GenEffectType.MinecartComboTail);
            bonusTail.Value!.Transform.Position = front.Transform.Position + new Vector3(Defs.comboTailOffset, 0);
        }

        void ShowOnCart(GenEffectType type)
        {
            var effect = Game.CreateGenEffect(place.Vec2(), type);
            // Attached to the front sprite, the effect travels with the cart; without that sprite
            // it stays where it was made.
            if (visualFG.Value is { } front)
                effect.SetParentAndOffset(front.Transform, place);
        }

        public bool IsSwitchingLanes() => state == CartState.SwitchingLanes;

        /// <summary>
        /// The test for the outermost lane keeps the subtraction within the enum's lanes.
        /// </summary>
        public bool LaneSwapLeft() => currentLane != LanePosition.LeftLane && TryLaneSwap(currentLane - 1);

        public bool LaneSwapRight() => currentLane != LanePosition.RightLane && TryLaneSwap(currentLane + 1);

        /// <summary>
        /// Returns true only when a change has begun. It needs a Rolling cart, so a second swap
        /// can't start during the first.
        /// </summary>
        public bool TryLaneSwap(LanePosition newLane)
        {
            if (newLane == currentLane || state != CartState.Rolling || !Info.canSwapLane || IsRockIn(newLane))
                return false;
            // Set before SetState, which compares both lanes to choose the animation.
            targetLane = newLane;
            SetState(CartState.SwitchingLanes);
            Audio.PlaySound(SoundFXType.MinigameCartSwipe);
            return true;
        }

        /// <summary>
        /// Tests where the hero would stand after the change, at the present distance; the rock's
        /// own movement or the cart's during the change isn't considered. Rocks without health left
        /// don't block.
        /// </summary>
        bool IsRockIn(LanePosition lane)
        {
            Map.PlayerPathPosition(Player.onSection, currentLane, lane, Player.distanceOnSection, 1, out var there, out _);
            var reach = Player.ColliderBounds;
            // The centre is raised by half the box's height, so that the box stands on the path.
            reach = reach with { Center = there + new Vector3(0, reach.Extents.Y, 0) };
            return Game.GetCurrentObjectsThatPass(obstacle =>
                    obstacle.curDef?.type == ObstacleType.RockLarge && obstacle.curHeath > 0 && obstacle.attackBounds.Intersects(reach)
                ).Count > 0;
        }

        /// <summary>Knocks the cart to a random side from the centre lane, or back to the centre from a side lane.</summary>
        public void KnockAside()
        {
            // A knock during a lane change cancels it; HandleTouch then returns the cart to
            // Rolling. Otherwise the knock obeys the rules of TryLaneSwap and has no effect when a
            // rock fills the chosen lane.
            if (state == CartState.SwitchingLanes)
                targetLane = currentLane;
            else if (state == CartState.Rolling)
                TryLaneSwap(
                    currentLane != LanePosition.CenterLane ? LanePosition.CenterLane
                    : Utils.Random.Bool() ? LanePosition.LeftLane
                    : LanePosition.RightLane
                );
        }

        /// <summary>Restores the hero to the state before the ride.</summary>
        public void Cleanup()
        {
            GenEffect.IfNotNullKill(ref visualFG);
            GenEffect.IfNotNullKill(ref visualBG);
            GenEffect.IfNotNullKill(ref bonusTail);
            Player.CustomLaneSwapRight -= laneSwapRight;
            Player.CustomLaneSwapLeft -= laneSwapLeft;
            Player.CustomIsSwitchingLanes -= isSwitchingLanes;
            GameInput.SetSwipeThresholds(false);
            SetPlayerToGround();
            // A fall leaves the hero transparent and without a shadow.
            Player.SetAlpha(1);
            Player.ShowShadow(true);
            Player.Invincible = false;
            Player.currentLane = LanePosition.CenterLane;
            // Changes the state only if it is still the one the constructor set, so a state given
            // to the player since then is kept.
            if (Player.state == PlayerState.RidingMinecart)
                Player.state = PlayerState.Alive;
        }
    }
}
