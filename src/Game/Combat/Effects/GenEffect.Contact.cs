namespace Emberway;

/// <summary>An effect that is itself an ailment, for whoever comes too near.</summary>
public sealed partial class GenEffect
{
    StatusEffect? _statusEffect;

    /// <summary>The hero's own reaches every monster around at once; all others wait for him.</summary>
    void Touch()
    {
        if (_statusEffect is null || dying)
            return;
        var (place, radius) = (GenEffect_T.Position.Vec2(), currentDef!.colliderRadius);
        if (_isPlayerBased)
            ActorFactory.AddStatusEffectToMonstersInRange(_statusEffect, place, radius);
        else if (Game.PlayerWithinRadius(place, radius))
            Game.player.AddStatusEffect(_statusEffect);
        else
            return;
        Kill();
    }
}
