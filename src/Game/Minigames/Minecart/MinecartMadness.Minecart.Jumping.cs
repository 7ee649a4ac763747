/*
 * Turns a held press into a jump and carries cart and hero through the air. HandleTouch runs in
 * each tick that isn't cut short by the end of the ride; ChargeJump gathers the hold time and, on
 * release, sets jumpWhenNotSwitchingLanes. The jump starts only when the cart is Rolling, so one
 * released during a lane change waits. InitJump then fixes height and duration from the charge,
 * and TickJump follows the curves until the time is up. The airborne flag is separate from the
 * cart's state, so lanes can be changed in mid-air.
 */
namespace Emberway;

public sealed partial class MinecartMadness
{
    /// <summary>Holding a touch charges a jump; releasing it starts the jump.</summary>
    public sealed partial class Minecart
    {
        const float LandingHeight = 0.1f;
        const float EarliestLanding = 0.3f;
        const float LandingDust = 0.3f;
        const int DustPuffs = 3;

        /// <summary>
        /// The charge. Swipes and early presses in the air set it back to 0, while
        /// currentClickHoldTime runs on from the start of the press.
        /// </summary>
        float currentJumpHoldTime;
        float currentClickHoldTime;
        float currentJumpAirTime;
        float currentJumpAirTimeMax;
        float currentJumpHeightMax;
        /// <summary>
        /// A released jump that waits for the cart to roll. While it is set, ChargeJump isn't
        /// called, so a new press can't overwrite the charge.
        /// </summary>
        bool jumpWhenNotSwitchingLanes;
        bool jumpLandingDust;
        Vector2 clickDownPos;

        public bool airborne;

        /// <summary>
        /// With a start of 0.2 and a total of 1 second, a hold of 0.6 gives 0.4 / 0.8 = 0.5.
        /// </summary>
        float Charge => (currentJumpHoldTime - Defs.jumpHoldTimeStart) / (Defs.jumpHoldTimeTotal - Defs.jumpHoldTimeStart);

        void HandleTouch(float dt)
        {
            if (state is not (CartState.Rolling or CartState.SwitchingLanes))
            {
                Info.jumpHoldPercent = 0;
                return;
            }
            // KnockAside cancels a lane change by making both lanes equal. Returning to Rolling
            // here lets a waiting jump start in the same tick.
            if (state == CartState.SwitchingLanes && targetLane == currentLane)
                SetState(CartState.Rolling);
            if (!jumpWhenNotSwitchingLanes)
                ChargeJump(dt);
            if (state == CartState.Rolling && jumpWhenNotSwitchingLanes)
            {
                jumpWhenNotSwitchingLanes = false;
                Info.jumpHoldPercent = 0;
                // After a hit the jump is discarded, not postponed.
                if (curTookDamageCooldown <= 0)
                    InitJump();
                else
                    currentJumpHoldTime = 0;
            }
            Player.currentLane = currentLane;
        }

        void ChargeJump(float dt)
        {
            if (ActionPress.WentDown)
            {
                clickDownPos = Game.WorldClickPos;
                currentJumpHoldTime = currentClickHoldTime = Info.jumpHoldPercent = 0;
            }
            else if (ActionPress.IsHeld)
            {
                currentClickHoldTime += dt;
                // A swipe is a sideways move beyond laneSwapXDist early in the press. It needs a
                // held primary touch, so other kinds of press can't count as one.
                var swipes =
                    PrimaryTouch.IsHeld
                    && MathF.Abs(Game.WorldClickPos.X - clickDownPos.X) > Defs.laneSwapXDist
                    && currentClickHoldTime <= Defs.clickDragHoldTime;
                // With airbornePercentReJump at 0.7, a jump of 1 second lets the next one charge
                // from 0.7 seconds on.
                var tooEarly = airborne && currentJumpAirTime / currentJumpAirTimeMax < Defs.airbornePercentReJump;
                currentJumpHoldTime = swipes || tooEarly ? 0 : currentJumpHoldTime + dt;
                Info.jumpHoldPercent = Charge;
            }
            else if (ActionPress.WasReleased)
            {
                // A tap no longer than jumpHoldTimeStart causes no jump, and its charge is
                // dropped.
                jumpWhenNotSwitchingLanes = currentJumpHoldTime > Defs.jumpHoldTimeStart;
                if (!jumpWhenNotSwitchingLanes)
                    currentJumpHoldTime = 0;
                Info.jumpHoldPercent = Charge;
            }
            else
            {
                // The touch was cancelled.
                currentJumpHoldTime = Info.jumpHoldPercent = 0;
            }
        }

        public void InitJump()
        {
            // Strength is measured from zero hold time, unlike Charge. Half of jumpHoldTimeTotal
            // gives 0.5, so heights from 1 to 3 yield 2. It has to be read before the hold time is
            // reset below.
            var strength = float.Clamp(currentJumpHoldTime / Defs.jumpHoldTimeTotal, 0, 1);
            currentJumpHeightMax = float.Lerp(Defs.jumpAirHeightMin, Defs.jumpAirHeightMax, strength);
            currentJumpAirTimeMax = float.Lerp(Defs.jumpAirTimeMin, Defs.jumpAirTimeMax, strength);
            (airborne, jumpLandingDust, currentJumpAirTime, currentJumpHoldTime) = (true, false, 0, 0);
            Player.PlayAnimation("cheer");
            PlayAnimation(MinecartAnimType.jump);
            Audio.PlaySound(SoundFXType.MinigameCartJump);
        }

        void TickJump(float dt)
        {
            currentJumpAirTime += dt;
            var t = float.Clamp(currentJumpAirTime / currentJumpAirTimeMax, 0, 1);
            var height = Shape(Defs.jumpingAnimationCurve, t) * currentJumpHeightMax;
            SetHeight(height);
            Player.jumpHeight = Shape(Defs.jumpingAnimationCurvePlayer, t) * currentJumpHeightMax;
            // The landing shows as soon as the cart is near the ground, before the air time ends.
            // The minimum time keeps the take-off from counting as a landing, and the flag allows
            // one landing a jump.
            if (!jumpLandingDust && height <= LandingHeight && currentJumpAirTime > EarliestLanding)
                Land();
            if (currentJumpAirTime < currentJumpAirTimeMax)
                return;
            RideStraight();
            SetPlayerToGround();
        }

        /// <summary>
        /// Without a curve the value simply follows t, a straight line from 0 to 1.
        /// </summary>
        static float Shape(Curve? curve, float t) => curve?.Evaluate(t) ?? t;

        void Land()
        {
            jumpLandingDust = true;
            CameraController.CameraShake(Defs.deathCamShakeAmount, Defs.deathCamShakeDuration);
            ShowOnCart(GenEffectType.MinecartLand);
            var floor = PlayerStandPos.Vec2();
            Game.CreateLargeDustParticles(DustPuffs, floor + Vector2.UnitY, floor, LandingDust);
            Audio.PlaySound(SoundFXType.MinigameCartLand);
        }

        void SetHeight(float height)
        {
            visualFG.Value?.SetHeight(height);
            visualBG.Value?.SetHeight(height);
        }

        /// <summary>
        /// Ends a jump without touching the state or the animation, so TakeDamage and Cleanup can
        /// use it too.
        /// </summary>
        public void SetPlayerToGround()
        {
            airborne = false;
            Player.jumpHeight = 0;
            SetHeight(0);
        }
    }
}
