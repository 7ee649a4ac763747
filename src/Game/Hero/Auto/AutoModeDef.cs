/*
 * Plays for the hero while the player leaves the controls alone. Tick waits out the player's input
 * and popups, then either attacks in super form or handles the outpost, the return to the middle
 * lane and, at most every aiChoiceTime seconds, a round of choices. Choose walks the choices in
 * list order, so the list sets the priority. TryMakeChoice tests one and may store a lane or
 * button in it, and ExecuteChoice later acts on that and starts its rest. Init must run before
 * Tick, as it sets the player.
 */
namespace Emberway;

/// <summary>Automatic play: at regular intervals it checks the hero's surroundings and carries out the first suitable choice.</summary>
public class AutoModeDef : OrvData
{
    const float SideDistance = 0.5f;
    const float SuperReach = 2.5f;

    /// <summary>The distance at which a rock or a crate stops the hero.</summary>
    const float ArmsLength = 1;

    public bool multiChoiceMode;
    public float regainAutoModeTime = 5;
    public float aiChoiceTime;
    public float recenterTime = 6;
    public float outPostContinueTime = 5;
    public float dialogContinueTime = 4;
    public float emberBonusContinueTime = 7;
    public float GMCContinueTime = 5;
    public float gradeContinueTime = 6;
    public List<AutoModeAIChoice> choices = [];

    /// <summary>Seconds until a displayed dialogue line continues by itself.</summary>
    public static float currentDialogContinueTime;

    [StaticReset]
    internal static void ResetStatics() => currentDialogContinueTime = 0;

    /// <summary>
    /// Reused in each round to avoid allocating; just the entries below Choose's made count belong
    /// to the present round.
    /// </summary>
    readonly AutoModeAIChoice[] nonAlocChoices = new AutoModeAIChoice[(int)AutoModeChoice.Count];
    Player player = null!;

    /// <summary>Seconds for which automatic play still waits after the player's own input.</summary>
    float playerMadeInputCD;
    float currentChoiceTime;
    float currentRecenterTime;

    /// <summary>Seconds left of the stay at an outpost.</summary>
    float currentOutpostLeaveTime;
    LanePosition lastLanePosition = LanePosition.CenterLane;

    public void Init(Player player)
    {
        this.player = player;
        // Removed first, so that a second Init with the same player doesn't subscribe twice.
        player.onPlayerInput -= PlayerDidInput;
        player.onPlayerInput += PlayerDidInput;
        playerMadeInputCD = currentChoiceTime = 0;
        choices.ForEach(choice => choice.Restart());
    }

    public void StartOutpostTime() => currentOutpostLeaveTime = outPostContinueTime;

    public void PlayerDidInput() => playerMadeInputCD = regainAutoModeTime;

    public void Tick(float dt)
    {
        // This runs down even while a popup is open; the other timers of Tick stand still until
        // the return below is passed.
        playerMadeInputCD -= dt;
        if (playerMadeInputCD > 0 || UI.activePopupOrSubscreen)
            return;
        currentChoiceTime += dt;
        if (player.IsSuperActive())
        {
            AttackInSuper();
            return;
        }
        currentOutpostLeaveTime -= dt;
        if (player.InOutpost && currentOutpostLeaveTime <= 0)
            ScreenHUD.instance.OrNone()?.GoOnFromOutpost();
        if (Recenters(dt))
            return;
        lastLanePosition = player.currentLane;
        if (currentChoiceTime >= aiChoiceTime && GameInput.CanUseInput())
            Choose();
    }

    /// <summary>The super form has one attack and no other choice. Each attack uses up charge, so it needs a target within reach.</summary>
    void AttackInSuper()
    {
        // Without a target currentChoiceTime isn't reset, so the search is repeated every tick
        // until something comes near.
        var center = player.ColliderCenter;
        if (
            currentChoiceTime < aiChoiceTime
            || !GameInput.CanUseInput()
            || !ActorFactory.HasMonstersInRadius(center, SuperReach)
                && !Game.ObstaclesWithinRadius(ArmsLength, center, out _, mustBeSlashable: true)
                && !Game.BreakablesWithinRadius(ArmsLength, center, out _)
        )
            return;
        currentChoiceTime = 0;
        player.SuperAttackNearest();
    }

    /// <summary>Returns true when it has just moved the hero back to the middle of the road.</summary>
    bool Recenters(float dt)
    {
        if (player.currentLane == LanePosition.CenterLane)
            return false;
        // The hero has just left the middle, so the countdown starts afresh. lastLanePosition is
        // still that of an earlier tick, because Tick updates it after this call.
        if (lastLanePosition == LanePosition.CenterLane)
            currentRecenterTime = recenterTime;
        currentRecenterTime -= dt;
        if (currentRecenterTime > 0)
            return false;
        currentRecenterTime = recenterTime;
        player.SwapLane(LanePosition.CenterLane, false);
        return true;
    }

