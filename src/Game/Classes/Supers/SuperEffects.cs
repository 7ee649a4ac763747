namespace Emberway;

/// <summary>The sprite effects of one phase of a super form. Ending the phase removes them and cancels those that haven't started.</summary>
sealed class SuperEffects(Player hero)
{
    readonly List<Living<GenEffect>> shown = [];
    readonly List<Routine> waiting = [];

    /// <summary>Returns true when the first effect was created; the callback is called at its end.</summary>
    public bool Show(List<SuperAnimationEffect> effects, Action? onFirstFinished = null)
    {
        foreach (var effect in effects)
        {
            if (Game.DelayedInRun(() => Show(effect), effect.delay) is { } coming)
                waiting.Add(coming);
        }
        if (shown is not [var first, ..] || first.Value is not { dead: false } present)
            return false;
        present.finishedCallback = onFirstFinished;
        return true;
    }

    void Show(SuperAnimationEffect effect)
    {
        var place = hero.Position + new Vector2(effect.startPositionOffsetX, effect.startPositionOffsetY);
        shown.Add(effect.followsPlayer ? hero.Carry(effect.type, place) : Game.CreateGenEffect(place, effect.type));
    }

    public void Kill()
    {
        Game.StopCRs(waiting);
        GenEffect.IfNotNullKill(shown);
        shown.Clear();
    }
}
