namespace Emberway;

/// <summary>The hero's super form.</summary>
public sealed partial class Player
{
    /// <summary>The distance in front of the hero at which an attack of the super form lands when there is no monster.</summary>
    const float SuperAhead = 3;

    public BattleSuperAbility? superAbility;

    /// <summary>Null until the class has learnt its super form.</summary>
    public BattleSuperAbility? GetSuperAbilityForClass(CharacterClass characterClass) =>
        GetAttributeValue(Attrib.UnlockedSuper) > 0 ? BattleSuperAbility.Create(characterClass, this) : null;

    /// <summary>
    /// A new form takes over the old one's charge. One that starts full has one point less, so that the next gain visibly completes it.
    /// </summary>
    public void CreateSuperButton(bool fullCharge)
    {
        var charge = fullCharge ? float.MaxValue : superAbility?.CurrentCharge ?? 0;
        superAbility = GetSuperAbilityForClass(_characterClass);
        if (superAbility is null)
            return;
        superAbility.CurrentCharge = charge;
        if (superAbility.ChargeRatio == 1)
            superAbility.CurrentCharge--;
    }

    public void SetButtonForSuper(CmpHudButton? button) => superAbility?.SetHudButton(button);

    public void ActivateSuper()
    {
        if (superAbility is null)
            return;
        specialAttack.ResetSpecial();
        superAbility.Activate();
    }

    public bool CanUseSuper() => superAbility?.CanUse() ?? false;

    public void ModSuper(float amount) => superAbility?.ModifySuper(amount);

    public float GetSuperChargePercent() => superAbility?.GetChargePercent() ?? 0;

    public string GetSuperIconName() => superAbility?.GetIconName() ?? "";

    public bool IsSuperActive() => superAbility?.IsActive() ?? false;

    public bool IsAdventurerSuperActive() => _characterClass == CharacterClass.Adventurer && IsSuperActive();

    public bool IsSuperNotActive() => superAbility?.IsNotActive() ?? true;

    public bool IsSuperInIntroState() => superAbility?.IsInIntroState() ?? false;

    public bool IsSuperFullyCharged() => GetSuperChargePercent() >= 1;

    public bool CanTakeDamageWhileInSuper() => superAbility?.CanTakeDamage() ?? true;

    public void SuperHandleTouch(Vector3 worldPosition)
    {
        if (superAbility is not null && !superAbility.IsAttacking() && !superAbility.IsInIntroState())
            superAbility.HandleTouch(worldPosition);
    }

    /// <summary>An attack of the super form needs a position: that of the nearest monster, or a point straight ahead.</summary>
    public void SuperAttackNearest()
    {
        var nearest = ActorFactory.currentOnScreenMonsters.MinBy(monster => Vector2.Distance(monster.Position.Vec2(), Position));
        SuperHandleTouch(nearest?.Position ?? new Vector3(Position.AddY(SuperAhead), 0));
    }

    public void CleanupSuperAbility()
    {
        if (!IsSuperNotActive())
            superAbility!.SuperDeactivated();
    }
}
