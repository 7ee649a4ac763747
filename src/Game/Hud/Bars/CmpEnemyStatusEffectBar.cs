namespace Emberway;

/// <summary>The row of status effects above a monster.</summary>
public sealed class CmpEnemyStatusEffectBar : OrvCmp
{
    const string cmpName = "CmpEnemyStatusEffectBar";

    /// <summary>In a crowd only the nearest monster shows its status effects; the others are only tinted.</summary>
    const int MostRows = 1;

    /// <summary>Icons stay below the top bar.</summary>
    const float Highest = 0.68f;

    /// <summary>Those of a tall boss stay below its health bar, too, and below the words there.</summary>
    const float HighestOfBoss = 0.51f;

    UIGrid StatusGrid_UIGrid = null!;
    readonly List<CmpStatusEffect> _statusEffects = [];
    Monster? target;

    /// <summary>The monster no longer uses the bar; it is removed at the next update of all bars.</summary>
    public bool dead;

    bool crowdedOut;

    /// <summary>Returns null when there is no parent for the bar.</summary>
    public static CmpEnemyStatusEffectBar? Spawn(Transform? parent, Monster target)
    {
        if (parent is null || UIComponents.ObjFromTemplate<CmpEnemyStatusEffectBar>(cmpName, parent) is not { } bar)
            return null;
        (bar.target, bar.dead, bar.crowdedOut) = (target, false, ActorFactory.IsCrowded);
        Game.currentEnemyStatusEffectBars.Add(bar);
        bar.SetPosition();
        return bar;
    }

    public void SetPosition()
    {
        if (!target.Exists())
            return;
        var place = UI.WorldToUI(target.HPBarPosition);
        transform.Position = place with { Y = MathF.Min(place.Y, target.IsBoss ? HighestOfBoss : Highest) };
    }

    public bool IsEmpty => _statusEffects.Count == 0;

    public void SetDepth(ref int depth)
    {
        foreach (var effect in _statusEffects)
        {
            effect.icon.Depth = depth++;
            effect.amount.Depth = depth++;
        }
    }

    public void OnStatusEffectsChanged(Actor actor)
    {
        CmpStatusEffect.Refill(_statusEffects, StatusGrid_UIGrid, actor);
        // New icons are visible, so they would flash up before the bars are sorted again.
        Tick(0);
    }

    /// <param name="others">How many nearer monsters show theirs already.</param>
    public void MakeRoom(int others)
    {
        crowdedOut = ActorFactory.IsCrowded && others >= MostRows;
        Tick(0);
    }

    /// <summary>Hides the icons while the revive prompt is open. A new icon follows its small word, so that both together don't cover the fight.</summary>
    public void Tick(float dt)
    {
        var allHidden = crowdedOut || ScreenHUD.instance is { showingReviveUI: true };
        foreach (var effect in _statusEffects)
        {
            effect.Tick(dt);
            var hidden = allHidden || FXManager.IsNaming(effect.Word);
            if (hidden && effect.icon.Alpha > 0)
                effect.icon.Alpha = effect.amount.Alpha = 0;
            else if (!hidden && effect.icon.Alpha <= 0)
                effect.icon.Alpha = effect.amount.Alpha = 1;
        }
    }

    public override void Destroy()
    {
        base.Destroy();
        UIComponents.CleanupOrvCmpList(_statusEffects);
        dead = true;
    }

    public void Despawn()
    {
        target = null;
        ObjectPooling.Despawn(this, cmpName);
    }
}
