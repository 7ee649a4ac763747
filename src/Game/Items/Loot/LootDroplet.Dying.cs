/*
 * Ends a droplet in two steps: Die moves it from Alive to Dying, and BeDead sets Dead when the
 * flicker or, without one, the death animation is over. If neither plays, it is Dead at once.
 */
namespace Emberway;

public sealed partial class LootDroplet
{
    public void Die()
    {
        if (state != LootDropletState.Alive)
            return;
        state = LootDropletState.Dying;
        _initialized = false;
        var plays = playDeathAnim && Icon_OrvAnimator.PlayAnimationName(Death);
        // The flicker has priority and calls BeDead itself, so onFinished is only set when there
        // is no flicker.
        if (!TryAlphaFlickerOut())
        {
            if (plays)
                Icon_OrvAnimator.onFinished = BeDead;
            else
                BeDead();
        }
        // Raised as soon as dying begins, so the droplet may still be fading.
        OnDeath?.Invoke();
    }

    void BeDead() => state = LootDropletState.Dead;

    bool TryAlphaFlickerOut()
    {
        if (!currentDropletDef.deathAlphaFlicker || !Object.ActiveInTree)
            return false;
        var defs = Game.Def.dropletDefs;
        Routines.Start(
            Utils.TweenRoutines.RetroAlphaFlicker(
                Icon_SpriteRenderer,
                1,
                0,
                defs.deathFlickerTime,
                defs.deathFlickerTotalTime,
                Game.Def.curves.alphaFlickerCurve,
                BeDead
            ),
            Object
        );
        return true;
    }
}
