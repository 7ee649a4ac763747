/*
 * Secures the collected loot and then plays a pigeon's visit as a coroutine. Send secures the loot
 * before the coroutine starts and hands it only the number, so an animation that is cut short
 * costs the player nothing. The pigeon appears above the hero, waits, and then flies until it is
 * out of view.
 */
namespace Emberway;

/// <summary>A pigeon that secures the loot of the run so far and flies away with it.</summary>
static class Pigeon
{
    const int ANIM_FRONT = 0;
    const int ANIM_SIDE = 1;
    const float Pause = 0.5f;
    const float AboveHead = 0.3f;
    const float BeyondView = 2;

    /// <summary>Secures the loot at once; the flight is only an animation.</summary>
    public static void Send() => Game.StartRunCR(PigeonFlyCR(Game.SecureCollectedLoot().Count));

    static IEnumerator PigeonFlyCR(int totalSecured)
    {
        var hero = Game.player;
        hero.Carry(GenEffectType.PigeonFeathers, hero.HeadPos);
        yield return Wait.SecondsWhile(Pause, Game.NotPaused);
        hero.PlayAnimation(nameof(PlayerAnimations.field_medic));
        var pigeon = hero.Carry(GenEffectType.Pigeon, hero.HeadPos.AddY(AboveHead));
        // The effect may be gone after the pause, so it is checked through this wrapper before it
        // is used again.
        var alive = new Living<GenEffect>(pigeon);
        pigeon.AddRandomClips();
        pigeon.PlayClipIndex(ANIM_FRONT);
        yield return Wait.SecondsWhile(Pause, Game.NotPaused);
        if (alive.Exists)
            yield return FlyAway(alive, totalSecured);
    }

    static IEnumerator FlyAway(Living<GenEffect> pigeon, int totalSecured)
    {
        var view = CameraController.worldBounds;
        TakeOff(pigeon.Value!, view);
        var untilLabel = Pause;
        // Ends when the sprite has left the view, or earlier if the effect is gone.
        while (pigeon.Value is { } flying && flying.SpriteRenderer.Bounds.Intersects(view))
        {
            // The number appears half a second into the flight, and not at all if nothing was
            // secured.
            if (Game.DecrementTimer(ref untilLabel, Game.dt) && totalSecured > 0)
                Game.CreateUpFadeLabel(
                    flying.Transform.Position,
                    Game.TEXT("ui_trunk_secured_total").Replace("{VALUE}", totalSecured.ToCommaString()),
                    UIInGameLabelType.Block
                );
            yield return Wait.Until(Game.NotPaused);
        }
        GenEffect.IfNotNullKill(ref pigeon);
    }

    /// <summary>The pigeon leaves the screen at the nearer side.</summary>
    static void TakeOff(GenEffect pigeon, Bounds view)
    {
        var from = pigeon.Transform.Position.Vec2();
        var toLeft = from.X < view.Center.X;
        // With the centre at 0 and Extents.Y at 5, the height lies between -2.5 and 2.5, so the
        // flight doesn't end near a corner.
        var height = view.Center.Y + Rng.Range(-0.5f, 0.5f) * view.Extents.Y;
        // The goal lies 2 units outside, so the pigeon is still moving when it crosses the edge: a
        // left edge at -5 gives -7.
        var goal = new Vector2(toLeft ? view.Min.X - BeyondView : view.Max.X + BeyondView, height);
        pigeon.PlayClipIndex(ANIM_SIDE, flipOnX: !toLeft);
        // The pigeon has to stop following the hero before it can move in a direction of its own.
        pigeon.followTransform = null;
        // Normalizing makes the speed independent of the distance to the goal.
        pigeon.SetMoveDirection(Vector2.Normalize(goal - from), Game.Def.pigeonMoveSpeed);
    }
}
