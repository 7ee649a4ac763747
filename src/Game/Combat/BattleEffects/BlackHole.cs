namespace Emberway;

/// <summary>Rises along the hero's lane. It pulls only frightened monsters, and only if the hero has the skill for it.</summary>
public sealed class BlackHole : Vortex
{
    const float StartOffset = 0.5f;

    /// <summary>The palette row of a black hole whose damage doesn't depend on the hero.</summary>
    const int OfItself = 1;

    float playerYOffset;

    static BlackHoleData Data => Defs.blackHoleData;

    /// <param name="damage">Null uses the black hole's own damage.</param>
    public BlackHole(Player playerSource, int level, bool fromWeaponSpecial, DamageData? damage)
        : base(
            playerSource,
            level,
            fromWeaponSpecial,
            GenEffectType.BlackHole,
            new VortexPull(Data.gravitationRadiusBase, Data.gravitationRadiusGrowth, Data.durationBase, Data.durationGrowth, Data.damageRate),
            damage is null ? OfItself : -1
        )
    {
        finalDamageData = damage;
        playerYOffset = StartOffset;
        Audio.PlaySound(SoundFXType.AbilityMageBlackHole);
    }

    protected override Vector2 Center => GetBlackHolePosition();

    public Vector2 GetBlackHolePosition()
    {
        var y = playerSource.Position.Y + playerYOffset;
        return new Vector2(playerSource.GetLaneXPositionFromCurrentY(y), y);
    }

    protected override DamageData CreateDamage() => GetDamageData(Data.damageData, Data.damageBase, Data.damageGrowth, Data.damageRadiusGrowth);

    protected override void Follow(Transform shown, float dt)
    {
        playerYOffset += Game.Def.abilityAdjustments.BlackHoleMoveSpeed * dt;
        shown.Position = new Vector3(Center, 0);
    }

    protected override bool CanPull(Monster monster) =>
        playerSource.HasAttribVal(Attrib.Enchant_EventHorizon) && monster.HasStatusEffect(StatusEffectType.Fear);
}
