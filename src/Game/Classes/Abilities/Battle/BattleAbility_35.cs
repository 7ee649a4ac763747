namespace Emberway;

/// <summary>Fan of Knives: plain knives, as many as the hero can hold. The ability ends with the throw.</summary>
public sealed class BattleAbility_35 : KnifeAbility
{
    const float Angle = 10;
    const float ThrowRate = 0.01f;
    const float Height = 0.5f;

    /// <summary>The palette row of the knives.</summary>
    const int Golden = 1;

    /// <summary>The time after which the throw counts as over: super forms have no such clip, and a clip may be interrupted.</summary>
    const float LongestThrow = 1;

    float timeLeft;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        timeLeft = LongestThrow;
        Audio.PlaySound(SoundFXType.AbilityRogueGutShot);
        StartThrowing((int)GetValue(0), Angle, ThrowRate, ThrowRate);
    }

    public override void Tick(float deltaTime)
    {
        base.Tick(deltaTime);
        if (Game.DecrementTimer(ref timeLeft, deltaTime))
            AbilityDone();
    }

    protected override void OnThrow(Projectile knife) => knife.SetPaletteRow(Golden);

    protected override Vector2 ThrowFrom() => player.Position.AddY(Height);

    public override void DisableAbility()
    {
        if (isActive)
            AbilityDone();
    }
}
