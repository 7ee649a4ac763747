namespace Emberway;

/// <summary>Moves in front of the hero and pulls in nearby monsters.</summary>
public sealed class SandStorm : Vortex
{
    const float Ahead = 4;
    const float SideSpeed = 2.5f;

    static SandStormData Data => Defs.sandStormData;

    public SandStorm(Player playerSource, int level, bool fromWeaponSpecial)
        : base(
            playerSource,
            level,
            fromWeaponSpecial,
            GenEffectType.SandStormTwister,
            new VortexPull(Data.gravitationRadiusBase, Data.gravitationRadiusGrowth, Data.durationBase, Data.durationGrowth, Data.damageRate)
        ) => Audio.PlaySequence(Data.soundSequence);

    protected override Vector2 Center => playerSource.Position.AddY(Ahead);

    protected override DamageData CreateDamage() => GetDamageData(Data.damageData, Data.damageBase, Data.damageGrowth, Data.damageRadiusGrowth);

    /// <summary>Keeps the same distance in front of the hero, and follows sideways with a delay.</summary>
    protected override void Follow(Transform shown, float dt)
    {
        var from = shown.Position.Vec2();
        var to = new Vector2(float.Lerp(from.X, Center.X, Game.Def.xSmoothingMod), Center.Y);
        shown.SetXY(from.MoveTowards(to, SideSpeed * dt).X, Center.Y);
    }
}
