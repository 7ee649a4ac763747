namespace Emberway;

public sealed partial class Archery
{
    /// <summary>A target that slides along its track, and comes back on another one until it is hit.</summary>
    public sealed class Target
    {
        /// <summary>The maximum random difference in speed, as a part of the speed.</summary>
        const float MOVE_SPEED_MOD_MAX = 0.2f;
        const float HitSpeed = 3;
        const float DebrisSpread = 0.3f;
        const int DustPuffs = 3;

        readonly Archery game;
        readonly GeneffectEmitter? genEffectEmitter;
        readonly List<Living<GenEffect>> stuckArrows = [];
        readonly float halfWidth;
        Living<GenEffect> visual;
        Vector2 place;
        Track track;
        float moveSpeed;
        float moveSpeedRandMod;
        bool goingRight;

        public readonly ArcheryTargetDef targetDef;
        public bool dead;
        public bool hit;
        public bool hitBullseye;
        public bool offScreen;

        /// <summary>The points for the last hit, and the action that it triggers.</summary>
        public float hitWorth;
        public Action<Arrow> hitAction = _ => { };

        public Target(Archery game, ArcheryTargetDef targetDef, Track track)
        {
            (this.game, this.targetDef, this.track) = (game, targetDef, track);
            moveSpeed = targetDef.baseSpeed * (1 + game.currentRound!.MoveSpeedMod);
            moveSpeedRandMod = Rng.Range(-MOVE_SPEED_MOD_MAX, MOVE_SPEED_MOD_MAX);
            goingRight = Utils.Random.Bool();
            var effect = Game.CreateGenEffect(track.leftSpawnPos, targetDef.targetType, flipOnX: goingRight);
            visual = effect;
            halfWidth = effect.SpriteRenderer.Bounds.Size.X / 2;
            MoveToEntry();
            if (targetDef.onShowHighlight.time > 0)
                effect.orvSpriteMain.Highlight(targetDef.onShowHighlight);
            genEffectEmitter = targetDef.genEffectEmitter.Init(effect.Transform);
        }

        public Vector2 Position => place;

        /// <summary>Units per second; negative to the left.</summary>
        public float Velocity => (goingRight ? moveSpeed : -moveSpeed) * (1 - moveSpeedRandMod);

        public Vector2 BullseyePos => place + targetDef.targetCenter;

        void MoveToEntry()
        {
            place = goingRight ? track.leftSpawnPos - new Vector2(halfWidth, 0) : track.rightSpawnPos + new Vector2(halfWidth, 0);
            ShowPlace();
        }

        void ShowPlace()
        {
            if (visual.Value is { } shown)
                shown.Transform.Position = new Vector3(place, 0);
        }

        public void Tick(float dt)
        {
            var leaving = game.info.inRoundTransition;
            place.X += Velocity * dt * (leaving ? game.curDataFile.speedOffScreenMult : 1);
            ShowPlace();
            offScreen = goingRight ? place.X - halfWidth > track.rightSpawnPos.X : place.X + halfWidth < track.leftSpawnPos.X;
            genEffectEmitter?.Tick(dt);
            if (!offScreen)
                return;
            if (hit)
                dead = true;
            else if (!leaving)
                GoBackOnRandTrack();
        }

        void GoBackOnRandTrack()
        {
            goingRight = !goingRight;
            if (visual.Value is { } shown)
                shown.Animator.flipX = shown.flipOnX = goingRight;
            if (game.GetRandomTrackOfRarity(targetDef.targetRarity) is not { } next)
                return;
            track = next;
            moveSpeedRandMod = Rng.Range(-MOVE_SPEED_MOD_MAX, MOVE_SPEED_MOD_MAX);
            MoveToEntry();
            offScreen = false;
        }

        /// <summary>The arrow must have reached the height of the bullseye; then its distance from the centre is checked.</summary>
        public bool CheckArrowCollision(Arrow arrow)
        {
            var (centre, radius, ring) = (BullseyePos, targetDef.bullseyeRadius, targetDef.outterTargetRadius);
            if (arrow.ColliderPos.Y + game.curDataFile.arrowColliderRadius < centre.Y - radius || !arrow.WithinCircle(centre, radius + 2 * ring))
                return false;
            hitBullseye = arrow.WithinCircle(centre, radius);
            var accuracy =
                hitBullseye ? game.archeryDef.accuracyMod_0
                : arrow.WithinCircle(centre, radius + ring) ? game.archeryDef.accuracyMod_1
                : game.archeryDef.accuracyMod_2;
            hitWorth = game.GetHitWorth(accuracy, track.RowMultiplier, targetDef.targetRarity, hitBullseye);
            hitAction = hitBullseye ? HitBullseye : HitRing;
            return true;
        }

