/*
 * Holds the concrete actions that BattleTriggerAction.Spawn creates, one class per action type.
 * Each takes its settings from the definition and passes the work on to the target or to a game
 * system such as audio or camera. Only the status effect and attribute actions override
 * EndActionOnTarget and take back what they gave; for the others the end of the action does
 * nothing.
 */
namespace Emberway;

public sealed class BattleTriggerGenEffectAction(int level, Actor actorSource, TriggerActionDef def) : BattleTriggerAction(level, actorSource, def)
{
    protected override void PerformActionOnTarget(Actor? target, Vector2 place)
    {
        // The place lies near the target only if the definition has a location; otherwise the
        // effect is created at (0, 0).
        var effect = Game.CreateGenEffect(place, _definition.genEffectType, source: _actorSource);
        if (_definition.overrideSortOrderOffset)
            effect.instSortOrderOffset = _definition.sortOrderOffset;
    }
}

public sealed class BattleTriggerStatusEffectAction(int level, Actor actorSource, TriggerActionDef def) : BattleTriggerAction(level, actorSource, def)
{
    /// <summary>
    /// Each target gets its own StatusEffect, because an effect holds one target, one timer and one
    /// duration. For a place on the screen there is no target and nothing happens.
    /// </summary>
    protected override void PerformActionOnTarget(Actor? target, Vector2 place) =>
        target?.AddStatusEffect(new StatusEffect(_definition.StatusEffect, _actorSource, _level));

    /// <summary>
    /// Only the type is handed over, since the action keeps no reference to the effect that it
    /// added.
    /// </summary>
    protected override void EndActionOnTarget(Actor target) => target.RemoveStatusEffectType(_definition.StatusEffect);
}

/// <summary>Gives a bonus to the target, which has it only once however often the action runs.</summary>
public sealed class BattleTriggerAttributeAction : BattleTriggerAction
{
    /// <summary>
    /// The constructor sets exactly one of these two. The same object serves all targets and both
    /// the adding and the removing, so the end hands back the very bonus that was given.
    /// </summary>
    readonly RawAttributeBonus? _rawBonus;
    readonly FinalAttributeBonus? _finalBonus;

    public BattleTriggerAttributeAction(int level, Actor actorSource, TriggerActionDef def)
        : base(level, actorSource, def)
    {
        // The multiplier of the change is read only for a final bonus; a raw one uses baseIncrease
        // alone.
        var change = def.attributeChange;
        if (change.isRawBonus)
            _rawBonus = new RawAttributeBonus(change.affectedAttribute, change.baseIncrease, 0, false);
        else
            _finalBonus = new FinalAttributeBonus(change.affectedAttribute, change.baseIncrease, change.multiplier, float.MinValue, false);
    }

    /// <summary>
    /// Does nothing for a place on the screen or for an actor without attributes.
    /// </summary>
    protected override void PerformActionOnTarget(Actor? target, Vector2 place)
    {
        if (_rawBonus is not null)
            target?.GetAttributes()?.AddRawBonus(_rawBonus);
        if (_finalBonus is not null)
            target?.GetAttributes()?.AddFinalBonus(_finalBonus);
    }

    protected override void EndActionOnTarget(Actor target)
    {
        if (_rawBonus is not null)
            target.GetAttributes()?.RemoveRawBonus(_rawBonus);
        if (_finalBonus is not null)
            target.GetAttributes()?.RemoveFinalBonus(_finalBonus);
    }
}

public sealed class BattleTriggerBattleEffectAction(int level, Actor actorSource, TriggerActionDef def) : BattleTriggerAction(level, actorSource, def)
{
    /// <summary>
    /// The cast passes null when the target is a player or absent, and Hero is null when the owner
    /// is not a player.
    /// </summary>
    protected override void PerformActionOnTarget(Actor? target, Vector2 place) =>
        Game.SpawnBattleEffect(_definition.battleEffectType, Hero, _level, new Vector3(place, 0), target: target as Monster);
}

public sealed class BattleTriggerCameraShakeAction(int level, Actor actorSource, TriggerActionDef def) : BattleTriggerAction(level, actorSource, def)
{
    /// <summary>
    /// Runs once per target, so three targets mean three calls of CameraShake.
    /// </summary>
    protected override void PerformActionOnTarget(Actor? target, Vector2 place) => CameraController.CameraShake(_definition.amount, _definition.duration);
}

public sealed class BattleTriggerSpawnProjectileAction(int level, Actor actorSource, TriggerActionDef def) : BattleTriggerAction(level, actorSource, def)
{
    protected override void PerformActionOnTarget(Actor? target, Vector2 place)
    {
        // The offset rules serve for directions too: (1, 0) with RandomFlipX becomes (1, 0) or
        // (-1, 0), drawn anew for each target.
        var direction = FindOffset(new Vector2(_definition.movementNormalX, _definition.movementNormalY), _definition.movementOffset);
        ProjectileManager.CreateProjectile(_definition.projectileType, _level, new Vector3(place, 0), Hero, direction);
    }
}

public sealed class BattleTriggerGlobalColorAction(int level, Actor actorSource, TriggerActionDef def) : BattleTriggerAction(level, actorSource, def)
{
    /// <summary>
    /// The definition supplies three colour parts; the fourth is fixed at 1.
    /// </summary>
    protected override void PerformActionOnTarget(Actor? target, Vector2 place) =>
        Game.GlobalColorChange(new Color(_definition.RedAmount, _definition.GreenAmount, _definition.BlueAmount, 1), _definition.duration);
}

public sealed class BattleTriggerActionPlaySound(int level, Actor actorSource, TriggerActionDef def) : BattleTriggerAction(level, actorSource, def)
{
    protected override void PerformActionOnTarget(Actor? target, Vector2 place) => Audio.PlaySound(_definition.sound, pOffset: _definition.pitchOffset);
}
