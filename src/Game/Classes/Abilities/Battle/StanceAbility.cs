namespace Emberway;

/// <summary>An ability that lasts as long as an overlay on the hero.</summary>
public abstract class StanceAbility : BattleAbility
{
    /// <summary>Longer than any of the overlays. One that was taken away never tells that it has ended.</summary>
    const float LongestStance = 2;

    float timeLeft;

    /// <summary>An overlay of an earlier use must not end this one.</summary>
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

    /// <summary>The overlay has been seen to its end.</summary>
    protected virtual void OnShown() { }
}
