/*
 * Runs what the hero's companions share: the visible effect, the wander target, the strike timer
 * and the reactions to the hero's death and return. The owner calls Tick each frame, which lets
 * the subclass move in Live and then may start AttackCR. A strike is in progress as long as
 * currentAttackCR is set. Subclasses call Wander for a new target and MoveTo to place the effect.
 * Kill ends the companion's life and takes its handlers off the player.
 */
namespace Emberway;

/// <summary>
/// A companion that moves around the hero and strikes nearby monsters at intervals. It disappears when the hero dies, and returns with the hero.
/// </summary>
public abstract class PerkCompanion
{
    const float StrikeDelay = 0.1f;

    /// <summary>Clips that all companions have.</summary>
    protected const int Appear = 0;
    protected const int Disappear = 2;
    protected const int Idle = 3;

    protected readonly Player player;
    protected Living<GenEffect> effect;
    /// <summary>
    /// Relative to the hero; the subclass moves it towards currentGoToOffset and adds the anchor
    /// itself.
    /// </summary>
    protected Vector2 currentOffset;
    protected Vector2 currentGoToOffset;
    protected float movementT;
    protected float currentWanderTime;
    readonly float attackTime;
    /// <summary>
    /// Falls below zero while no monster is near, so the strike comes as soon as one is in range.
    /// </summary>
    float currentAttackTime;
    Routine? currentAttackCR;

    protected PerkCompanion(Player player, GenEffectType look, int variation, Vector2 startOffset, float attackTime)
    {
        this.player = player;
        this.attackTime = currentAttackTime = attackTime;
        currentOffset = startOffset;
        var shown = Game.CreateGenEffect(player.Position + startOffset, look, variation);
        shown.AddRandomClips();
        effect = shown;
        PlayThenIdle(Appear);
        // Kill has to remove both handlers, or the player would keep this companion reachable and
        // go on calling it.
        player.OnDeath += PlayDeath;
        player.OnRevive += OnPlayerRevive;
    }

    protected abstract DamageData StrikeDamage { get; }

    protected abstract Vector2 StrikeOffset { get; }

    protected abstract int StrikeClip { get; }

    protected virtual bool CanStrike => true;

    protected bool IsAttacking => currentAttackCR is not null;

    /// <summary>
    /// Needs a living effect: Tick checks for it first, and AttackCR checks again after its delay.
    /// </summary>
    Vector2 StrikePlace => effect.Value!.Transform.Position.Vec2() + StrikeOffset;

    public void Tick(float dt)
    {
        if (!player.IsAlive() || !effect.Exists)
            return;
        // Moving comes first, so the search for monsters uses this frame's place.
        Live(dt);
        currentAttackTime -= dt;
        if (currentAttackTime <= 0 && !IsAttacking && CanStrike && ActorFactory.HasMonstersInRadius(StrikePlace, StrikeDamage.maximumRadius))
            currentAttackCR = Game.StartRunCR(AttackCR());
    }

    protected abstract void Live(float dt);

    protected void MoveTo(Vector2 place) => effect.Value?.Transform.Position = new Vector3(place, 0);

    /// <summary>In the left lane the companion is on the hero's other side.</summary>
    protected void Wander(Vector2 offset, Vector2 box, float timeMin, float timeMax)
    {
        // The lane is read only here, so a change of lane shows with the next target. In the left
        // lane a target X of 1.5 becomes -1.5, random part included.
        movementT = 0;
        currentWanderTime = Rng.Range(timeMin, timeMax);
        currentGoToOffset = offset.RandomXYOffset(box);
        if (player.currentLane == LanePosition.LeftLane)
            currentGoToOffset.X = -currentGoToOffset.X;
    }

    /// <summary>
    /// If the effect is gone, no clip starts and the follow-up isn't called, so a caller that waits
    /// for it must also watch the effect.
    /// </summary>
    protected void PlayThenIdle(int clip, bool flipOnX = false, Action? then = null) =>
        effect.Value?.PlayClipIndex(
            clip,
            onAnimationFinished: () =>
            {
                effect.Value?.PlayClipIndex(Idle);
                then?.Invoke();
            },
            flipOnX: flipOnX
        );

    IEnumerator AttackCR()
    {
        var struck = false;
        PlayThenIdle(StrikeClip, player.currentLane != LanePosition.LeftLane, () => struck = true);
        // The blow lands shortly after the clip starts, not with its first frame.
        yield return Wait.SecondsWhile(StrikeDelay, Game.NotPaused);
        if (!effect.Exists)
            yield break;
        // The source is set on a clone, because StrikeDamage can return the very object held in
        // the settings.
        var blow = StrikeDamage.Clone();
        blow.source = player;
        // The place is worked out again here, so the blow lands where the companion is after the
        // delay.
        Game.DamageMonstersInRadius(StrikePlace, blow);
        // Keeps IsAttacking true until the clip ends, which holds back other strikes.
        yield return Wait.Until(() => struck || !effect.Exists);
        currentAttackCR = null;
        // The interval counts from the end of a strike: with 15 seconds and a clip of 1 second,
        // strikes start at least 16 seconds apart.
        currentAttackTime = attackTime;
    }

    /// <summary>Cancels a strike in progress, whose clip won't end.</summary>
    public void PlayDeath()
    {
        // A cancelled strike never reaches its own reset, so without this one the next strike
        // would be due at once after the revival. It is tested before StopCR gets the field by
        // reference.
        if (IsAttacking)
            currentAttackTime = attackTime;
        Game.StopCR(ref currentAttackCR);
        // The effect is only made transparent, so that OnPlayerRevive can show the same one again.
        effect.Value?.PlayClipIndex(Disappear, onAnimationFinished: () => effect.Value?.SetAlpha(0));
    }

    public void OnPlayerRevive()
    {
        effect.Value?.SetAlpha(1);
        PlayThenIdle(Appear);
    }

    public void Kill()
    {
        player.OnDeath -= PlayDeath;
        player.OnRevive -= OnPlayerRevive;
        Game.StopCR(ref currentAttackCR);
        GenEffect.IfNotNullKill(ref effect);
    }
}
