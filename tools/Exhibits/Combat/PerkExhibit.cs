/*
 * Tries out battle triggers by giving one to the hero as the perk of a piece of gear. Show sets up
 * the road and three goblins, prepares the trigger system and registers the trigger found under
 * the exhibit's name. Tick then advances the run and the triggers and swings the weapon at a fixed
 * interval, which gives the triggers that wait for an attack their start. The one that waits for
 * critical health is tripped by hand in Show.
 */
namespace Emberway;

/// <summary>The battle triggers of gear perks: the hero attacks or is badly hurt, and the trigger fires.</summary>
public sealed class PerkExhibit : DuelExhibit
{
    const float BetweenSwings = 1;

    /// <summary>
    /// The interval counts as elapsed from the start, so that the first swing, after 0.2 seconds,
    /// can fire the trigger and needn't wait for ten.
    /// </summary>
    static readonly BattleTriggerConditionDef everyTenSeconds = new()
    {
        conditionType = TriggerActionConditionType.LimitedTimeInterval,
        number = 10,
        timeStartsReady = true,
    };

    /// <summary>Together they cover every type of start, condition, action and target.</summary>
    public static readonly IReadOnlyDictionary<string, BattleTriggerDef> Triggers = new Dictionary<string, BattleTriggerDef>
    {
        ["shadow"] = new BattleTriggerDef
        {
            initiatedOn = TriggerType.OnAttack,
            initiateConditions = [everyTenSeconds],
            actions =
            [
                new TriggerActionDef
                {
                    // Both actions come from the same start but have their own targets: the effect
                    // goes to the closest monster, the sound to the hero himself.
                    actionType = TriggerAction.BattleEffect,
                    battleEffectType = BattleEffectType.ShadowSoldier,
                    target = ActionTargetType.ClosestMonsters,
                    targetCount = 1,
                },
                new TriggerActionDef
                {
                    actionType = TriggerAction.PlaySound,
                    sound = SoundFXType.BattleEnemySurprised,
                    target = ActionTargetType.Self,
                },
            ],
        },
        ["dawn"] = new BattleTriggerDef
        {
            initiatedOn = TriggerType.OnAttack,
            initiateConditions =
            [
                new() { conditionType = TriggerActionConditionType.Source, isSelf = true },
                new()
                {
                    appendedConditions =
                    [
                        new()
                        {
                            // The appended conditions form a group in which one is enough: more
                            // than two enemies on screen, or the interval of ten seconds. The
                            // three goblins of Show satisfy the first, as 3 > 2. With one goblin
                            // fewer, the group would depend on the interval alone.
                            conditionType = TriggerActionConditionType.EnemiesOnScreen,
                            number = 2,
                            comparisonType = ConditionComparison.GreaterThan,
                        },
                        new()
                        {
                            conditionType = TriggerActionConditionType.LimitedTimeInterval,
                            number = 10,
                            appending = ConditionAppending.OR,
                        },
                    ],
                },
            ],
            actions =
            [
                new TriggerActionDef
                {
                    actionType = TriggerAction.BattleEffect,
                    battleEffectType = BattleEffectType.EdgeOfDawn,
                    target = ActionTargetType.RandomMonsters,
                    targetCount = 1,
                },
            ],
        },
        ["rage"] = new BattleTriggerDef
        {
            initiatedOn = TriggerType.EnterCriticalHealth,
            concludedOn = TriggerType.OnAttack,
            actions =
            [
                new TriggerActionDef
                {
                    // This trigger is concluded by an attack, so an early swing would end the
                    // bonus almost at once. That is why Show puts off the first swing for it.
                    actionType = TriggerAction.AttributeChange,
                    attributeChange = new AttributeChangeDef
                    {
                        affectedAttribute = Attrib.Luck,
                        isRawBonus = true,
                        baseIncrease = 5,
                    },
                },
                new TriggerActionDef { actionType = TriggerAction.StatusEffect, StatusEffect = StatusEffectType.StrUp },
                new TriggerActionDef
                {
                    actionType = TriggerAction.GlobalColorChange,
                    RedAmount = 1,
                    GreenAmount = 0.6f,
                    BlueAmount = 0.6f,
                    duration = 0.5f,
                },
            ],
        },
        ["javelin"] = new BattleTriggerDef
        {
            initiatedOn = TriggerType.OnAttack,
            actions =
            [
                new TriggerActionDef
                {
                    // The javelin flies straight up, one unit to a side chosen at random, and half
                    // a second after the start. The effect in the next action has no delay and so
                    // comes first.
                    actionType = TriggerAction.SpawnProjectile,
                    projectileType = ProjectileType.MagicJavelin,
                    targetOffsetX = 1,
                    offsetType = TargetOffsetType.RandomFlipX,
                    movementNormalY = 1,
                    actionStartDelay = 0.5f,
                },
                new TriggerActionDef
                {
                    actionType = TriggerAction.BattleEffect,
                    battleEffectType = BattleEffectType.GrandFinale,
                    target = ActionTargetType.RelativeScreenPosition,
                    targetOffsetX = 0.5f,
                    targetOffsetY = 0.5f,
                },
            ],
        },
    };

    /// <summary>
    /// The first swing comes after 0.2 seconds, and the later ones a whole interval apart.
    /// </summary>
    float untilSwing = 0.2f;

    public override string Kind => "perk";

    public override float Moment => 0.5f;

    public override IEnumerable<string> Names => Triggers.Keys;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        PutOnRoad();
        Place(new Vector2(0, 4));
        Place(new Vector2(-0.9f, 3.2f));
        Place(new Vector2(0.9f, 3.6f));
        // Comes before the perk is unlocked, so that the trigger is added to a system that is
        // already set up.
        BattleTriggers.InitializeForBattle();
        // The gear carries only a level and the perk only its trigger, so nothing but the trigger
        // is on show. A name that isn't in the table throws here.
        CharacterClassInst.OnGearPerkUnlocked(
            Game.player,
            new GearInstance { level = 5 },
            new GearPerkDef { hasEffectTrigger = true, EffectTrigger = Triggers[name] }
        );
        if (Triggers[name].initiatedOn != TriggerType.EnterCriticalHealth)
            return;
        // The event is reported without touching the hero's health, so he stays able to fight.
        BattleTriggers.TriggerTripped(TriggerType.EnterCriticalHealth, Game.player);
        // Two seconds instead of 0.2 leave time to see the trigger's effect before the attack
        // concludes it.
        untilSwing = 2 * BetweenSwings;
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        // The base class doesn't tick the triggers, so their timing depends on this call.
        BattleTriggers.Tick(dt);
        // The time past zero is dropped when the countdown is set again, so swings are a second or
        // slightly more apart.
        if ((untilSwing -= dt) > 0)
            return;
        untilSwing = BetweenSwings;
        Game.player.UseWeapon();
    }
}