    void Choose()
    {
        currentChoiceTime = 0;
        // The flask is the resort when no healing item is usable. It stands apart from the
        // choices, so no rest or clash holds it back.
        if (player.isLowHealth && HealingSlot() < 0)
            ScreenHUD.instance.OrNone()?.DrinkFlask();
        var made = 0;
        foreach (var choice in choices)
        {
            // The order matters: IsResting counts the rest down as it is asked, so it comes before
            // the stacking and clash checks, and TryMakeChoice comes last because it can already
            // act. With a cooldown of 1 and an aiChoiceTime of 0.25, a choice is passed over for 4
            // rounds. Once one choice is made, only those with canStack can join it.
            if (
                !choice.enabled
                || choice.IsResting(aiChoiceTime) && !IsUrgent(choice)
                || made > 0 && !choice.canStack
                || ChoiceClashCheck(choice, made)
                || !TryMakeChoice(choice)
            )
                continue;
            nonAlocChoices[made++] = choice;
            // In single mode the first choice made ends the round, so those after it are neither
            // tested nor have their rest counted down. The length check keeps made inside the
            // buffer.
            if (!multiChoiceMode || made == nonAlocChoices.Length)
                break;
        }
        // Carried out after the tests, so that no attack or lane change alters what a later test
        // in the round sees.
        for (var i = 0; i < made; i++)
            ExecuteChoice(nonAlocChoices[i]);
    }

    /// <summary>A hurt hero doesn't wait for the next item's turn to drink.</summary>
    bool IsUrgent(AutoModeAIChoice choice) => choice.choice == AutoModeChoice.UseItem && HealingSlot() >= 0;

    /// <summary>The button of a healing potion that the hero needs now, or -1.</summary>
    int HealingSlot()
    {
        if (player.isLowHealth)
        {
            for (var slot = 0; slot < ScreenHUD.ItemSlots; slot++)
            {
                if (player.GetBattleItem(slot) is HealthPotion or Elixir && CanUse(slot))
                    return slot;
            }
        }
        return -1;
    }

    public bool ChoiceClashCheck(AutoModeAIChoice aiChoice, int totalChoicesMade)
    {
        for (var i = 0; i < totalChoicesMade; i++)
        {
            // Clashes are read one way: from the list of the later choice, not from that of the
            // one already made.
            if (aiChoice.choiceClashes.Contains(nonAlocChoices[i].choice))
                return true;
        }
        return false;
    }

    public bool TryMakeChoice(AutoModeAIChoice aiChoice)
    {
        var (center, radius) = (player.ColliderCenter.AddY(aiChoice.checkYOffset), aiChoice.checkRadius);
        switch (aiChoice.choice)
        {
            case AutoModeChoice.Attack:
                return ActorFactory.HasMonstersInRadius(center, radius);
            case AutoModeChoice.AvoidProjectile:
                // Remember runs after a find and always returns true, so the find alone decides.
                return EnemyProjectileManager.ProjectileWithinRadius(radius, center, out var shot) && Remember(GetAvoidSomethingLane(shot.X, shot.Y));
            case AutoModeChoice.AvoidObstacle:
                return Game.ObstaclesWithinRadius(radius, center, out var obstacle) && Remember(GetAvoidSomethingLane(obstacle.X, obstacle.Y));
            case AutoModeChoice.AttackObstacle:
                return Game.ObstaclesWithinRadius(radius, center, out _, mustBeSlashable: true);
            case AutoModeChoice.AttackBreakable:
                return Game.BreakablesWithinRadius(radius, center, out _);
            case AutoModeChoice.MoveTowardsPickup:
                // A pickup straight ahead gives the current lane and still counts as a choice
                // made.
                return Game.PickupsWithinRadius(radius, center, out var pickup) && Remember(GetGotoLane(pickup.X, pickup.Y));
            case AutoModeChoice.MoveTowardsSwitch:
                return Game.SwitchesWithinRadius(radius, center, out var lane) && Remember(lane);
            // Abilities cost points, items cost gold and the super form lasts only seconds, so none of them is used without monsters. Only a hurt hero
            // drinks at any time, since poison and shots from afar can kill too.
            case AutoModeChoice.CastAbility:
                return ActorFactory.HasMonstersInRadius(center, radius) && PickButton(aiChoice, ScreenHUD.AbilitySlots, CanCast);
            case AutoModeChoice.UseItem:
                // Potions are tried first and need no monster nearby; other items do.
                return player.CurrentAnimation is not (Player.ANIM_ATTACK or Player.ANIM_ATTACK_2)
                    && (PickPotion(aiChoice) || ActorFactory.HasMonstersInRadius(center, radius) && PickButton(aiChoice, ScreenHUD.ItemSlots, CanUse));
            case AutoModeChoice.UseTool:
                return !player.CantUseTool() && ActorFactory.HasMonstersInRadius(center, radius);
            case AutoModeChoice.StartSuper:
                // Takes effect at once: the following choices are still checked.
                if (player.CanUseSuper() && ActorFactory.HasMonstersInRadius(center, radius))
                    player.ActivateSuper();
                // With false it takes no place in the round and starts no rest.
                return false;
            default:
                return false;
        }

        bool Remember(LanePosition lane)
        {
            aiChoice.swapLanePos = lane;
            return true;
        }
    }

