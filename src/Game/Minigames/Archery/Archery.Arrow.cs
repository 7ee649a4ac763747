/*
 * Lets arrows fly, hit, miss and stick. An Arrow waits on the pile until Shoot swaps its visual
 * for a flying one; each Tick then moves it up, reports a Miss beyond the back wall, or passes the
 * best target touched to Hit. Hit and Strike add to the score, while Miss resets the streak. A
 * finished arrow is only marked dead here, and the game's Tick takes it out of shotArrows.
 */
namespace Emberway;

public sealed partial class Archery
{
    const float StuckFade = 4;

    /// <summary>An arrow that lies on the pile and then flies straight up.</summary>
    public sealed class Arrow
    {
        readonly Archery game;
        /// <summary>
        /// Collects the targets touched since the shot. It isn't emptied between ticks, so a target
        /// can be listed more than once.
        /// </summary>
        readonly List<Target> collidedTargets = [];
        Living<GenEffect> visual;
        Vector2 place;
        float arrowSpeed;

        /// <summary>The arrow's index on the pile.</summary>
        public readonly int index;
        public bool dead;

        public Arrow(Archery game, Vector2 place, int index)
        {
            (this.game, this.place, this.index) = (game, place, index);
            var effect = Game.CreateGenEffect(place, GenEffectType.archery_arrow);
            // Arrows with a higher index get a lower offset: index 0 gives 1, index 3 gives -2.
            effect.instSortOrderOffset = 1 - index;
            effect.orvSpriteMain.Highlight(game.curDataFile.arrowAppearHighlight);
            visual = effect;
        }

        public Vector2 Position => place;

        public Vector2 ColliderPos => place + game.curDataFile.arrowColliderPos;

        Vector2 ArrowShootPos => game.player.Position + game.curDataFile.arrowSpawnPos;

        public bool WithinCircle(Vector2 center, float radius) => Game.CircleWithinCircle(ColliderPos, center, game.curDataFile.arrowColliderRadius, radius);

        public void Shoot()
        {
            GenEffect.IfNotNullKill(ref visual);
            place = ArrowShootPos;
            arrowSpeed = game.archeryDef.arrowSpeed;
            var effect = Game.CreateGenEffect(place, GenEffectType.archery_arrow_flying);
            effect.instSortOrderOffset = game.curDataFile.arrowSortOffsetY;
            effect.orvSpriteMain.Highlight(game.curDataFile.arrowShootHighlight);
            visual = effect;
            Audio.PlaySound(SoundFXType.MinigameArcheryShoot);
            collidedTargets.Clear();
        }

        public void Tick(float dt)
        {
            place.Y += arrowSpeed * dt;
            if (visual.Value is { } shown)
                shown.Transform.Position = new Vector3(place, 0);
            // The wall is checked first, so an arrow past it can't hit a target in the same tick.
            if (place.Y > game.BackWallY)
            {
                game.Miss(this);
                return;
            }
            AddCollidedTargets(game.GetTargets(static target => !target.dead && !target.hit));
            Target? best = null;
            foreach (var target in collidedTargets)
            {
                // Only a worth above 0 counts, and the first of equals wins: 10, 25, 25 picks the
                // first 25. An arrow passes at most one target to Hit per tick.
                if (!target.hit && target.hitWorth > (best?.hitWorth ?? 0))
                    best = target;
            }
            if (best is not null)
                game.Hit(best, this);
        }

        void AddCollidedTargets(List<Target> targetList) => collidedTargets.AddRange(targetList.FindAll(target => target.CheckArrowCollision(this)));

        public void Cleanup()
        {
            dead = true;
            visual.Value?.Kill(fadeOverride: true);
            visual = default;
        }
    }

    void Hit(Target target, Arrow arrow)
    {
        target.MarkHit();
        info.currentScore += target.hitWorth;
        // Read before hitAction, which gets the arrow and may change it, so the label appears
        // where the arrow struck.
        var at = arrow.ColliderPos;
        target.hitAction(arrow);
        arrow.dead = true;
        Game.CreateDamageLabel(new Vector3(at, 0), (int)target.hitWorth, target.hitBullseye ? DamageFontType.Critical : DamageFontType.Normal);
    }

    /// <summary>Called when an explosion hits a target; it counts like a hit on the outer ring.</summary>
    void Strike(Target target)
    {
        // ChainWorth is read before MarkHit and the explosion change the target.
        var worth = target.ChainWorth();
        target.MarkHit();
        target.HandleExplosion(isBullseye: false);
        info.currentScore += worth;
        Game.CreateDamageLabel(new Vector3(target.BullseyePos, 0), (int)worth, DamageFontType.Normal);
        target.ExplodeTarget();
    }

    void Miss(Arrow arrow)
    {
        ResetStreak();
        // One toss decides both flags: the arrow either sticks and fades out, or breaks into
        // debris.
        var sticks = Utils.Random.Bool();
        CreateStuckArrow(arrow, null, fadeOutArrow: sticks, spawnBrokenArrowDebris: !sticks);
        ludwig.PlayAnimation("Laugh");
        Audio.PlaySound(SoundFXType.MinigameArcheryWallhit);
    }

    /// <summary>Null when the arrow breaks.</summary>
    /// <param name="parent">The object in which the arrow sticks and with which it moves.</param>
    GenEffect? CreateStuckArrow(Arrow arrow, Transform? parent, bool fadeOutArrow, bool spawnBrokenArrowDebris)
    {
        var star = Game.CreateGenEffect(arrow.ColliderPos, GenEffectType.arrow_hit_star);
        GenEffect? stuck = null;
        if (spawnBrokenArrowDebris)
        {
            Game.CreateDropletsAllVariants(new Vector3(arrow.Position, 0), LootItemTypes.target_arrow_debris, 0, 0);
        }
        else
        {
            stuck = Game.CreateGenEffect(arrow.Position, GenEffectType.archery_arrow_stuck, flipOnX: Utils.Random.Bool());
            if (fadeOutArrow)
                stuck.FadeKill(StuckFade);
            if (parent is not null)
                stuck.SetParentAndOffset(parent, new Vector3(arrow.Position, 0));
            star.SetParentAndOffset(stuck.Transform, new Vector3(arrow.ColliderPos, 0));
        }
        // Removes the flying visual, which the stuck arrow or the debris replaces, and marks the
        // arrow dead.
        arrow.Cleanup();
        return stuck;
    }
}