        public void MarkHit()
        {
            hit = true;
            moveSpeed *= HitSpeed;
        }

        void HitBullseye(Arrow arrow)
        {
            ExplodeTarget();
            arrow.Cleanup();
            Audio.PlaySound(SoundFXType.MinigameArcheryBullseye);
            Game.CreateGenEffect(arrow.ColliderPos, GenEffectType.arrow_hit_bullseye);
            HandleExplosion(isBullseye: true);
            HandleBonusSpawn();
        }

        void HitRing(Arrow arrow)
        {
            PlayTargetHitSound(targetDef.targetRarity);
            if (game.CreateStuckArrow(arrow, visual.Value?.Transform, fadeOutArrow: false, spawnBrokenArrowDebris: false) is { } stuck)
                stuckArrows.Add(stuck);
            HandleExplosion(isBullseye: false);
        }

        static void PlayTargetHitSound(ArcheryTargetRarity rarity) =>
            Audio.PlaySound(rarity == ArcheryTargetRarity.Basic ? SoundFXType.MinigameArcheryArrowhit : SoundFXType.MinigameArcheryMythic);

        /// <summary>The target falls over, with splinters and dust.</summary>
        public void ExplodeTarget()
        {
            visual.Value?.PlayDeathAnim();
            var centre = BullseyePos;
            Game.CreateDropletsAllVariants(new Vector3(centre, 0), targetDef.debrisType, 0, DebrisSpread);
            Game.CreateLargeDustParticles(DustPuffs, centre, centre - Vector2.UnitY, DebrisSpread);
        }

        /// <summary>Hits all targets nearby; explosive ones continue the chain.</summary>
        public void HandleExplosion(bool isBullseye)
        {
            if (!targetDef.explodes)
                return;
            game.ludwig.PlayAnimation("Angry");
            var radius = isBullseye ? targetDef.explosionRadiusBullseye : targetDef.explosionRadiusNormal;
            Game.CreateGenEffect(place, isBullseye ? targetDef.explosionEffectBullseye : targetDef.explosionEffectNormal);
            Audio.PlaySound(SoundFXType.BattleExplosion);
            ExplodeTarget();
            foreach (var other in game.GetTargets(other => other != this && !other.hit && Vector2.Distance(other.place, place) < radius))
            {
                // The target may have been hit by another explosion of the chain.
                if (!other.hit)
                    game.Strike(other);
            }
        }

        public float ChainWorth() => game.GetHitWorth(game.archeryDef.accuracyMod_2, track.RowMultiplier, targetDef.targetRarity, false);

        void HandleBonusSpawn()
        {
            if (targetDef is not { spawnsRandomPowerup: true, bonusWeights: { Count: > 0 } bonuses })
                return;
            game.ludwig.PlayAnimation("Angry");
            var type = bonuses[Utils.Array.Weights([.. bonuses.Select(bonus => bonus.weight)])].type;
            if (type == ArcheryBonusType.Time)
            {
                game.info.timeLeft += targetDef.bonusTimeAmount;
                ShowBonus(GenEffectType.Bonus_Time, $"+{targetDef.bonusTimeAmount}");
            }
            else if (type == ArcheryBonusType.Arrow)
            {
                for (var i = 0; i < targetDef.bonusArrowAmount; i++)
                    game.AddArrowToStack();
                ShowBonus(GenEffectType.Bonus_Arrow, $"+{targetDef.bonusArrowAmount}");
            }
        }

        void ShowBonus(GenEffectType type, string text)
        {
            var data = game.curDataFile;
            Game.CreateBuffLabel(new Vector3(BullseyePos, 0), text, UIInGameLabelType.Block);
            var sign = Game.CreateGenEffect(BullseyePos + new Vector2(0, data.bonusSpawnY), type);
            sign.orvSpriteMain.Highlight(data.bonusAppearHighlight);
            sign.UpAndFadeKill(data.upAndFadeTime, data.upAndFadeAmount, data.upAndFadeCurve);
        }

        public void Cleanup()
        {
            visual.Value?.Kill(fadeOverride: true);
            visual = default;
            GenEffect.IfNotNullKill(stuckArrows);
            stuckArrows.Clear();
        }
    }
}