    /// <summary>
    /// Refuses an empty slot and also a targetable ability, since ExecuteChoice just clicks the
    /// button and passes no target.
    /// </summary>
    bool CanCast(int slot) => player.GetBattleAbility(slot) is { } ability && !ability.IsTargetable() && ability.CanUse();

    bool CanUse(int slot) => player.GetBattleItem(slot) is { } item && !item.IsTargetable() && item.CanUse() && item.IsWorthUsing;

    bool PickPotion(AutoModeAIChoice aiChoice)
    {
        var slot = HealingSlot();
        if (slot >= 0)
            aiChoice.indexChoice = slot;
        return slot >= 0;
    }

    /// <summary>Finds the first usable button, starting from a random one.</summary>
    static bool PickButton(AutoModeAIChoice aiChoice, int slots, Func<int, bool> willDo)
    {
        for (var slot = Rng.Range(0, slots); slot >= 0; slot--)
        {
            if (!willDo(slot))
                continue;
            aiChoice.indexChoice = slot;
            return true;
        }
        return false;
    }

    public LanePosition GetAvoidSomethingLane(float x, float y)
    {
        // From a side lane the way out is the middle. In the middle the hero moves away from the
        // threat: at X 0, a shot at 0.3 sends him left, and one at -0.3 or exactly 0 sends him
        // right.
        if (player.currentLane != LanePosition.CenterLane)
            return LanePosition.CenterLane;
        return player.Position.X < x ? LanePosition.LeftLane : LanePosition.RightLane;
    }

    public LanePosition GetGotoLane(float x, float y)
    {
        var lane = player.currentLane;
        var aside = x - player.Position.X;
        if (MathF.Abs(aside) <= SideDistance)
            return lane;
        // One lane per choice: from the left lane, a pickup far to the right gives the middle
        // first, and a later round leads on to the right lane. In the outermost lane the result is
        // that lane itself.
        if (aside > 0)
            return lane == LanePosition.LeftLane ? LanePosition.CenterLane : LanePosition.RightLane;
        return lane == LanePosition.RightLane ? LanePosition.CenterLane : LanePosition.LeftLane;
    }

    public void ExecuteChoice(AutoModeAIChoice aiChoice)
    {
        switch (aiChoice.choice)
        {
            case AutoModeChoice.Attack or AutoModeChoice.AttackObstacle or AutoModeChoice.AttackBreakable:
                // A super started during this round's tests may be active by now.
                if (!player.IsSuperActive())
                    player.UseWeapon(isFromAutoMode: true);
                break;
            case AutoModeChoice.CastAbility:
                ScreenHUD.instance.OrNone()?.AbilityButtonClicked(aiChoice.indexChoice);
                break;
            case AutoModeChoice.UseItem:
                ScreenHUD.instance.OrNone()?.ItemButtonClick(aiChoice.indexChoice);
                break;
            case AutoModeChoice.UseTool:
                if (!player.IsSuperActive())
                    ScreenHUD.instance.OrNone()?.ToolButtonClicked();
                break;
            case AutoModeChoice.AvoidProjectile or AutoModeChoice.AvoidObstacle or AutoModeChoice.MoveTowardsPickup or AutoModeChoice.MoveTowardsSwitch:
                // Without a HUD this compares null with true, so the lane change goes ahead.
                if (ScreenHUD.instance.OrNone()?.ShowingPathArrows != true)
                    player.SwapLane(aiChoice.swapLanePos, false);
                break;
        }
        // The rest begins even if the action was held back above.
        aiChoice.StartRest();
    }
}
