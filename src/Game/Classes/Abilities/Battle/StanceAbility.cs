namespace Emberway;

/// <summary>An ability that lasts as long as its overlay effect on the hero.</summary>
public abstract class StanceAbility : BattleAbility
{
    /// <summary>Longer than any of the overlays. An overlay that was removed early never reports its end.</summary>
    const float LongestStance = 2;

    float timeLeft;

    /// <summary>Counts the uses, so that the overlay of an earlier use doesn't end this one.</summary>
    int uses;

    /// <param name="height">Above the hero's feet.</param>
    protected void Show(EffectType overlay, EffectOverlayType layer, float height = 0)
    {
        timeLeft = LongestStance;
        var use = ++uses;
        Play(overlay, layer, player.Transform.Position.ModY(height), () => End(use));
    }

    void Play(EffectType overlay, EffectOverlayType layer, Vector3 place, Action complete)
    {
        if (layer == EffectOverlayType.Fg)
            EffectManager.PlayFgEffect(overlay, place, player.Transform, completeCallback: complete, parent: player);
        else if (layer == EffectOverlayType.Bg)
            EffectManager.PlayBgEffect(overlay, place, player.Transform, completeCallback: complete, parent: player);
        else
            EffectManager.PlaySwordOverlayEffect(overlay, place, player.Transform, completeCallback: complete, parent: player);
    }

    public override void Tick(float deltaTime)
    {
        if (Game.DecrementTimer(ref timeLeft, deltaTime))
            End(uses);
    }

    void End(int use)
    {
        if (use != uses || !isActive)
            return;
        uses++;
        OnShown();
        AbilityDone();
    }

    /// <summary>Called when the overlay has ended.</summary>
    protected virtual void OnShown() { }
}
